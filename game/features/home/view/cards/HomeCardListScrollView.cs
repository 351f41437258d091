/*
 * Feeds a recycling list with rows of cards. Initialize stores the cards and slots, and Reload
 * connects the list, which gets its rows through GetNumberOfCells, GetCellViewSize and
 * GetCellView. A change of view or selection goes two ways: into a field, for rows filled later,
 * and at once to the tiles in Shown.
 */
using Duzoru.ControllerExtension.Card;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Engine;

namespace Duzoru.View.HomeCard;

/// <summary>The cards to choose from. Rows are used again as they leave the screen, so all that they show is kept here.</summary>
public sealed class HomeCardListScrollView : Component, IHomeCardListView, IListSource
{
    [Authored] HomeCardListView cardListView = null!;
    [Authored] RecyclingList scroller = null!;

    IReadOnlyList<CardModel> cardModelList = [];
    IReadOnlyList<HomeCardModel> homeCardModelList = [];
    IReadOnlyList<int> cardDataIdList = [];
    CardInfoType cardInfoType;
    int cardDataId;

    /// <summary>
    /// Searched anew on each read, since the tiles under the list change as it moves.
    /// </summary>
    List<CardViewParts> Shown => scroller.Content.FindAllDown<CardViewParts>();

    /// <param name="homeCardModelList">The filled slots, when one of them is being changed; nothing when all are chosen at once.</param>
    public void Initialize(IReadOnlyList<CardModel> cardModelList, IReadOnlyList<HomeCardModel>? homeCardModelList, int cardDataId)
    {
        this.cardModelList = cardModelList;
        this.homeCardModelList = homeCardModelList ?? [];
        this.cardDataId = cardDataId;
    }

    public void Reload(IReadOnlyList<CardModel>? cardModelList)
    {
        // Null keeps the cards at hand and merely loads them again.
        this.cardModelList = cardModelList ?? this.cardModelList;
        scroller.Source = this;
        scroller.Reload(0);
    }

    public void ChangeView(CardInfoType cardInfoType)
    {
        this.cardInfoType = cardInfoType;
        Shown.ForEach(tile => tile.ChangeView(cardInfoType));
    }

    public void SetCountValueView(IReadOnlyList<int> cardDataIdList)
    {
        this.cardDataIdList = cardDataIdList;
        Shown.ForEach(tile => tile.SelectCard(cardDataIdList.NumberOf(tile.CardDataId)));
    }

    /// <summary>
    /// Touches just the tile and stores nothing here; a card without a tile is passed over.
    /// </summary>
    public void SetProtectView(CardModel cardModel) =>
        Shown.Find(tile => tile.CardDataId == cardModel.CardDataId)?.SetProtectBadgeImage(cardModel.IsProtect);

    /// <summary>At rest, the badges of all cards begin their turns together.</summary>
    public void ScrollerScrollingChanged(RecyclingList scroller, bool scrolling)
    {
        if (!scrolling) Shown.ForEach(static tile => tile.ResetLeftTopBadgeImage());
    }

    /// <summary>
    /// Rounds up so that a part-filled last row counts: were a row 5 wide, 11 cards would give 15 /
    /// 5 = 3 rows, and 0 cards none.
    /// </summary>
    public int GetNumberOfCells(RecyclingList list) => (cardModelList.Count + HomeCardListView.Count - 1) / HomeCardListView.Count;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => cardListView.CheckObjectHeight();

    public Node GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        var row = list.Take(cardListView);
        // Filled slots mean that one of them is being changed, so the row gets them and
        // cardDataId; null or empty slots lead to the choice of many, numbered from
        // cardDataIdList.
        if (homeCardModelList.Count > 0) row.InitializeView(cardModelList, homeCardModelList, cardInfoType, dataIndex, cardDataId);
        else row.InitializeView(cardModelList, cardDataIdList, cardInfoType, dataIndex);
        return row.Node;
    }

    protected override void OnStarted() => scroller.OnMoving.Add(scrolling => ScrollerScrollingChanged(scroller, scrolling));
}
