/*
 * Names the numbers used for guild roles, menus, tabs and actions, with 0 as None throughout.
 */
namespace Duzoru.Data.Guild;

/// <summary>
/// GuildUserDataModel compares these with guildRoleMstId, so they have to match the ids of the role
/// rows.
/// </summary>
public enum GuildRoleMstEnum
{
    None = 0,
    Master = 1,
    SubMaster = 2,
}

public enum GuildManagementMenu
{
    None = 0,
    BaseSetting = 1,
    SubscriptionSetting = 2,
    RoleSetting = 3,
    NotificationSetting = 4,
}

public enum GuildInvitationApprovalMenu
{
    None = 0,
    JoinRequest = 1,
    UserSearch = 2,
    ToInvitation = 3,
}

public enum GuildInvitationActionType
{
    None = 0,
    Invitation = 1,
    InvitationCancel = 2,
    JoinRequestApproval = 3,
    JoinRequestReject = 4,
}

public enum GuildJoinManagementMenuType
{
    None = 0,
    JoinRequest = 1,
    UserSearch = 2,
    InvitationList = 3,
}

public enum GuildPageActionType
{
    None = 0,
    Next = 1,
    Prev = 2,
}
