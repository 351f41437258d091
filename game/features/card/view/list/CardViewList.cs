using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>A popup that asks before cards are given away. It can be answered once they are all seen.</summary>
public interface ICardConfirmation
{
    void SettingButtonInteractable(bool isInteractable);
}

/// <summary>A few cards, all of them there at once. Whoever fills it brings their pictures.</summary>
public sealed partial class CardViewList : Component
{
    [Authored] CardView cardViewTemplate = null!;

    /// <summary>What the cards stand in.</summary>
    [Authored] Node content = null!;

    List<CardView> cardViewList = [];

    public List<CardView> GetCardViews() => cardViewList;

    public void ClearCard()
    {
        foreach (var old in content.Children.ToArray()) old.DestroyNow();
        cardViewList = [];
    }

    /// <param name="isGrayout">Cards in a deck, protected ones and the leader lie in shadow.</param>
    public void SetCardList(IEnumerable<CardModel> cardModelList, bool isGrayout, bool isDisableStatus)
    {
        ClearCard();
        foreach (var card in cardModelList)
        {
            var view = cardViewTemplate.Node.Copy(content).Get<CardView>()!;
            cardViewList.Add(view);
            view.Init(card, CardInfoType.LevelCost);
            view.SetGrayout(isGrayout && (card.IsDeck() || card.IsProtect || card.IsLeaderCard()));
            if (isDisableStatus) view.DisableStatusParts();
        }
    }

    public void SetSortingCardViewList(List<CardView> views)
    {
        for (var i = 0; i < views.Count; i++) views[i].Node.Index = i;
        cardViewList = views;
    }

    public void ChangeView(CardInfoType cardInfoType) => cardViewList.ForEach(view => view.ChangeView(cardInfoType));
}
