/*
 * Fills the list of partners who helped in the quest and lets the player follow them from it.
 * CreateCoachPanels makes one panel per record and keeps it in coachPlayerInfoPartsList, which
 * OnChangeView uses to switch the panels' display and EndResultAnimation to turn off their
 * avatars. A tap on a panel's button asks the server to register the follow, and the panel and the
 * shown total change only once it reports success.
 */
using Duzoru.Config.QuestMenu;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Net.Http.RelationShip;
using Duzoru.View.QuestMenu;
using Engine;

namespace Duzoru.Controller.QuestOutBattleResult;

// The last page: those who have helped, and following them.
public sealed partial class QuestOutBattleResultController : IQuestMenuCoachPlayerInfoButtonEventHandler, ICommonListViewChangeEventHandler
{
    public const string CoachInfoPanelNameFormat = QuestMenuCoachSelectPopupView.CoachInfoPanelNameFormat;
    const string AlreadyFollowed = "既にフォロー済みです";

    readonly List<CoachPlayerInfoParts> coachPlayerInfoPartsList = [];

    [Authored] Node coachList = null!;
    [Authored] Node noPartners = null!;
    [Authored] CoachPlayerInfoParts coachPlayerInfoParts = null!;
    [Authored] Text friendMedalLimitText = null!;

    public void CreateCoachPanels()
    {
        foreach (var (index, partner) in (questResult.friendRelationshipDataRecordList ?? []).Index())
        {
            var panel = coachPlayerInfoParts.Node.Copy(coachList).Get<CoachPlayerInfoParts>()!;
            // Names count from 1, so the first partner fills the format with 1.
            panel.Node.Name = CoachInfoPanelNameFormat.Filled(index + 1);
            panel.SetData(partner, [], CoachPlayerInfoParts.ViewType.Friend);
            coachPlayerInfoPartsList.Add(panel);
        }
        // A missing list counts as an empty one, and either brings up the notice that there are no
        // partners.
        noPartners.Active = coachPlayerInfoPartsList.Count == 0;
    }

    public void SetFriendMedalLimitText()
    {
        friendMedalLimitText.Node.Active = questResult.leftFriendMedalNum < 1;
        friendMedalLimitText.Content = QuestMenuConfig.QuestFriendMedalLimitText;
    }

    public void OnSelectCoachPlayerInfoButton(QuestMenuCoachSelectPopupView? parentView, CoachPlayerInfoParts parentObject)
    {
        // A partner already followed gets a notice straight away, without a request to the server.
        if (parentObject.IsFollowed()) OnShowOkPopup(AlreadyFollowed, null, null);
        else RelationShipApi.RegistFriendRelation(parentObject.FriendListRecord.userId, answer =>
        {
            if (answer.success)
            {
                parentObject.RegistFriendRelation();
                // The count is raised locally, since the result is not fetched again; without this
                // the text would keep the old total.
                questResult.relationshipNum++;
                ShowFollowed();
            }
            // The server's message is shown whether or not it accepted the follow; a missing one
            // becomes an empty text.
            OnShowOkPopup((answer.message ?? "").Literal(), null, null);
        }, OnShowErrorPopup);
    }

    void ShowFollowed() => coachFollowNumText.Content = $"{questResult.relationshipNum}/{userModel.MaxFriend}";

    public void OnChangeView()
    {
        foreach (var panel in coachPlayerInfoPartsList) panel.ChangeDisplay();
    }
}
