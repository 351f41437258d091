using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Data.Guild;
using LumoCommon.Core.Extension;
using LumoCommon.Util;
using Zephan;
using Zephan.Http.Util;

namespace Duzoru.Model.Guild;

/// <summary>A guild and, where it is known, what it is to the player.</summary>
/// <param name="told">When the server said so; now, if that isn't given.</param>
public sealed class GuildDataModel(GuildDataValue guildDataRecord, GuildOwnDataValue? guildUserOwnDataRecord, DateTime? told = null)
{
    readonly DateTime told = told ?? ServerTime.Now;

    public GuildDataValue GuildDataRecord => guildDataRecord;
    [Spare] public GuildOwnDataValue? GuildUserOwnDataRecord => guildUserOwnDataRecord;

    public int GuildDataId => guildDataRecord.guildDataId;
    public string GuildName => guildDataRecord.guildName ?? "";
    public string GuildDescription => guildDataRecord.guildDescription ?? "";
    public int GuildMasterUserId => guildDataRecord.guildMasterUserId;
    public string MasterName => guildDataRecord.masterName ?? "";
    [Spare] public int MasterLeaderCardMstId => guildDataRecord.masterLeaderCardMstId;
    public int JoinMember => guildDataRecord.joinMember;
    public int GuildLevel => guildDataRecord.guildLevel;
    public int GuildRank => guildDataRecord.guildRank;
    public int Rank => guildDataRecord.guildRank;
    public int Ranking => guildDataRecord.ranking;
    public int GvgWin => guildDataRecord.gvgWin;
    public int GvgLose => guildDataRecord.gvgLose;
    public int GvgDraw => guildDataRecord.gvgDraw;
    public int GvgTimeType => guildDataRecord.gvgTimeType;
    public bool IsGvgPushCall => guildDataRecord.isGvgPushCall;
    public string GvgPushCallComment => guildDataRecord.gvgPushCallComment ?? "";
    public bool IsAutoAccept => guildDataRecord.isAutoAccept;
    public bool IsRecruit => guildDataRecord.isRecruit;
    public string SubscriptionComment => guildDataRecord.subscriptionComment ?? "";
    public int SubscriptionActionType => guildDataRecord.subscriptionActionType;
    public int SubscriptionGvgJoinType => guildDataRecord.subscriptionGvgJoinType;
    public int SubscriptionPowerType => guildDataRecord.subscriptionPowerType;
    public int SubscriptionStyleType => guildDataRecord.subscriptionStyleType;
    public string TacticsDescription => guildDataRecord.tacticsDescription ?? "";
    public DateTime GuildCreatedTime => guildDataRecord.createdTime;
    public int FavoriteQiraMember => guildDataRecord.favoriteQiraMember;

    /// <summary>A change of the battles' times holds from the next day's matching on, also where the guild was asked for before.</summary>
    public int GvgTimeTypeToday =>
        guildDataRecord.beforeGvgTimeType != 0 && DateUtil.IsToday(told) && GuildConfig.IsMatchingAfter(GuildCreatedTime)
            ? guildDataRecord.beforeGvgTimeType
            : guildDataRecord.gvgTimeType;

    public int GvgTimeTypeTommorow => guildDataRecord.gvgTimeType;

    public bool IsOwnGuild => guildUserOwnDataRecord?.isOwnGuild == true;
    public bool IsAffiliation => IsOwnGuild && GuildDataId > 0;
    public bool HasJoinedToday => guildUserOwnDataRecord is { isOwnGuild: true } own && DateUtil.IsToday(own.joinTime);

    /// <summary>Whether today's joining was the player's first of any guild, or would be.</summary>
    public bool IsFirstJoin => guildUserOwnDataRecord?.isTodayFirstJoined == true;

    /// <summary>Created today, too late for today's battles.</summary>
    public bool IsTodayCreatedGuild => IsAfterTodaysMatching(guildDataRecord.createdTime);

    public bool IsTodayJoinGuild => guildUserOwnDataRecord is { } own && IsAfterTodaysMatching(own.joinTime);

    /// <summary>A player who joined today sits the battles out, unless it is her first guild and that was there for the matching.</summary>
    public bool MayFightToday => !IsTodayCreatedGuild && (!IsTodayJoinGuild || IsFirstJoin);

    /// <summary>Between the matching and the last battle of the day there is nothing new to learn of the guild.</summary>
    public bool IsReductionTimeGetGiuldData() =>
        GuildConfig.IsMatchingAfter(GuildCreatedTime) && !GuildConfig.IsAllBattleEnd(GvgTimeTypeToday);

    public bool IsGuildTimeUpdated() => GuildConfig.IsGuildTimeUpdated();

    /// <summary>Up to the end of today's matching, not its start.</summary>
    public bool IsBeforeMatching() => ServerTime.Now < LoadedConfig.MainMatchingTimeTable.endTime.OfToday();

    static bool IsAfterTodaysMatching(DateTime time) =>
        GuildConfig.IsTodayCreatedGuild(time) && LoadedConfig.MainMatchingTimeTable.endTime.OfToday() < time;
}

public sealed class GuildDataModelFactory : ZephanSingleton<GuildDataModelFactory>
{
    /// <returns>Nothing for a player without a guild.</returns>
    public GuildDataModel? Create(GuildDataValue? guildDataRecord, GuildOwnDataValue? guildUserOwnDataRecord, DateTime? told = null) =>
        guildDataRecord == null ? null : new(guildDataRecord, guildUserOwnDataRecord, told);
}
