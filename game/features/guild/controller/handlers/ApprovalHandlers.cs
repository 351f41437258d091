/*
 * Lets the views for applications and invitations report taps to whichever controller implements
 * these interfaces, without knowing its class.
 */
using Duzoru.Data.Guild;
using Duzoru.View.Guild;

namespace Duzoru.EventHandler.Guild;

public interface IGuildSubMenuEventHandler
{
    void OnClickTab(int tabId);
}

public interface IGuildInvitationUserSearchEventHandler
{
    /// <summary>
    /// With a null keyword the other two are the conditions; otherwise the keyword is read as an
    /// id.
    /// </summary>
    void OnClickGuildUserSearch(string? keyword, int gvgJoinType, int[]? actionType);
}

public interface IGuildInvitationActionEventHandler
{
    void OnClickButton(int userDataId, string userName, GuildInvitationActionType actionType, GuildJoinRequestUserParts? parts);
}

public interface IGuildInvitationViewChangeEventHandler
{
    void OnClickViewChange(GuildJoinRequestUserGroupParts targetParts);
}

public interface IGuildInvitationSearchResetEventHandler
{
    void OnClickReset();
}
