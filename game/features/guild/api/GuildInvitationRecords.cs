/*
 * Holds the requests and answers of GuildInvitationApi. Answers that only report an outcome derive
 * from CommonRes, because GuildStore.Change requires it to read success and message; those that
 * bring a list derive from AppResBase and go through Post.
 */
using Duzoru.Data.Guild;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Guild;

public sealed class GuildInvitationListReq : AppReqBase;

public sealed class GuildInvitationListRes : AppResBase
{
    public GuildInvitationData[]? guildInvitationList { get; set; }
}

public sealed class GuildInvitationRequestReq : AppReqBase
{
    public int invitationUserId { get; set; }
}

public sealed class GuildInvitationRequestRes : CommonRes;

public sealed class GuildInvitationCancelReq : AppReqBase
{
    public int cancelUserId { get; set; }
}

public sealed class GuildInvitationCancelRes : CommonRes;

public sealed class InvitationGuildListReq : AppReqBase;

/// <summary>
/// Looks from the coach's side and so brings guilds, where GuildInvitationListRes brings players.
/// </summary>
public sealed class InvitationGuildListRes : AppResBase
{
    public GuildDataValue[]? invitationGuildList { get; set; }
}

public sealed class GuildInvitationApprovalReq : AppReqBase
{
    public int guildDataId { get; set; }
}

public sealed class GuildInvitationApprovalRes : CommonRes;

public sealed class GuildInvitationDenyReq : AppReqBase
{
    public int guildDataId { get; set; }
}

public sealed class GuildInvitationDenyRes : CommonRes;

public sealed class GuildInvitationSearchReq : AppReqBase
{
    /// <summary>
    /// Set alone for a search by id. The search by conditions fills the two properties below and
    /// leaves this at 0.
    /// </summary>
    public int keyword { get; set; }
    public int[]? invitationActionType { get; set; }
    public int invitationGvgJoinType { get; set; }
}

public sealed class GuildInvitationSearchRes : AppResBase
{
    public GuildInvitationData[]? invitationSearchList { get; set; }
}
