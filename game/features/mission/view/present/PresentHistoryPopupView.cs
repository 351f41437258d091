/*
 * Shows received presents through a recycling list that asks this popup for its rows. Show names
 * the popup as the list's source and tells the handler; SetModel and SetView then supply the data.
 * Page changes go through UpdatePageIndex, which moves nowPage and reloads, and the list's
 * callbacks work out their records from nowPage and pageUnit.
 */
using System.Globalization;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.PresentBox;
using Duzoru.Model.Card;
using Duzoru.Model.Costume;
using Duzoru.Model.Item;
using Duzoru.Model.Job;
using Duzoru.Model.PresentBox;
using Duzoru.Model.User;
using Duzoru.Util.Extensions;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.PresentBox;

/// <summary>What the player has taken out of the box, a page at a time. The scene's extension fills it.</summary>
public sealed class PresentHistoryPopupView : PopupView, IListSource
{
    const float ItemHeight = 100;

    List<PresentHistoryModel> modelList = [];
    UIScrollRectExtParam? extParam;
    UserModel? userModel;
    /// <summary>
    /// Pages count from 1. Until SetView sets pageUnit it is 0, so the list has no cells.
    /// </summary>
    int nowPage = 1, pageUnit;

    [Authored] RecyclingList scroller = null!;
    [Authored] PresentHistoryItemView presentHistoryItemTemplate = null!;
    [Authored] Node resultEmpty = null!;
    [Authored] PagingPartsView pagingParts = null!;

    /// <summary>
    /// Index of the page's first record: page 3 of 20 each starts at 40.
    /// </summary>
    int First => pageUnit * (nowPage - 1);

    public override void Show(Node container, Action? action)
    {
        base.Show(container, action);
        // Set before the handler is told, since a SetView made in answer reloads the list and
        // needs its source.
        scroller.Source = this;
        BaseController.Tell<IPresentHistoryPopupEventHandler>(handler => handler.OnShowPresentHistoryPopupView(this));
    }

    public override void Hide(Action? action)
    {
        base.Hide(action);
        BaseController.Tell<IPresentHistoryPopupEventHandler>(static handler => handler.OnHidePresentHistoryPopupView());
    }

    /// <summary>The player's favourite decides which card a pickup is. The lists may be left out: a reward finds its own row.</summary>
    public void SetModel(UserModel? userModel, List<ItemMstModel>? itemMstList = null, List<CardMstModel>? cardMstList = null,
        List<JobMstModel>? jobMstList = null, List<CostumeMstModel>? costumeMstList = null) => this.userModel = userModel;

    public void SetView(List<PresentHistoryModel> modelList, int nowPage, int maxPageNum, int pageUnit)
    {
        (this.modelList, this.pageUnit) = (modelList, pageUnit);
        scroller.Clear();
        resultEmpty.Active = modelList.Count == 0;
        pagingParts.Node.Active = modelList.Count > 0;
        // With no records the paging parts are hidden and left as they were, and nowPage keeps its
        // value.
        if (modelList.Count == 0) return;
        pagingParts.SetData(maxPageNum, isSkipButton: true, 1, isInputText: false);
        // SetData starts the paging parts at page 1; this moves them to the wanted page and loads
        // its rows.
        UpdatePageIndex(nowPage);
    }

    public void UpdatePageIndex(int nowPage)
    {
        extParam = scroller.ElementsConceal(extParam);
        // nowPage has to change before Reload, because the callbacks read it through First.
        pagingParts.UpdatePageIndex(this.nowPage = nowPage);
        scroller.Reload();
        scroller.ElementsEnter(extParam);
    }

    /// <summary>
    /// With 45 records and 20 to a page, page 3 has 5 cells. Page 4 would come to -15, which the
    /// clamp turns into 0.
    /// </summary>
    public int GetNumberOfCells(RecyclingList scroller) => Math.Clamp(modelList.Count - First, 0, pageUnit);

    public float GetCellViewSize(RecyclingList scroller, int dataIndex) => ItemHeight;

    /// <summary>
    /// dataIndex counts within the page, so First is added to reach the record. Rows come from the
    /// list's own supply, so each text has to be set anew.
    /// </summary>
    public Node GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
    {
        var row = scroller.Take(presentHistoryItemTemplate);
        var line = modelList[First + dataIndex];
        // Written in the invariant culture because the row parses it back in that culture.
        row.SetView(new(line.ReceivedTime.ToString(CultureInfo.InvariantCulture), CreatePresentName(line), line.Comment));
        return row.Node;
    }

    public string CreatePresentName(PresentHistoryModel model) => PresentNames.Of(model.Reward.For(userModel));
}
