using Duzoru.Model.Deck;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Deck;

/// <summary>What can be done with a whole deck.</summary>
public sealed class DeckMenuPopup : PopupView
{
    public sealed record InitData(DeckModel deckModel);

    /// <summary>Each shows its second view for a deck that the guild battle has.</summary>
    [Authored] ViewChanger useGvg = null!, delete = null!;

    [Authored] DeckEditSetGvgButton useGvgButton = null!;
    [Authored] Text useGvgDisableText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData menu) return;
        SetView(menu.deckModel);
        base.Show(container, data, action);
    }

    public void SetView(DeckModel deck)
    {
        useGvgButton.SetDeckId(deck.DeckDataId);
        useGvg.Current = delete.Current = deck.IsGvg || deck.IsGvgCurrentSet ? 1 : 0;
        useGvgDisableText.Content = DeckWords.InUse(deck);
    }
}
