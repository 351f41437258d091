/*
 * Holds the requests and answers for joining a guild, which GuildApi sends. Approving, denying,
 * asking and cancelling answer with a CommonRes, as GuildStore.Change requires, and the two lists
 * answer with an AppResBase through Post.
 */
using Duzoru.Data.Guild;
using Duzoru.Data.User;
using Duzoru.Model.Guild;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Guild;

public sealed class GuildJoinRequestReq : AppReqBase
{
    public int guildDataId { get; set; }
}

public sealed class GuildJoinRequestRes : CommonRes;

public sealed class GuildJoinRequestApprovalReq : AppReqBase
{
    public int joinUserId { get; set; }
}

public sealed class GuildJoinRequestApprovalRes : CommonRes
{
    /// <summary>
    /// Stored together with the member list on success. A null here deletes the stored guild, while
    /// a null member list is treated as an empty one.
    /// </summary>
    public GuildDataValue? guildData { get; set; }
    public GuildMemberInfo[]? guildMemberList { get; set; }
}

public sealed class GuildJoinRequestDenyReq : AppReqBase
{
    public int denyUserId { get; set; }
}

public sealed class GuildJoinRequestDenyRes : CommonRes;

public sealed class GuildJoinRequestListReq : AppReqBase;

public sealed class GuildJoinRequestListRes : AppResBase
{
    public GuildJoinRequestData[]? guildJoinRequestList { get; set; }
}

/// <summary>A coach who has asked to join the guild.</summary>
public sealed class GuildJoinRequestData
{
    public UserDataRecord? userData { get; set; }
    public GuildUserConfigValue? guildUserConfigData { get; set; }
    public int totalPower { get; set; }
    public string? guildName { get; set; }
}

public sealed class UserJoinRequestListReq : AppReqBase;

/// <summary>
/// Brings the guilds that the player has asked, where GuildJoinRequestListRes brings the players
/// who have asked the guild.
/// </summary>
public sealed class UserJoinRequestListRes : AppResBase
{
    public GuildDataValue[]? guildDataList { get; set; }
}

public sealed class UserJoinRequestCancelReq : AppReqBase
{
    public int guildDataId { get; set; }
}

public sealed class UserJoinRequestCancelRes : CommonRes;
