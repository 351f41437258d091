using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Data.Mission;
using Duzoru.EventHandler.Mission;
using Duzoru.Manager.Achievement;
using Duzoru.Model.Mission;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Duzoru.View.Mission;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Util;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Mission;

/// <summary>The player's goals on three tabs. What they earn goes to the present box.</summary>
public sealed partial class MissionController : BaseController, IMissionTabHandler, IMissionReceiveHandler, IMissionReceiveAllHandler,
    IMissionShowDetailPopupHandler, IMissionShowRewardDetailHandler, IMissionTutorialHandler
{
    /// <summary>The tabs. The masters count them from 1.</summary>
    public enum MissionType { EVENT = 0, MAIN = 1, DAILY = 2 }

    const int entryVoiceId = 93;
    const float SecondsAfterRefusal = 20;

    [Authored] Node backgroundTemplate = null!;
    [Authored] MissionTabParts tabParts = null!;

    /// <summary>Keeps fingers off while lists come in and rewards are collected.</summary>
    [Authored] Node eventShutDownMask = null!;

    [Authored] Node receiveAllDisableButton = null!;

    List<MissionDataModel> missionDataList = [];

    /// <summary>The tab of every reward that waits, counted from 1.</summary>
    List<int> clearedMissionIdType = [];

    DateTime listedAt;

    int tabIdx;

    public override void OnTransitionSceneBackStart()
    {
        if (!isTutorial) ClosePopupOr(() => OnTransitionSceneStart(SceneType.MyPage));
    }

    public void OnChangeTab(int tabIndex, bool onClick)
    {
        // without lists the fetch has failed, and there is nothing to turn to
        if (tabIndex == tabIdx || scrollers.Count == 0) return;
        tabIdx = tabIndex;
        Kvs.Instance.SetData(new MissionTabBaseValue { tabIdx = tabIdx });
        tabParts.SetUI(tabIdx, onClick);
        CheckIsReceiveAll();
        Run(ShowOpenList());
    }

    public void OnShowDetailEvent(int missionMstId)
    {
        if (Described(missionMstId) is { } mission) OnShowOkPopup(mission.missionMstRecord.description ?? "", null, null);
    }

    public void OnShowRewardDetailEvent(int missionMstId, Sprite? rewardSprite)
    {
        if (Described(missionMstId) is { } mission) RewardDetailExtension.Show(mission.Reward);
    }

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        var stored = Kvs.Instance.GetDataSync<MissionTabBaseValue>()?.tabIdx ?? 0;
        tabIdx = Enum.IsDefined((MissionType)stored) ? stored : 0;
        tabParts.SetInit(tabIdx);
        var isChecked = false;
        AchievementManager.CheckAchievementProgress(() => isChecked = true);
        yield return SetBackground(backgroundTemplate.Copy(), null);
        yield return Wait.Until(() => isChecked);
        yield return AskTutorialStep();
        if (isTutorial) TutorialMovement();
        else
        {
            Run(KeepUpToDate());
            Greet(UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0, entryVoiceId);
        }
    }

    /// <summary>
    /// At midnight the daily missions begin anew, also before the eyes of a player. A refusal leaves the page as it is until the next try.
    /// </summary>
    IEnumerator KeepUpToDate()
    {
        while (true)
        {
            yield return FetchMissions();
            if (!DateUtil.IsToday(listedAt)) yield return Wait.Seconds(SecondsAfterRefusal);
            yield return Wait.Until(() => !isReceiving && popupParts?.Popup == null && !DateUtil.IsToday(listedAt));
        }
    }

    IEnumerator FetchMissions()
    {
        tabParts.SetInit(tabIdx);
        var isKnown = false;
        yield return RefreshBadges(() => isKnown = true);
        if (!isKnown) yield break;
        BuildLists();
        yield return ShowOpenList();
    }

    /// <summary>Fetches the progress anew, and shows where rewards wait.</summary>
    IEnumerator RefreshBadges(Action? known = null) => MissionDataModelRepository.Instance.GetMissionDataWithoutLocalCache(progress =>
    {
        if (!this.IsAlive()) return;
        missionDataList = progress;
        CheckClearedMission();
        CheckIsReceiveAll();
        SetMissionTabBadge();
        known?.Invoke();
    }, errors => OnShowErrorPopup(errors, isTutorial && scrollers.Count == 0 ? TutorialMovement : null, null));

    void CheckClearedMission() =>
        clearedMissionIdType = [.. missionDataList.Select(static row => row.Receivable?.MissionType).OfType<int>()];

    void CheckIsReceiveAll() => receiveAllDisableButton.Active = isTutorial || !clearedMissionIdType.Contains(tabIdx + 1);

    void SetMissionTabBadge()
    {
        tabParts.InitBadge();
        tabParts.SetBadge(clearedMissionIdType);
    }

    /// <summary>A newcomer is led, and gets no details meanwhile.</summary>
    MissionMstModel? Described(int missionMstId) => isTutorial ? null : MissionMstModelRepository.Instance.GetByMissionMstId(missionMstId);
}
