/*
 * Callbacks through which the quest menu's header and the popups behind it report presses to the
 * scene: boost items, the setting for helpers and the choice of coaches. Except for the boost
 * plate, each hands over the popup or panel concerned, so the scene can update or close it without
 * keeping a reference.
 */
using Duzoru.Data.Item;
using Duzoru.View.Common;
using Duzoru.View.QuestMenu;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.EventHandler.QuestMenu;

public interface IQuestMenuBoostItemPlateEventHandler
{
    /// <param name="useBoostItemRecord">Nothing for a free place.</param>
    void OnSelectBoostItemButton(int id, UseBoostItemRecord? useBoostItemRecord);
}

public interface IQuestMenuUseBoostItemPopupButtonEventHandler
{
    /// <summary>
    /// The scene passes the action on, either to the hiding of this popup or to the opening of the
    /// next.
    /// </summary>
    void OnSelectPopupButton(PopupView popupView, Action? action);
}

public interface IQuestMenuJoinStruggleSettingButtonEventHandler
{
    void OnJoinStruggleStatusButton(QuestMenuJoinStruggleStatusPanel parent, Action? action);
}

public interface IQuestMenuJoinStruggleSettingPopupViewEventHandler
{
    /// <summary>
    /// The view only reports the type; the scene stores it and then has the view redrawn.
    /// </summary>
    void OnSelectRestrictionTypeButton(QuestMenuJoinStruggleSettingPopupView view, JoinCoachRestrictionType type);
    void OnSelectJoinStrugglePopupViewButton(QuestMenuJoinStruggleSettingPopupView view,
        QuestMenuJoinStruggleSettingPopupView.ButtonType type);
}

public interface IQuestMenuCoachPlayerInfoButtonEventHandler
{
    /// <param name="parentView">Nothing for a panel outside the choice of helpers.</param>
    void OnSelectCoachPlayerInfoButton(QuestMenuCoachSelectPopupView? parentView, CoachPlayerInfoParts parentObject);
}

public interface IQuestMenuCoachSelectPopupViewButtonEventHandler
{
    void OnSelectCoachPlayerJoinAcceptButton(QuestMenuCoachSelectPopupView parentView, QuestMenuCoachSelectPopupView.ButtonType type);
}

public interface IQuestMenuCoachSortEventHandler
{
    void OnClickCoachSortButton(QuestMenuCoachSelectPopupView popup);
}

public interface IQuestMenuCoachFilterEventHandler
{
    void OnClickCoachFilterButton(QuestMenuCoachSelectPopupView popup);
}
