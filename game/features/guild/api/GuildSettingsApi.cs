/*
 * Sends the changes to a guild's settings and to a coach's own, and brings the store in line with
 * them. The changes go through GuildStore.Change: only an answer with success reaches the store
 * step, which runs before the callback, so the callback can already read the new state. What is
 * stored depends on the answer: the guild, its members, both, or the personal settings.
 * SetGuildTactics gets no guild back and patches the stored one, and SetGuildTitle and
 * GuildHistory store nothing.
 */
using Duzoru.Data.Guild;
using Duzoru.Model.Guild;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;
using static Duzoru.Net.Http.Guild.GuildStore;

namespace Duzoru.Net.Http.Guild;

/// <summary>What a guild's leaders decide for it, and what a coach decides for herself.</summary>
public static class GuildSettingsApi
{
    public const string SetBasicGuildDataUrl = "/api/guild/set_basic_guild_data";
    public const string GuildMasterMigrationUrl = "/api/guild/guild_master_migration";
    public const string SetGuildTitleUrl = "/api/guild/set_guild_title";
    public const string SetGvgPushCallUrl = "/api/guild/set_gvg_push_call";
    public const string SetGuildSubMasterUrl = "/api/guild/set_guild_sub_master";
    public const string SetGuildTacticsUrl = "/api/guild/set_guild_tactics";
    public const string SetGuildUserConfigUrl = "/api/guild/set_guild_user_config";
    public const string SetFavoriteMemberUrl = "/api/guild/set_favorite_member";
    public const string GuildHistoryUrl = "/api/guild/guild_history";
    public const string SetRecruitSettingsUrl = "/api/guild/set_recruit_settings";

    /// <summary>Slots go by their place in the timetable.</summary>
    public static INubboAPI SetGuildBasicData(string guildName, string guildDescription, int[] gvgTimeType,
        Action<SetBasicGuildDataRes>? callback, Errors? onError) =>
        Change(SetBasicGuildDataUrl, new SetBasicGuildDataReq
        {
            guildName = guildName,
            guildDescription = guildDescription,
            gvgTimeType = gvgTimeType,
        }, callback, onError, KeepBasics);

    /// <summary>
    /// Handing over the lead alters both the guild and the standing of its members, so both are
    /// taken from the answer and stored.
    /// </summary>
    public static INubboAPI GuildMasterMigration(int migratedUserId, Action<GuildMasterMigrationRes>? callback, Errors? onError) =>
        Change(GuildMasterMigrationUrl, new GuildMasterMigrationReq { migratedUserId = migratedUserId }, callback, onError,
            static answer => KeepGuildAndMembers(answer.guildData, answer.guildMemberList));

    [Spare]
    public static INubboAPI SetGuildTitle(int guildTitleMstId, Action<SetGuildTitleRes>? callback, Errors? onError) =>
        Change(SetGuildTitleUrl, new SetGuildTitleReq { guildTitleMstId = guildTitleMstId }, callback, onError);

    /// <summary>
    /// Stores the whole guild from the answer, not just the comment; the member rows stay
    /// untouched. An answer without a guild deletes the stored one.
    /// </summary>
    public static INubboAPI SetGvgPushCall(string gvgPushCallComment, Action<SetGvgPushCallRes>? callback, Errors? onError) =>
        Change(SetGvgPushCallUrl, new SetGvgPushCallReq { gvgPushCallComment = gvgPushCallComment }, callback, onError,
            static answer => Keep(answer.guildData));

    /// <summary>Appoints or dismisses.</summary>
    public static INubboAPI SetGuildSubMaster(int guildSubMasterUserId, bool isSetting, Action<SetGuildSubMasterRes>? callback,
        Errors? onError) =>
        Change(SetGuildSubMasterUrl, new SetGuildSubMasterReq { guildSubMasterUserId = guildSubMasterUserId, isSetting = isSetting },
            callback, onError, static answer => RegistrationDataAtLocalDB(answer.guildMemberList));

    /// <summary>
    /// The store step needs the text that was sent, because the answer doesn't repeat it. It
    /// therefore captures the argument and can't be a static lambda like its neighbours.
    /// </summary>
    public static INubboAPI SetGuildTactics(string tacticsDescription, Action<SetGuildTacticsRes>? callback, Errors? onError) =>
        Change(SetGuildTacticsUrl, new SetGuildTacticsReq { tacticsDescription = tacticsDescription }, callback, onError,
            _ => KeepPlan(tacticsDescription));

