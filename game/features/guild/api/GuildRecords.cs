/*
 * Holds the requests and answers for a guild's data, its members, its founding and its end, and
 * for the search for guilds. GuildApi and GuildSearchApi fill the requests. What the answers to
 * GetGuildData, GuildMemberList and GuildMemberRemove carry goes on into GuildStore.
 */
using Duzoru.Data.Guild;
using Duzoru.Data.GvgEvent;
using Duzoru.Model.Guild;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Guild;

public sealed class CreateGuildReq : AppReqBase
{
    public string? guildName { get; set; }
    public string? guildDescription { get; set; }
}

public sealed class CreateGuildRes : AppResBase
{
    /// <summary>
    /// Plays the part that success has in a CommonRes. CreateGuild checks it by itself, since this
    /// class can't go through GuildStore.Change.
    /// </summary>
    public bool isSuccess { get; set; }
    public int guildDataId { get; set; }
}

public sealed class GuildDataReq : AppReqBase
{
    public int guildDataId { get; set; }
}

public sealed class GuildDataRes : AppResBase
{
    /// <summary>
    /// Each of the four values is stored under its own type by KeepAll, and one that is null
    /// deletes its stored counterpart.
    /// </summary>
    public GuildDataValue? guildData { get; set; }
    public GuildOwnDataValue? guildOwnData { get; set; }
    public GuildUserConfigValue? myGuildUserConfigData { get; set; }
    public GuildGvgEventCardBonusValue? guildGvgEventCardBonusData { get; set; }
}

public sealed class GuildMemberListReq : AppReqBase
{
    public int guildDataId { get; set; }
}

public sealed class GuildMemberListRes : AppResBase
{
    public GuildMemberInfo[]? guildMemberList { get; set; }
}

public sealed class GuildMemberRemoveReq : AppReqBase
{
    public int guildDataId { get; set; }
    public int removeUserId { get; set; }
}

public sealed class GuildMemberRemoveRes : CommonRes
{
    public GuildDataValue? guildData { get; set; }
    public GuildMemberInfo[]? guildMemberList { get; set; }
}

public sealed class GuildLeaveRes : CommonRes;

/// <summary>
/// Serves as a type argument only: GuildBreakUpRequest passes null for the request.
/// </summary>
public sealed class GuildRemoveRequestReq : AppReqBase;

public sealed class GuildRemoveRequestRes : CommonRes;

public sealed class GuildSearchReq : AppReqBase
{
    /// <summary>
    /// A search by name sets only this and leaves the conditions below at null and 0. A search by
    /// conditions leaves the name null.
    /// </summary>
    public string? guildName { get; set; }
    public int[]? gvgTimeType { get; set; }
    public int subscriptionStyleType { get; set; }
    public int subscriptionGvgJoinType { get; set; }
    public int favoriteQiraMember { get; set; }
}

/// <summary>
/// Also the answer to GuildRecommendSearch.
/// </summary>
public sealed class GuildSearchRes : AppResBase
{
    public GuildDataValue[]? guildDataList { get; set; }
}

public sealed class GulidReccomendSearchRes : AppResBase
{
    public GuildDataValue[]? guildDataList { get; set; }
}
