/*
 * Collects mission rewards, for one row or for the whole open list, through the one path in
 * Receive. It raises isReceiving together with the mask, sends the ids, lets the caller's tell
 * show the outcome, then starts RemoveAndRefresh and the badge refresh side by side.
 * RemoveAndRefresh lowers the flag at its end; a failed request lowers it in its own handler. The
 * tutorial and the midnight refresh wait on that flag.
 */
using System.Collections;
using Duzoru.Model.Mission;
using Duzoru.Net.Http.Mission;
using Duzoru.View.Common;
using Duzoru.View.Mission;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.Mission;

public sealed partial class MissionController
{
    const string allRecieveText = "ページ内の獲得した全ての報酬を\nプレゼントボックスへ送りました";

    static readonly Popup<MissionCompletePopupView.MissionCompletePopupViewData> CompletePopup = new("MissionCompletePopup");

    [Authored] SoundPlayData receiveSound = null!;

    /// <summary>From the tap until the list is right again.</summary>
    bool isReceiving;

    public void OnReceiveEvent(List<int> missionIds, Sprite? image, string contentName, int contentNum, bool isRotate, bool isEnlarge)
    {
        if (isReceiving) return;
        if (isTutorial) OnHideTopPopup(null);
        Receive(missionIds, answer =>
        {
            // The step moves on before the popup opens, because CloseMissionCompletePopup chooses
            // the next conversation by tutorialType.
            if (answer.success && isTutorial) PassBeginnerMission();
            var message = answer.success ? $"{Broken(contentName)}×{contentNum}" : answer.message.Literal();
            Open(CompletePopup, new(message, image, isRotate, isEnlarge, null) { IsRefused = !answer.success });
        });
    }

    public void OnReceiveAllEvent()
    {
        if (isReceiving || scrollers.Count == 0) return;
        // Taken before the request, so the ids sent are also the ids removed.
        var ids = OpenList.GetAllClearMissionMstId();
        Receive(ids, answer =>
        {
            OpenList.RemoveAll(ids);
            OnShowOkPopup(answer.success ? allRecieveText : answer.message.Literal(), null, null);
        });
    }

    /// <summary>
    /// A refusal brings the chains' rows too, so the list is put right in either case. After a failure it stays as it is.
    /// </summary>
    void Receive(List<int> ids, Action<MissionApi.CompletedMissionPresentRes> tell)
    {
        SetReceiving(true);
        MissionApi.CompletedMissionPresent(ids, answer =>
        {
            if (!this.IsAlive()) return;
            if (answer.success) SoundManager.Instance?.Play(receiveSound);
            tell(answer);
            Run(RemoveAndRefresh(ids, MissionDataModelRepository.Instance.GetByRecord(answer.missionDataRecordList ?? [])));
            Run(RefreshBadges());
        }, errors =>
        {
            if (!this.IsAlive()) return;
            SetReceiving(false);
            OnShowErrorPopup(errors, isTutorial ? ResumeTutorial : null, null);
        });
    }

    IEnumerator RemoveAndRefresh(List<int> ids, List<MissionDataModel> rows)
    {
        // Read once, so that removal, insertion and Arrange work on the same list across the
        // waits.
        var list = OpenList;
        foreach (var id in ids)
        {
            var row = list.RemoveOne(id);
            if (row != null) list.DisappearElement(list.IndexOf(row));
            // Waited for each id, even without a row: three ids take three fade times.
            yield return Wait.Seconds(list.TransitionFadeTime);
            if (row != null) list.DestroyMissionPart(row);
        }
        foreach (var row in rows.Where(static row => row.Status == 0))
        {
            if (MissionMstModelRepository.Instance.GetByMissionMstId(row.MissionMstId) is { IsRunning: true } step)
                list.SetUI(step, row, ContentNameChecker(step), isNew: true);
        }
        Arrange(list);
        // Last, since waiting coroutines may build or point at rows as soon as the flag falls.
        SetReceiving(false);
    }

    void SetReceiving(bool isOn) => eventShutDownMask.Active = isReceiving = isOn;
}
