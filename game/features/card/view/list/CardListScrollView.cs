using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>A long list of cards. Rows are used again as they leave the screen, so all that a card shows is kept here.</summary>
public sealed class CardListScrollView : Component, IListSource
{
    [Authored] CardListView cardListView = null!;
    [Authored] RecyclingList scroller = null!;

    IReadOnlyList<CardModel> cardModelList = [];
    IReadOnlyList<int> cardDataIdList = [], deckDetailDataCardIdList = [];
    CardInfoType cardInfoType;
    bool isGrayout, isDisableStatus, isExclusionDetail, isEvolutionBadge, isDisableProtectBadge, isSubDeck;
    CardEvents events = CardEvents.None;
    EvolutionCheck? evolution;

    List<CardViewParts> Shown => scroller.Content.FindAllDown<CardViewParts>();

    public void Initialize(IReadOnlyList<CardModel> cards, bool isGrayout, bool isDisableStatus, bool isExclusionDetail,
        bool isDisableProtectBadge)
    {
        cardModelList = cards;
        this.isGrayout = isGrayout;
        this.isDisableStatus = isDisableStatus;
        (this.isExclusionDetail, this.isDisableProtectBadge) = (isExclusionDetail, isDisableProtectBadge);
    }

    /// <param name="cards">Nothing for the same ones again.</param>
    public void Reload(IReadOnlyList<CardModel>? cards)
    {
        cardModelList = cards ?? cardModelList;
        events = CardEvents.Now();
        evolution = isEvolutionBadge ? new() : null;
        scroller.Source = this;
        scroller.Reload();
    }

    public void ChangeView(CardInfoType type)
    {
        cardInfoType = type;
        if (!isDisableStatus) Shown.ForEach(tile => tile.ChangeView(type));
    }

    /// <summary>Numbers the chosen cards.</summary>
    /// <param name="blockPress">Chosen cards don't open their details any more.</param>
    public void SetCountValueView(IReadOnlyList<int> chosen, bool blockPress)
    {
        cardDataIdList = chosen;
        foreach (var tile in Shown)
        {
            var number = chosen.NumberOf(tile.CardDataId);
            tile.SelectCard(number);
            tile.BlockPress(blockPress && number > 0);
        }
    }

    // these three show from the next reload on
    public void SetEvolutionBadgeView() => isEvolutionBadge = true;
    public void SetIsSubDeckSelectList() => isSubDeck = true;
    public void SetSubDeckCardDataId(IReadOnlyList<int> ids) => deckDetailDataCardIdList = ids;

    /// <summary>A card was protected or released: whoever shows it follows.</summary>
    public void Refresh(int cardDataId) =>
        Shown.Find(tile => tile.CardDataId == cardDataId)?.ShowLocks(isGrayout, isDisableProtectBadge);

    /// <summary>At rest, the badges of all cards begin their turns together.</summary>
    public void ScrollerScrollingChanged(bool scrolling)
    {
        if (scrolling) return;
        foreach (var tile in Shown)
        {
            tile.ResetLeftTopBadgeImage();
            tile.ResetCardBonusBadgeImage();
        }
    }

    public int GetNumberOfCells(RecyclingList list) => (cardModelList.Count + CardListView.Count - 1) / CardListView.Count;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => cardListView.CheckObjectHeight();

    public Node GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        var row = list.Take(cardListView);
        (row.Events, row.Evolution) = (events, evolution);
        row.InitializeView(cardModelList, cardDataIdList, cardInfoType, dataIndex, isEvolutionBadge, isGrayout, isDisableStatus,
            isExclusionDetail, isDisableProtectBadge, isSubDeck, deckDetailDataCardIdList);
        return row.Node;
    }

    protected override void OnStarted() => scroller.OnMoving.Add(ScrollerScrollingChanged);
}
