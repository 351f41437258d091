/*
 * Feeds the present badge, the box and the history for the scene's controller. On start it
 * registers its popups and sets the badge. Opening the box stores its view and requests the
 * presents, which GetPresentData sorts and shows; receiving ends in the same method.
 * presentBoxView and presentHistoryView hold the popups now in use, and as an answer can arrive
 * after its popup has gone, they are checked with IsAlive before they are drawn on.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Data.PresentBox;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.PresentBox;
using Duzoru.Model.PresentBox;
using Duzoru.Model.User;
using Duzoru.Net.Http.PresentBox;
using Duzoru.View.Common;
using Duzoru.View.PresentBox;
using Engine;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.ControllerExtension.PresentBox;

/// <summary>Beside the controller of a scene with a copy of "PresentButton": its badge, the box, the history and receiving.</summary>
public sealed partial class PresentBoxControllerExtention
    : Component, IPresentBoxPopupShowEventHandler, IPresentHistoryPopupEventHandler, IPagingEventHandler
{
    /// <summary>
    /// Together they cap the history at 99 × 20 = 1980 lines.
    /// </summary>
    public const int pageUnit = 20, PresentHistoryMaxPage = 99;

    const float SecondsBetweenLooks = 1;

    [Authored(Optional = true)] PresentBoxButton? presentButton;
    [Authored] PresentBoxButtonBadge presentButtonBadge = null!;
    [Authored] PopupView[] popupViewList = [];

    PresentBoxPopupView? presentBoxView;
    PresentHistoryPopupView? presentHistoryView;

    BaseController controller => Get<BaseController>()!;
    static UserModel? userModel => UserModelRepository.Instance.GetOwn();

    public void SetButtonBadge() => Run(AsyncSetButtonBadge());

    public void OnShowPresentPopupView(PopupView? popupView, Action? callback)
    {
        // The callbacks read presentBoxView when they run, not when the request is sent, and so
        // work on the view that is stored next.
        LoadPresentBox();
        // Null for a popup of another type; answers then find no box and draw nothing.
        presentBoxView = popupView as PresentBoxPopupView;
        if (popupView == null) Log.Warning("popupview does not exist");
    }

    public void OnClosePresentPopupView(PopupView? popupView)
    {
        controller.OnHidePopup(popupView, null);
        // Receiving may have changed the count while the box was open.
        SetButtonBadge();
    }

    /// <summary>Shows these, the newest first, from the first page on.</summary>
    /// <param name="presentMaxNum">How many wait in all.</param>
    public void GetPresentData(PresentBoxDataRecord[]? presentDataList, int presentMaxNum)
    {
        // Without an open box the rows are dropped; the next opening requests them again.
        if (!presentBoxView.IsAlive()) return;
        var presents = PresentBoxDataModelRepository.Instance.GetByRecord(presentDataList ?? []);
        presentBoxView.SetView([.. presents.OrderByDescending(static present => present.CreatedTime)], presentMaxNum);
    }

    public void OnShowPresentHistoryPopupView(PopupView popupView)
    {
        // The local copy ties the answer to this popup, so a late one can't write into a history
        // opened after it.
        var view = presentHistoryView = popupView as PresentHistoryPopupView;
        PresentBoxApi.GetReceiveHistory(answer =>
        {
            if (!view.IsAlive()) return;
            // Sorted before the cut, so that the oldest lines are the ones dropped.
            var lines = PresentHistoryModelRepository.Instance.GetByRecord(answer.presentReceivedHistoryInfo ?? [])
                .OrderByDescending(static line => line.ReceivedTime).Take(PresentHistoryMaxPage * pageUnit).ToList();
            view.SetModel(userModel);
            // Rounds the page count up: 40 lines give 59 / 20 = 2 pages, 41 give 60 / 20 = 3, and
            // none give 0.
            view.SetView(lines, 1, (lines.Count + pageUnit - 1) / pageUnit, pageUnit);
        }, errors => GiveUp(errors, view));
    }

    /// <summary>
    /// From here on ChangePage turns the pages of the box again.
    /// </summary>
    public void OnHidePresentHistoryPopupView() => presentHistoryView = null;

    /// <summary>The history opens above the box.</summary>
    public void ChangePage(int page)
    {
        if (presentHistoryView.IsAlive()) presentHistoryView.UpdatePageIndex(page);
        else if (presentBoxView.IsAlive()) presentBoxView.SetContent(page);
    }

    protected override void OnStarted()
    {
        controller.AddPopupViewList(popupViewList);
        SetButtonBadge();
    }

    void LoadPresentBox() => PresentBoxApi.GetPresentData(answer =>
    {
        if (presentBoxView.IsAlive()) presentBoxView.SetModel(userModel);
        GetPresentData(answer.presentData, answer.presentNum);
    }, errors => GiveUp(errors, presentBoxView));

    /// <summary>A list that can't be had closes once the player has read why: empty, it would claim that there is nothing.</summary>
    void GiveUp(IEnumerable<NubboResError> errors, PopupView? list) => controller.OnShowErrorPopup(errors, () =>
    {
        if (list.IsAlive()) list.Close();
    }, null);

    /// <summary>Many answers bring the count along; before the first of them there is none.</summary>
    IEnumerator AsyncSetButtonBadge()
    {
        // Reads the local store and sends no request. If the count is already there the badge is
        // set without a wait, otherwise the loop looks again every second.
        PresentBoxValue? waiting;
        while ((waiting = Kvs.Instance.GetDataSync<PresentBoxValue>()) == null) yield return Wait.Seconds(SecondsBetweenLooks);
        presentButton?.SetPresentButton(waiting.presentNum);
        presentButtonBadge.SetPresentBadge(waiting.presentNum);
    }
}
