/*
 * Sends the calls about a guild, its members and the requests to join it, and keeps what the
 * answers bring. Lists and guild data go through FeatureApi.Post; the changes other than
 * CreateGuild go through GuildStore.Change, which turns an answer without success into an error
 * and otherwise stores first and calls back second, so a callback finds the new state in the
 * store. The guild looked at last and the player's own are stored apart. Within this class, only
 * GetGuildData without an id, GuildLeave and GuildBreakUpRequest touch the player's own.
 */
using Duzoru.Data.Guild;
using Duzoru.Model.Guild;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;
using static Duzoru.Net.Http.Guild.GuildStore;

namespace Duzoru.Net.Http.Guild;

/// <summary>Guilds, their members, and the ways in and out.</summary>
public static class GuildApi
{
    public const string GuildMemberListUrl = "/api/guild/guild_member_list";
    public const string GuildMemberRemoveUrl = "/api/guild/guild_member_remove";
    public const string GuildJoinRequestUrl = "/api/guild/guild_join_request";
    public const string GuildJoinRequestApprovalUrl = "/api/guild/guild_join_request_approval";
    public const string GuildJoinRequestDenyUrl = "/api/guild/guild_join_request_deny";
    public const string GuildJoinRequestListUrl = "/api/guild/guild_join_request_list";
    public const string UserJoinRequestListUrl = "/api/guild/user_join_request_list";
    public const string UserJoinRequestCancelUrl = "/api/guild/user_join_request_cancel";
    public const string CreateGuildUrl = "/api/guild/create_guild";
    public const string GetGuildDataUrl = "/api/guild/guild_data";
    public const string GuildLeaveUrl = "/api/guild/guild_leave";
    public const string GuildRemoveUrl = "/api/guild/guild_remove";

    /// <summary>
    /// Names no guild in the request, but stores the members just as the overload with an id does.
    /// Post's delegate type picks the RegistrationDataAtLocalDB that takes the whole answer.
    /// </summary>
    public static INubboAPI GuildMemberList(Action<GuildMemberListRes>? callback, Errors? onError) =>
        Post(GuildMemberListUrl, callback, onError, RegistrationDataAtLocalDB);

    public static INubboAPI GuildMemberList(int guildDataId, Action<GuildMemberListRes>? callback, Errors? onError) =>
        Post(GuildMemberListUrl, new GuildMemberListReq { guildDataId = guildDataId }, callback, onError, RegistrationDataAtLocalDB);

    /// <summary>
    /// The answer to a success brings the guild and its members as they are afterwards, and both
    /// are stored. If it brings no guild, the stored one is deleted, because Keep treats null that
    /// way.
    /// </summary>
    public static INubboAPI GuildMemberRemove(int guildDataId, int removeUserId, Action<GuildMemberRemoveRes>? callback,
        Errors? onError) =>
        Change(GuildMemberRemoveUrl, new GuildMemberRemoveReq { guildDataId = guildDataId, removeUserId = removeUserId }, callback,
            onError, static answer => KeepGuildAndMembers(answer.guildData, answer.guildMemberList));

    /// <summary>
    /// The answer carries no guild and no members, so a success only reaches the callback.
    /// </summary>
    public static INubboAPI GuildJoinRequest(int guildDataId, Action<GuildJoinRequestRes>? callback, Errors? onError) =>
        Change(GuildJoinRequestUrl, new GuildJoinRequestReq { guildDataId = guildDataId }, callback, onError);

    /// <summary>
    /// An approval changes who belongs to the guild, so the new member list comes with the answer
    /// and is stored before the callback runs. GuildJoinRequestDeny has nothing of the kind to
    /// store.
    /// </summary>
    public static INubboAPI GuildJoinRequestApproval(int joinUserId, Action<GuildJoinRequestApprovalRes>? callback, Errors? onError) =>
        Change(GuildJoinRequestApprovalUrl, new GuildJoinRequestApprovalReq { joinUserId = joinUserId }, callback, onError,
            static answer => KeepGuildAndMembers(answer.guildData, answer.guildMemberList));

    public static INubboAPI GuildJoinRequestDeny(int denyUserId, Action<GuildJoinRequestDenyRes>? callback, Errors? onError) =>
        Change(GuildJoinRequestDenyUrl, new GuildJoinRequestDenyReq { denyUserId = denyUserId }, callback, onError);

