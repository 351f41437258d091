/*
 * Handles the tabs of the reward popup. Setup hides the tab that doesn't fit the event type and
 * ties the tab's look to its toggle. The toggle changes the look alone: a tap is sent to the
 * controller with the category and the popup, and the handler there acts on them.
 */
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattleEvent;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A tab of the reward popup. The box event pays for each battle, the others for the number of battles.</summary>
public abstract class GvgBattleEventRewardTabViewBase : Component
{
    [Authored] protected GvgEventRewardTabViewType category;

    /// <summary>The look of the tab whose list is shown, and that of the others.</summary>
    [Authored] Node chosenLook = null!, otherLook = null!;

    public static bool IsEventTypeGuildBoxGacha(int eventType) => eventType == (int)GvgBattleEventType.GuildBoxGacha;
    public static bool IsNotEventTypeGuildBoxGacha(int eventType) => !IsEventTypeGuildBoxGacha(eventType);

    public bool IsTabTypeEventJoin() => category == GvgEventRewardTabViewType.EventJoin;
    public bool IsTabTypeJoinNumReward() => category == GvgEventRewardTabViewType.JoinNumReward;

    public void Setup(int eventType)
    {
        SetCategoryTabByEventType(eventType);
        var toggle = Get<Toggle>()!;
        toggle.OnChange.Add(OnToggleValueChange);
        // Called once by hand so that the look fits the toggle's present state without waiting for
        // a change.
        OnToggleValueChange(toggle.On);
    }

    public void OnToggleValueChange(bool isOn) => (chosenLook.Active, otherLook.Active) = (isOn, !isOn);

    public void SetCategoryTabByEventType(int eventType)
    {
        // The two tests are opposites, so of these two categories one is shown and the other
        // hidden. Tabs of other categories keep their state.
        if (IsTabTypeEventJoin()) Node.Active = IsEventTypeGuildBoxGacha(eventType);
        if (IsTabTypeJoinNumReward()) Node.Active = IsNotEventTypeGuildBoxGacha(eventType);
    }
}

public sealed class GvgBattleEventRewardCategoryTabView : GvgBattleEventRewardTabViewBase, ITapHandler
{
    [Authored] GvgBattleEventRewardPopupView popupView = null!;

    /// <summary>
    /// The popup goes along so that the handler can work on the one this tab belongs to.
    /// </summary>
    public void OnPointerClick(Pointer pointer) =>
        BaseController.Tell<IGvgBattleEventCategoryTabEventHandler>(scene => scene.OnClickCategoryTab(category, popupView));
}
