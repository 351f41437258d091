/*
 * Handles who may join a quest as a helper: the header panel opens the setting popup, that one the
 * choice of coaches, and from there sorting and filtering open. Panel, setting and choice share
 * Settings, which lives in the scene's initial data. Before the coaches are offered or the setting
 * is sent, Settings receives a close action that redraws what lies behind. Only Accept sends the
 * setting; the other buttons work on the local state.
 */
using Duzoru.Config.Coach;
using Duzoru.EventHandler.Coach;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.QuestMenu;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestMenu;

// Who may come to help: the setting, and the choice of coaches that opens from it.
public abstract partial class QuestMenuBaseController : IQuestMenuJoinStruggleSettingButtonEventHandler,
    IQuestMenuJoinStruggleSettingPopupViewEventHandler, IQuestMenuCoachPlayerInfoButtonEventHandler,
    IQuestMenuCoachSelectPopupViewButtonEventHandler, IQuestMenuCoachSortEventHandler, IQuestMenuCoachFilterEventHandler,
    ICoachSortingEventHandler, ICoachFilteringEventHandler, ICoachPagingEventHandler, ICoachViewChangeEventHandler
{
    static readonly Popup<QuestMenuJoinStruggleSettingData> SettingPopup = new("JointStruggleSettingPopup");
    static readonly Popup<QuestMenuJoinStruggleSettingData> CoachPopup = new("CoachSelectPopup");
    /// <summary>
    /// Their data is the open coach popup itself, not Settings, because they rearrange the list
    /// that it shows.
    /// </summary>
    static readonly Popup<QuestMenuCoachSelectPopupView> SortPopup = new("CoachSortingPopup"), FilterPopup = new("CoachFilteringPopup");

    QuestMenuJoinStruggleSettingData Settings => initialData.joinStruggleBridgeData;

    /// <summary>The popup always begins with what the server has, so a choice that was dropped or refused leaves no trace.</summary>
    public void OnJoinStruggleStatusButton(QuestMenuJoinStruggleStatusPanel parent, Action? action) => GetUnitInfo(answer =>
    {
        Settings.SetJoinStruggleSetting(answer.joinStatus);
        Settings.JoinFriendList.AddRange(answer.joinFriendList ?? []);
        // The panel takes over the server's answer before the popup opens on the same data.
        parent.UpdateJoinStruggleDisplayStatus();
        Open(SettingPopup, Settings);
    }, OnShowErrorPopup);

    public void OnSelectRestrictionTypeButton(QuestMenuJoinStruggleSettingPopupView view, JoinCoachRestrictionType type)
    {
        // Stored before the view is refreshed, since the view was opened on this same object.
        Settings.SelectRestrictionType = type;
        view.ReflectGroupStatus();
        view.UpdaqteStatus();
    }

    public void OnSelectJoinStrugglePopupViewButton(QuestMenuJoinStruggleSettingPopupView view,
        QuestMenuJoinStruggleSettingPopupView.ButtonType type)
    {
        switch (type)
        {
            case QuestMenuJoinStruggleSettingPopupView.ButtonType.Reset:
                Settings.Reset();
                view.UpdaqteStatus();
                break;
            case QuestMenuJoinStruggleSettingPopupView.ButtonType.Change:
                // The friends are asked for anew at each press, and the coach popup opens only
                // once they have arrived.
                QuestOutBattleApi.GetFriendList(answer => OfferCoaches(view, answer), OnShowErrorPopup);
                break;
            case QuestMenuJoinStruggleSettingPopupView.ButtonType.Chancel:
                // Nothing is sent on this path; the panel is set again and the popup closed.
                joinStruggleStatusPanel.SetJoinStruggleStatus();
                OnHidePopup(view, null);
                break;
            case QuestMenuJoinStruggleSettingPopupView.ButtonType.Accept:
                view.ReflectGroupStatus();
                // An unfinished choice is not sent as it stands: the type falls back to None.
                if (!Settings.IsComplete) Settings.SelectRestrictionType = JoinCoachRestrictionType.None;
                // Has to be in place before the sending. Unlike Chancel, this path doesn't hide
                // the popup itself.
                Settings.SetCloseAction(joinStruggleStatusPanel.UpdateJoinStruggleDisplayStatus);
                view.SendJoinStruggleSetting();
                break;
        }
    }

    public void OnSelectCoachPlayerInfoButton(QuestMenuCoachSelectPopupView? parentView, CoachPlayerInfoParts parentObject)
    {
        // The button flips first, and only then does the parent take this panel's record into its
        // selection.
        parentObject.FlipJoinButton();
        parentView?.UpdateJoinSelectPlayerList(parentObject.FriendListRecord);
    }

    public void OnSelectCoachPlayerJoinAcceptButton(QuestMenuCoachSelectPopupView parentView, QuestMenuCoachSelectPopupView.ButtonType type)
    {
        // The chosen coaches are registered before the close action runs, so that whatever it
        // redraws can count them. The popup is hidden last.
        parentView.RegisterJoinCoachList();
        parentView.ExecuteCloseAction();
        OnHidePopup(parentView, null);
    }

    public void OnClickCoachSortButton(QuestMenuCoachSelectPopupView popup) => Open(SortPopup, popup);
    public void OnClickCoachFilterButton(QuestMenuCoachSelectPopupView popup) => Open(FilterPopup, popup);
    /// <summary>
    /// The popup passed in must be the coach popup, as the cast throws for another kind. The same
    /// holds for the change of view.
    /// </summary>
    public void ChangePage(int page, PopupView popupView) => ((QuestMenuCoachSelectPopupView)popupView).PageChange(page);
    public void OnClickViewChange(PopupView popupView) => ((QuestMenuCoachSelectPopupView)popupView).ChangeView();

    public void OnClickSorting(CoachSortingType sortType, CoachOrderType orderType, PopupView popupView)
    {
        ((QuestMenuCoachSortingPopupView)popupView).SortingRelationShipDataModelList(sortType, orderType);
        // Only the sorting popup closes; the coach popup beneath stays open with its new order.
        OnHidePopup(popupView, null);
    }

    public void OnClickFiltering(CoachFilteringType filterType, PopupView popupView)
    {
        ((QuestMenuCoachFilteringPopupView)popupView).FilteringRelationShipDataModelList(filterType);
        OnHidePopup(popupView, null);
    }

    protected void InitJoinStruggleSettingPanel()
    {
        // Runs after the header was switched on or off, so a panel hidden by the tutorial is left
        // without data.
        if (joinStruggleStatusPanel.Node.Active) joinStruggleStatusPanel.SetBridgeData(Settings);
    }

    void OfferCoaches(QuestMenuJoinStruggleSettingPopupView view, GetFriendListRes answer)
    {
        // The answer travels in Settings, the only data that the coach popup is opened with.
        Settings.friendListRes = answer;
        Settings.SetCloseAction(view.UpdaqteStatus);
        // A missing list is treated like an empty one: a message appears and the setting popup
        // stays open.
        if (answer.friendList is { Length: > 0 }) Open(CoachPopup, Settings);
        else OnShowOkPopup("フレンドがいません", null, null);
    }
}
