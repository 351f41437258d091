/*
 * Carries taps and popup events of the mission page to their handler, one interface for each
 * concern; MissionController implements all six.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.EventHandler.Mission;

public interface IMissionTabHandler
{
    /// <summary>
    /// tabIndex counts from 0, as MissionType does.
    /// </summary>
    void OnChangeTab(int tabIndex, bool onClick);
}

public interface IMissionReceiveHandler
{
    /// <summary>All but the ids is for the popup that tells of the reward.</summary>
    void OnReceiveEvent(List<int> missionIds, Sprite? image, string contentName, int contentNum, bool isRotate, bool isEnlarge);
}

public interface IMissionReceiveAllHandler
{
    void OnReceiveAllEvent();
}

public interface IMissionShowDetailPopupHandler
{
    void OnShowDetailEvent(int missionMstId);
}

public interface IMissionShowRewardDetailHandler
{
    void OnShowRewardDetailEvent(int missionMstId, Sprite? rewardSprite);
}

public interface IMissionTutorialHandler
{
    /// <summary>
    /// Not only for the tutorial: MissionController hides the popup in either case and checks
    /// isTutorial afterwards.
    /// </summary>
    void CloseMissionCompletePopup(PopupView popupObject);
}
