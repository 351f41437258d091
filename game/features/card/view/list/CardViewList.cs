using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>A few cards that are only looked at, all of them there at once, with nothing written under them.</summary>
public sealed class CardViewList : Component
{
    [Authored] CardViewParts cardViewTemplate = null!;

    /// <summary>What the cards stand in.</summary>
    [Authored] Node content = null!;

    public void SetCardList(IEnumerable<CardModel> cards)
    {
        foreach (var old in content.Children.ToArray()) old.DestroyNow();
        foreach (var card in cards)
        {
            var view = cardViewTemplate.Node.Copy(content).Get<CardViewParts>()!;
            view.Init(card);
            view.DisableStatusParts();
            view.BlockTouch();
        }
    }
}
