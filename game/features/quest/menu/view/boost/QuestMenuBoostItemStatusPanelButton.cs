/*
 * Holds the header's boost places and the button that the boost popups share. A place shows its
 * boost or, when free, an icon for adding one, and a click hands its number and boost to the
 * scene. The popup button runs an action first and then reports its popup.
 */
using Duzoru.Config;
using Duzoru.Config.QuestMenu;
using Duzoru.Data.Item;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>One place of the header. Its boost leaves it when its time is over.</summary>
public sealed class QuestMenuBoostItemStatusPanelButton : BaseButton<IQuestMenuBoostItemPlateEventHandler>
{
    public const float TimerUpdateTime = 1;

    /// <summary>
    /// The place's number in the header, counted from 1 once it is set up.
    /// </summary>
    int iD = QuestMenuConfig.UnSelectNum;
    UseBoostItemRecord? boostItemData;

    [Authored] RewardIcon itemIconImage = null!;
    [Authored] Node addIconImage = null!;
    [Authored] RemainingTime timeRemain = null!;

    public void Setup(int id, UseBoostItemRecord? boost)
    {
        iD = id;
        UpdateStatus(boost);
    }

    /// <summary>
    /// Null makes the place free: the boost's icon gives way to the add icon.
    /// </summary>
    public void UpdateStatus(UseBoostItemRecord? boost)
    {
        boostItemData = boost;
        itemIconImage.Node.Active = boost != null;
        addIconImage.Active = boost == null;
        if (boost != null) itemIconImage.Show(new(ObjectType.Item, boost.effectItemMstId));
        timeRemain.Interval = TimerUpdateTime;
        timeRemain.ShowAs(boost?.endTime ?? default, QuestMenuMiscUtil.BoostTime, ClearStatus);
    }

    /// <summary>
    /// Empties this place alone; the others move up only when the header is filled anew.
    /// </summary>
    public void ClearStatus() => UpdateStatus(null);

    public override void Execute(IQuestMenuBoostItemPlateEventHandler controller) => controller.OnSelectBoostItemButton(iD, boostItemData);
}

/// <summary>Does what its popup has asked of it, then lets the scene decide what becomes of the popup.</summary>
public sealed class QuestMenuBoostItemPopupButton : BaseButton<IQuestMenuUseBoostItemPopupButtonEventHandler>
{
    public Action? OnSelectAction { get; set; }

    public override void OnPointerClick(Pointer pointer)
    {
        // The action comes before the base call, so that the scene finds the choice already stored
        // or cleared. It needs its own check, or a disabled button would still run it.
        if (Button.IsInteractable) OnSelectAction?.Invoke();
        base.OnPointerClick(pointer);
    }

    public override void Execute(IQuestMenuUseBoostItemPopupButtonEventHandler controller) =>
        controller.OnSelectPopupButton(Node.FindUp<PopupView>()!, null);
}
