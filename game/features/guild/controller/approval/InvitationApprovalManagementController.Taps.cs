/*
 * Carries out what is decided about one coach: invite her, take an invitation back, or approve or
 * refuse her application. OnClickButton asks first, sends the call only when the question is
 * agreed to, and on success drops the coach from the list held in a field, draws that list again
 * and shows the answer. A failed call leads to OnShowErrorPopup and leaves the lists as they were.
 */
using Duzoru.Data.Guild;
using Duzoru.EventHandler.Guild;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Guild;
using Duzoru.View.Guild;

namespace Duzoru.Controller.Guild;

// Whatever is done about a coach takes her off the list that she stood in.
public sealed partial class InvitationApprovalManagementController : IGuildInvitationActionEventHandler
{
    /// <summary>
    /// Makes a new array in the old order and leaves the given one alone. An entry without userData
    /// stays, as null differs from every id: of 4, 7 and null, removing 7 leaves 4 and null.
    /// </summary>
    public static GuildJoinRequestData[] DeleteDataInJoinRequestList(GuildJoinRequestData[] list, int userDataId) =>
        Array.FindAll(list, entry => entry.userData?.userId != userDataId);

    public static GuildInvitationData[] DeleteDataInSearchOrInvitationList(GuildInvitationData[] list, int userDataId) =>
        Array.FindAll(list, entry => entry.userData?.userId != userDataId);

    public void OnClickButton(int userDataId, string userName, GuildInvitationActionType actionType, GuildJoinRequestUserParts? parts)
    {
        switch (actionType)
        {
            case GuildInvitationActionType.Invitation:
                Ask(userName + "さんを\n勧誘しますか？", () => GuildInvitationApi.GuildInvitationRequest(userDataId, Invited, OnShowErrorPopup));
                break;
            case GuildInvitationActionType.InvitationCancel:
                Ask(userName + "さんへの\n勧誘申請を削除しますか？", () =>
                    GuildInvitationApi.GuildInvitationCancel(userDataId, Withdrawn, OnShowErrorPopup));
                break;
            case GuildInvitationActionType.JoinRequestApproval:
                Ask(userName + "さんからの\n加入申請を承認しますか？", () => GuildApi.GuildJoinRequestApproval(userDataId, Answered, OnShowErrorPopup));
                break;
            case GuildInvitationActionType.JoinRequestReject:
                Ask(userName + "さんからの\n加入申請を拒否しますか？", () => GuildApi.GuildJoinRequestDeny(userDataId, Answered, OnShowErrorPopup));
                break;
        }

        void Invited(CommonRes answer)
        {
            // A missing search counts as an empty one. ShowFound also stores the shortened list
            // for a later return, and goes back to the first page of it.
            ShowFound(DeleteDataInSearchOrInvitationList(guildUserSearchList ?? [], userDataId));
            OnShowEndPopup(answer.message);
        }

        void Withdrawn(CommonRes answer)
        {
            guildInvitationList = DeleteDataInSearchOrInvitationList(guildInvitationList, userDataId);
            invitationInListUserGroupParts.CreateGuildInvitationList(guildInvitationList);
            OnShowEndPopup(answer.message);
        }

        void Answered(CommonRes answer)
        {
            guildJoinRequestList = DeleteDataInJoinRequestList(guildJoinRequestList, userDataId);
            approvalManagementUserGroupParts.CreateGuildJoinRequestList(guildJoinRequestList, guildDataModel);
            OnShowEndPopup(answer.message);
        }
    }

    public void OnShowEndPopup(string? message) => Say(message);
}
