/*
 * Pages through the waiting presents. Show tells the handler, which has the popup to fill:
 * SetModel first, then SetView, which drops expired presents and opens page 1 through SetContent.
 * SetContent replaces all rows and gives the whole button the same presents that the page shows.
 */
using System.Numerics;
using Duzoru.Config;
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
using LumoCommon.Util;
using Zephan.Http.Util;

namespace Duzoru.View.PresentBox;

/// <summary>The presents that wait, a page at a time. The scene's extension fills it.</summary>
public sealed class PresentBoxPopupView : PopupView
{
    const int pageUnit = 20;
    const string NoticeMessage = "※プレゼントは最大{0}件まで表示されます";

    readonly List<PresentBoxItemPartsView> presentBoxItemPartsList = [];
    List<PresentBoxDataModel> presentBoxDataList = [];
    /// <summary>
    /// Kept from page to page, so that ElementsConceal gets back what it returned before.
    /// </summary>
    UIScrollRectExtParam? extParam;
    /// <summary>
    /// Read while rows are built, so a change after SetView shows only once a page is built again.
    /// </summary>
    UserModel? userModel;

    [Authored] PresentBoxItemPartsView presentBoxItemPartsTemplate = null!;
    [Authored] ScrollView scrollRect = null!;
    [Authored] Node itemListContainer = null!;
    [Authored] PresentBoxReceiveButton wholeRecieveButton = null!;
    [Authored] Node NonActiveWholeRecieveButton = null!;
    [Authored] Node noDataText = null!;
    [Authored] Text noticeText = null!;
    [Authored] PagingPartsView pagingParts = null!;

    [Spare] public PresentBoxReceiveButton WholeRecievePopupButton => wholeRecieveButton;

    public override void Show(Node container, Action? action)
    {
        base.Show(container, action);
        // Told after base.Show, so the handler works on a popup that is already set up.
        BaseController.Tell<IPresentBoxPopupShowEventHandler>(handler => handler.OnShowPresentPopupView(this, action));
    }

    /// <summary>By way of its button, so that the badge follows after the back key too.</summary>
    public override void Close() => ClickBackKeyEvent();

    /// <summary>The player's favourite decides which card a pickup is. The lists may be left out: a reward finds its own row.</summary>
    public void SetModel(UserModel? userModel, List<ItemMstModel>? itemMstList = null, List<CardMstModel>? cardMstList = null,
        List<JobMstModel>? jobMstList = null, List<CostumeMstModel>? costumeMstList = null) => this.userModel = userModel;

    /// <param name="presentMaxNum">How many wait in all.</param>
    public void SetView(List<PresentBoxDataModel> presentBoxDataList, int presentMaxNum)
    {
        // Paging and the empty notice go by this filtered list, not by the one handed in: if all
        // presents have expired, the popup shows as empty.
        this.presentBoxDataList = GetWithinTheTimeLimitList(presentBoxDataList);
        var hasAny = this.presentBoxDataList.Count > 0;
        scrollRect.Node.Active = hasAny;
        pagingParts.Node.Active = hasAny;
        noDataText.Active = !hasAny;
        if (hasAny) SetContent(1);
        else SetInteractableWholeReceivePopupButton(false);
        noticeText.Content = NoticeMessage.Filled(LoadedConfig.PresentMaxViewNum);
        // The notice appears only if more wait than can be listed; with exactly as many it stays
        // hidden.
        noticeText.Node.Active = LoadedConfig.PresentMaxViewNum < presentMaxNum;
    }

    public void SetContent(int page)
    {
        PrepareAnimation();
        // The rows are destroyed before the list is cleared, since the list is what leads to them.
        // AddRow also numbers new rows by its count, so it must start empty.
        foreach (var row in presentBoxItemPartsList) row.Node.DestroyNow();
        presentBoxItemPartsList.Clear();
        // Pages count from 1. With 41 presents, page 2 skips 20 and takes 20, and page 3 holds the
        // last one.
        var shown = presentBoxDataList.Skip((page - 1) * pageUnit).Take(pageUnit).ToList();
        // Rounds up to whole pages: 41 presents give 60 / 20 = 3, and 40 give 59 / 20 = 2.
        pagingParts.SetData((presentBoxDataList.Count + pageUnit - 1) / pageUnit, isSkipButton: true, page, isInputText: false);
        shown.ForEach(AddRow);
        scrollRect.Position = Vector2.UnitY;
        wholeRecieveButton.SetId(shown, isWhole: true);
        // SetId has already enabled the button, but only this call hides the node that stands for
        // the disabled state.
        SetInteractableWholeReceivePopupButton(true);
        StartAnimation();
    }

    public void SetInteractableWholeReceivePopupButton(bool setInteractable)
    {
        wholeRecieveButton.SetInteractable(setInteractable);
        // Always the opposite of the button's state, so change both through this method.
        NonActiveWholeRecieveButton.Active = !setInteractable;
    }

    public void PrepareAnimation() => extParam = scrollRect.ElementsConceal(extParam);
    /// <summary>
    /// Without a PrepareAnimation before it, this conceals the elements first, so that there is a
    /// state to enter from.
    /// </summary>
    public void StartAnimation() => scrollRect.ElementsEnter(extParam ??= scrollRect.ElementsConceal());

    /// <summary>A deadline at or before the start of 1970 is none.</summary>
    public static List<PresentBoxDataModel> GetWithinTheTimeLimitList(List<PresentBoxDataModel> presents) => presents.FindAll(
        static present => present.TruncateDate >= ServerTime.Now || present.TruncateDate <= DateUtil.japanTimeEpochStart);

    /// <summary>
    /// Less than one second left gives an empty text, and so does a deadline in the past, which
    /// includes the early ones that mean none. SetView of the row then hides the badge.
    /// </summary>
    public static string CreateBadgeText(DateTime truncateDate) =>
        truncateDate - ServerTime.Now is { TotalSeconds: >= 1 } left ? SpanWords.Left.Of(left) : "";

    void AddRow(PresentBoxDataModel present)
    {
        // The copy is placed in the container at once, so rows stand in the order of the list.
        var row = presentBoxItemPartsTemplate.Node.Copy(itemListContainer).Get<PresentBoxItemPartsView>()!;
        presentBoxItemPartsList.Add(row);
        row.Node.Name = $"Present{presentBoxItemPartsList.Count}";
        row.SetView(present, CreateBadgeText(present.TruncateDate));
        // The reward is settled for this player first, so that name and picture come from the same
        // result.
        row.SetModelData(present.Reward.For(userModel));
    }
}
