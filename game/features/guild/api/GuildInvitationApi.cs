/*
 * Sends both sides of an invitation: a guild lists, searches, invites and cancels by user id, and
 * a coach lists the guilds that invited her and answers by guild id. The lists and searches use
 * Post and hand the answer to the callback as it comes. The other calls use GuildStore.Change, so
 * the callback runs only when the answer reports success; otherwise onError gets the server's
 * message, or a default text if that is empty.
 */
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;
using static Duzoru.Net.Http.Guild.GuildStore;

namespace Duzoru.Net.Http.Guild;

/// <summary>Guilds invite coaches, and coaches answer. Nothing of it is stored.</summary>
public static class GuildInvitationApi
{
    public const string GuildInvitationListUrl = "/api/guild/guild_invitation_list";
    public const string GuildInvitationRequestUrl = "/api/guild/guild_invitation_request";
    public const string GuildInvitationCancelUrl = "/api/guild/guild_invitation_cancel";
    public const string InvitationGuildListUrl = "/api/guild/invitation_guild_list";
    public const string GuildInvitationApprovalUrl = "/api/guild/guild_invitation_approval";
    public const string GuildInvitationDenyUrl = "/api/guild/guild_invitation_deny";
    public const string GuildInvitationSearchUrl = "/api/guild/guild_invitation_search";

    /// <summary>The coaches whom the player's guild has invited.</summary>
    public static INubboAPI GuildInvitationList(Action<GuildInvitationListRes>? callback, Errors? onError) =>
        Post(GuildInvitationListUrl, callback, onError);

    /// <summary>
    /// No store step is passed to Change, so a success goes straight to the callback. A screen that
    /// shows the invitations has to ask for GuildInvitationList again or adjust its own copy.
    /// </summary>
    public static INubboAPI GuildInvitationRequest(int invitationUserId, Action<GuildInvitationRequestRes>? callback, Errors? onError) =>
        Change(GuildInvitationRequestUrl, new GuildInvitationRequestReq { invitationUserId = invitationUserId }, callback, onError);

    public static INubboAPI GuildInvitationCancel(int cancelUserId, Action<GuildInvitationCancelRes>? callback, Errors? onError) =>
        Change(GuildInvitationCancelUrl, new GuildInvitationCancelReq { cancelUserId = cancelUserId }, callback, onError);

    /// <summary>The guilds that have invited the player.</summary>
    public static INubboAPI InvitationGuildList(Action<InvitationGuildListRes>? callback, Errors? onError) =>
        Post(InvitationGuildListUrl, callback, onError);

    /// <summary>
    /// The answer brings neither the guild nor its members, so the store doesn't know of an
    /// approval. GuildApi.GetGuildData without an id is the call that stores the player's own
    /// guild.
    /// </summary>
    public static INubboAPI GuildInvitationApproval(int guildDataId, Action<GuildInvitationApprovalRes>? callback, Errors? onError) =>
        Change(GuildInvitationApprovalUrl, new GuildInvitationApprovalReq { guildDataId = guildDataId }, callback, onError);

    public static INubboAPI GuildInvitationDeny(int guildDataId, Action<GuildInvitationDenyRes>? callback, Errors? onError) =>
        Change(GuildInvitationDenyUrl, new GuildInvitationDenyReq { guildDataId = guildDataId }, callback, onError);

    /// <summary>Finds a coach by the id that she is known by.</summary>
    public static INubboAPI GuildInvitationSearch(int keyword, Action<GuildInvitationSearchRes>? callback, Errors? onError) =>
        Post(GuildInvitationSearchUrl, new GuildInvitationSearchReq { keyword = keyword }, callback, onError);

    /// <summary>
    /// Shares its address and request class with the search by id. Here keyword stays 0, whereas
    /// the search by id leaves the join type at 0 and the action types null.
    /// </summary>
    public static INubboAPI GuildInvitationSearch(int invitationGvgJoinType, int[] invitationActionType,
        Action<GuildInvitationSearchRes>? callback, Errors? onError) =>
        Post(GuildInvitationSearchUrl, new GuildInvitationSearchReq
        {
            invitationGvgJoinType = invitationGvgJoinType,
            invitationActionType = invitationActionType,
        }, callback, onError);
}