    /// <summary>The coaches who wait for the guild's approval.</summary>
    public static INubboAPI GuildJoinRequestList(Action<GuildJoinRequestListRes>? callback, Errors? onError) =>
        Post(GuildJoinRequestListUrl, callback, onError);

    /// <summary>The guilds whose approval the player waits for.</summary>
    public static INubboAPI UserJoinRequestList(Action<UserJoinRequestListRes>? callback, Errors? onError) =>
        Post(UserJoinRequestListUrl, callback, onError);

    [Spare]
    public static INubboAPI UserJoinRequestCancel(int guildDataId, Action<UserJoinRequestCancelRes>? callback, Errors? onError) =>
        Change(UserJoinRequestCancelUrl, new UserJoinRequestCancelReq { guildDataId = guildDataId }, callback, onError);

    /// <summary>
    /// Goes through Post because CreateGuildRes is no CommonRes, which Change demands of its
    /// answers. The answer has only the new guild's id, so nothing is stored here; GetGuildData
    /// brings the guild itself.
    /// </summary>
    public static INubboAPI CreateGuild(string guildName, string guildDescription, Action<CreateGuildRes>? callback, Errors? onError) =>
        Post(CreateGuildUrl, new CreateGuildReq { guildName = guildName, guildDescription = guildDescription }, (CreateGuildRes answer) =>
        {
            // A refusal arrives as a normal answer. Declined gives it the form of an error with
            // one reason, so the caller handles it in the same onError as a failed call.
            if (answer.isSuccess) callback?.Invoke(answer);
            else onError?.Invoke(Declined("ギルドを作成できませんでした"));
        }, onError);

    /// <summary>The player's own guild, which every scene's header goes by afterwards.</summary>
    /// <param name="isSetKvs">Also replace what the guild's screens have stored.</param>
    public static INubboAPI GetGuildData(Action<GuildDataRes>? callback, Errors? onError, bool isSetKvs = true,
        bool isBackgroundConnection = false) =>
        Post(GetGuildDataUrl, callback, onError, answer =>
        {
            // Happens whatever isSetKvs says, and stamps the value with the server's time. With
            // isSetKvs false, the four values that KeepAll writes stay as they were.
            KeepOwn(answer.guildData, answer.guildOwnData);
            if (isSetKvs) KeepAll(answer);
        }, isBackgroundConnection);

    /// <summary>
    /// Leaves the player's own guild value alone, even when the id is that of her own guild. With
    /// isSetKvs false, the call stores nothing.
    /// </summary>
    public static INubboAPI GetGuildData(int guildDataId, Action<GuildDataRes>? callback, Errors? onError, bool isSetKvs = true,
        bool isBackgroundConnection = false) =>
        Post(GetGuildDataUrl, new GuildDataReq { guildDataId = guildDataId }, callback, onError, isSetKvs ? KeepAll : null,
            isBackgroundConnection);

    /// <summary>
    /// The type arguments are written out because a null request gives the compiler nothing to
    /// infer Req from.
    /// </summary>
    public static INubboAPI GuildLeave(Action<GuildLeaveRes>? callback, Errors? onError) =>
        Change<NubboEmptyReq, GuildLeaveRes>(GuildLeaveUrl, null, callback, onError, ForgetOwn);

    /// <summary>Dissolves the player's guild.</summary>
    public static INubboAPI GuildBreakUpRequest(Action<GuildRemoveRequestRes>? callback, Errors? onError) =>
        Change<GuildRemoveRequestReq, GuildRemoveRequestRes>(GuildRemoveUrl, null, callback, onError, ForgetOwn);

    /// <summary>
    /// Each member becomes a GuildUserDataUnionRecord row; a null list is treated as an empty one.
    /// </summary>
    public static void RegistrationDataAtLocalDB(GuildMemberListRes res) => KeepMembers(res.guildMemberList);
    public static void RegistrationDataAtLocalDB(GuildMemberInfo[]? guildMemberList) => KeepMembers(guildMemberList);

    /// <summary>
    /// Takes an object so that one method fits the answers of both GuildLeave and
    /// GuildBreakUpRequest. It deletes only the player's own guild; the guild looked at last and
    /// its members stay stored.
    /// </summary>
    static void ForgetOwn(object answer) => Kvs.Instance.Delete<OwnGuildDataValue>();
}
