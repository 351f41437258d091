using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>A long list of cards, four in a row. Cells are used again as they leave the screen, so all that a card shows is set anew from here.</summary>
public sealed class CardListScrollView : Component, IListSource
{
    [Authored] CardViewParts cardView = null!;
    [Authored] RecyclingList scroller = null!;

    IReadOnlyList<CardModel> cardModelList = [];
    IReadOnlyList<int> cardDataIdList = [], subDeckCardDataIdList = [];
    CardInfoType cardInfoType;
    CardListLook look = new();
    CardEvents events = CardEvents.None;
    EvolutionCheck? evolution;

    /// <summary>How far it is scrolled, from 0 to 1.</summary>
    public float Place => 1 - scroller.Position.Y;

    IEnumerable<CardViewParts> Shown => scroller.Content.FindAllDown<CardViewParts>();

    public void Initialize(CardListLook look)
    {
        this.look = look;
        scroller.Source = this;
    }

    /// <summary>Shows other cards.</summary>
    public void Reload(IReadOnlyList<CardModel> cards, float place = 0)
    {
        cardModelList = cards;
        events = CardEvents.Now();
        evolution = look.IsEvolutionBadge ? new() : null;
        scroller.Reload(place);
    }

    public void ChangeView(CardInfoType type)
    {
        cardInfoType = type;
        foreach (var card in Shown) card.ChangeView(type);
    }

    /// <summary>Numbers the chosen cards.</summary>
    /// <param name="blockPress">Chosen cards don't open their details any more.</param>
    public void SetCountValueView(IReadOnlyList<int> chosen, bool blockPress)
    {
        cardDataIdList = chosen;
        foreach (var card in Shown)
        {
            card.SelectCard(NumberOf(card.CardDataId));
            card.BlockPress(blockPress && chosen.Contains(card.CardDataId));
        }
    }

    /// <summary>Marks the cards of the sub deck that is being filled.</summary>
    public void SetSubDeckCardDataId(IReadOnlyList<int> ids) => subDeckCardDataIdList = ids;

    /// <summary>A card's model has changed: whoever shows it follows.</summary>
    public void Refresh(CardModel changed)
    {
        foreach (var card in Shown)
            if (card.CardDataId == changed.CardDataId) ShowLocks(card, changed);
    }

    int IListSource.GetNumberOfCells(RecyclingList list) => cardModelList.Count;

    float IListSource.GetCellViewSize(RecyclingList list, int dataIndex) => cardView.Node.Area!.Size.Y;

    Node IListSource.GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        var (view, card) = (list.Take(cardView), cardModelList[dataIndex]);
        view.IsSubDeck = look.IsSubDeck;
        view.Init(card, evolution?.CanEvolve(card) == true);
        if (look.IsDisableStatus) view.DisableStatusParts();
        else view.ChangeView(cardInfoType);
        view.SelectCard(NumberOf(card.CardDataId));
        view.SetInvalidButton(look.IsExclusionDetail);
        view.SetSubDeckBadgeImage(subDeckCardDataIdList.Contains(card.CardDataId));
        view.SetCardBonusBadges(events.HasQuestBonus(card), events.HasGvgBonus(card), counts: !look.IsSubDeck);
        ShowLocks(view, card);
        return view.Node;
    }

    void ShowLocks(CardViewParts view, CardModel card)
    {
        view.SetProtectBadgeImage(card.IsProtect && !look.IsDisableProtectBadge);
        view.SetGrayout(look.IsGrayout && card.IsLocked);
    }

    int NumberOf(int cardDataId)
    {
        for (var i = 0; i < cardDataIdList.Count; i++)
            if (cardDataIdList[i] == cardDataId) return i + 1;
        return 0;
    }

    protected override void OnStarted() => scroller.OnMoving.Add(moving =>
    {
        if (moving) return;
        foreach (var card in Shown) card.ResetBadgeTurns();
    });
}
