using Duzoru.AssetBundle.Card;
using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>A short list of cards, in which the chosen ones are numbered.</summary>
public sealed class CardList : Component
{
    public enum ViewType { Level = 0, LimitBreak = 1 }

    /// <summary>What the cards are chosen for. They look the same for both.</summary>
    [Authored(Optional = true)] public ViewType viewType { get; set; }

    [Authored] CardView cardPartsPrefab = null!;

    readonly List<CardView> possessionCardList = [];

    /// <summary>Adds to those that are there.</summary>
    public void SetCardList(List<CardModel> cardModelList)
    {
        foreach (var card in cardModelList)
        {
            var view = cardPartsPrefab.Node.Copy(Node).Get<CardView>()!;
            view.Init(card, CardInfoType.LevelCost);
            possessionCardList.Add(view);
            Run(CardAssetLoader.Instance.LoadCardSSprite(card.CardMst, view.SetCardImage));
        }
    }

    public void UpdateSelectCardView(List<int> selectedCardDataIdList)
    {
        possessionCardList.ForEach(static view => view.UnselectCard());
        var chosen = selectedCardDataIdList.Select(id => possessionCardList.Find(view => view.CardDataId == id)).OfType<CardView>();
        foreach (var (i, view) in chosen.Index()) view.SelectCard(i + 1);
    }
}