    /// <summary>
    /// Replaces the settings as a whole: each value goes into the request, so a caller who changes
    /// one has to pass the others as they are.
    /// </summary>
    public static INubboAPI SetGuildUserConfig(int[] rearguardGvgTimeType, int invitationGvgJoinType, int invitationGuildRankType,
        int[] invitationActionType, bool isInvitationSearch, bool isFrontRowChange, Action<SetGuildUserConfigRes>? callback,
        Errors? onError) =>
        Change(SetGuildUserConfigUrl, new SetGuildUserConfigReq
        {
            rearguardGvgTimeType = rearguardGvgTimeType,
            invitationGvgJoinType = invitationGvgJoinType,
            invitationGuildRankType = invitationGuildRankType,
            invitationActionType = invitationActionType,
            isInvitationSearch = isInvitationSearch,
            isFrontRowChange = isFrontRowChange,
        }, callback, onError, KeepPersonal);

    /// <summary>
    /// The chosen member is part of the guild's data, so the guild from the answer is stored and
    /// the member list is left alone.
    /// </summary>
    public static INubboAPI SetFavoriteMember(int favoriteQiraMember, Action<SetFavoriteMemberRes>? callback, Errors? onError) =>
        Change(SetFavoriteMemberUrl, new SetFavoriteMemberReq { favoriteQiraMember = favoriteQiraMember }, callback, onError,
            static answer => Keep(answer.guildData));

    /// <summary>
    /// Only reads, hence Post: there is no success to check, and the history goes to the callback
    /// alone.
    /// </summary>
    [Spare]
    public static INubboAPI GuildHistory(int guildDataId, Action<GuildHistoryRes>? callback, Errors? onError) =>
        Post(GuildHistoryUrl, new GuildHistoryReq { guildDataId = guildDataId }, callback, onError);

    /// <param name="subscriptionType">The three choices, under the names of the request's fields.</param>
    public static INubboAPI SetRecruitSettings(bool isAutoAccept, bool isRecruit, IReadOnlyDictionary<string, int> subscriptionType,
        string subscriptionComment, int[] subscriptionActionType, Action<SetRecruitSettingsRes>? callback, Errors? onError) =>
        Change(SetRecruitSettingsUrl, new SetRecruitSettingsReq
        {
            isAutoAccept = isAutoAccept,
            isRecruit = isRecruit,
            subscriptionPowerType = subscriptionType["subscriptionPowerType"],
            subscriptionGvgJoinType = subscriptionType["subscriptionGvgJoinType"],
            subscriptionStyleType = subscriptionType["subscriptionStyleType"],
            subscriptionActionType = subscriptionActionType,
            subscriptionComment = subscriptionComment,
        }, callback, onError, static answer => Keep(answer.guildData));

    /// <summary>
    /// SetGuildSubMaster stores its answer through this, as the change alters the member list but
    /// brings no guild. A null list is treated as an empty one.
    /// </summary>
    public static void RegistrationDataAtLocalDB(GuildMemberInfo[]? guildMemberList) => KeepMembers(guildMemberList);

    /// <summary>
    /// The new basics have to reach both copies: the player's own guild, which the header goes by,
    /// and the guild looked at last, which the guild's screens read.
    /// </summary>
    static void KeepBasics(SetBasicGuildDataRes answer)
    {
        KeepOwn(answer.guildData, answer.guildOwnData);
        Keep(answer.guildData);
        // Keep deletes on null, so without this check an answer that lacks the membership would
        // wipe the stored one. The guild above has no such check and is deleted when it is
        // missing.
        if (answer.guildOwnData != null) Keep(answer.guildOwnData);
    }

    /// <summary>The answer brings no guild, and the next reader of the plan takes the stored one.</summary>
    static void KeepPlan(string plan)
    {
        // With no guild stored there is nothing to patch. The change still counts as done, and the
        // callback runs.
        if (Kvs.Instance.GetDataSync<GuildDataValue>() is not { } guild) return;
        guild.tacticsDescription = plan;
        Keep(guild);
    }

    /// <summary>
    /// The settings and the player's record are stored in different places, the first in Kvs and
    /// the second as a row in Rdb.
    /// </summary>
    static void KeepPersonal(SetGuildUserConfigRes answer)
    {
        Keep(answer.myGuildUserConfigData);
        // Replace takes a list of rows, so a missing record has to be skipped, or the list would
        // hold a null. Missing settings, in contrast, delete the stored ones through Keep.
        if (answer.userData != null) Rdb.Instance.Replace([answer.userData]);
    }
}
