/*
 * Passes presses in the mission views on to handler interfaces that the scene implements. The
 * buttons of a row read what they send from its MissionParts at the moment of the press, so the
 * row must have been set up first. MissionRewardDetailButton also holds the reward's picture,
 * which the receive button sends along by way of MissionParts.
 */
using Duzoru.EventHandler.Mission;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Mission;

public sealed class MissionReceiveButton : BaseButton<IMissionReceiveHandler>
{
    /// <summary>
    /// Empty until MissionParts finds its mission cleared and sets the id.
    /// </summary>
    List<int> missionIds = [];

    [Authored] MissionParts missionParts = null!;

    /// <summary>
    /// Keeps the list that it's given, without a copy, so the caller shouldn't change it
    /// afterwards.
    /// </summary>
    public void SetMissionIdx(List<int> ids) => missionIds = ids;

    public override void Execute(IMissionReceiveHandler controller) => controller.OnReceiveEvent(missionIds,
        missionParts.ItemImage, missionParts.ContentName, missionParts.ContentNum, missionParts.IsRotate, missionParts.IsEnlarge);
}

public sealed class MissionReceiveAllButton : BaseButton<IMissionReceiveAllHandler>
{
    public override void Execute(IMissionReceiveAllHandler controller) => controller.OnReceiveAllEvent();
}

public sealed class MissionDetailPopupButton : BaseButton<IMissionShowDetailPopupHandler>
{
    [Authored] MissionParts missionParts = null!;

    public override void Execute(IMissionShowDetailPopupHandler controller) => controller.OnShowDetailEvent(missionParts.MissionMstId);
}

/// <summary>The picture of a row's reward.</summary>
public sealed class MissionRewardDetailButton : BaseButton<IMissionShowRewardDetailHandler>
{
    [Authored] MissionParts missionParts = null!;
    [Authored] RewardIcon image = null!;

    /// <summary>
    /// IsRotate is read when the picture arrives, so MissionParts.SetUI has to run before the
    /// loading starts.
    /// </summary>
    public void SetSprite(Sprite? sprite) => image.SetPicture(sprite, missionParts.IsRotate);
    public Sprite? GetSprite() => image.Sprite;

    /// <summary>
    /// The animation follows the state, so a picture that can't be pressed doesn't move like a
    /// button.
    /// </summary>
    public void SetInteractable(bool isInteractable)
    {
        Button.Interactable = isInteractable;
        SetButtonAnimationType(isInteractable ? ButtonAnimationType.Basic : ButtonAnimationType.None);
    }

    /// <summary>
    /// The sprite is null as long as no picture was set.
    /// </summary>
    public override void Execute(IMissionShowRewardDetailHandler controller) =>
        controller.OnShowRewardDetailEvent(missionParts.MissionMstId, GetSprite());
}

public sealed class MissionCompletePopupCloseButton : BaseButton<IMissionTutorialHandler>
{
    [Authored] PopupView popupObject = null!;

    /// <summary>
    /// Leaves the closing to the controller and only names the popup.
    /// </summary>
    public override void Execute(IMissionTutorialHandler controller) => controller.CloseMissionCompletePopup(popupObject);
}
