using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Data.Guild;
using LumoCommon.Core.Extension;
using Zephan;

namespace Duzoru.Model.Guild;

/// <summary>A guild and, where it is known, what it is to the player.</summary>
public sealed class GuildDataModel(GuildDataValue guildDataRecord, GuildOwnDataValue? guildUserOwnDataRecord)
{
    public GuildDataValue GuildDataRecord => guildDataRecord;
    public GuildOwnDataValue? GuildUserOwnDataRecord => guildUserOwnDataRecord;

    public DateTime GuildCreatedTime => guildDataRecord.createdTime;
    public int FavoriteQiraMember => guildDataRecord.favoriteQiraMember;

    /// <summary>A change of the battles' times holds from the next matching on.</summary>
    public int GvgTimeTypeToday => guildDataRecord.beforeGvgTimeType != 0 && GuildConfig.IsMatchingAfter(GuildCreatedTime)
        ? guildDataRecord.beforeGvgTimeType
        : guildDataRecord.gvgTimeType;

    public int GvgTimeTypeTommorow => guildDataRecord.gvgTimeType;

    /// <summary>Whether today's joining was the player's first of any guild.</summary>
    public bool IsFirstJoin => guildUserOwnDataRecord?.isTodayFirstJoined == true;

    /// <summary>Created today, too late for today's battles.</summary>
    public bool IsTodayCreatedGuild => IsAfterTodaysMatching(guildDataRecord.createdTime);

    public bool IsTodayJoinGuild => guildUserOwnDataRecord is { } own && IsAfterTodaysMatching(own.joinTime);

    /// <summary>Between the matching and the last battle of the day there is nothing new to learn of the guild.</summary>
    public bool IsReductionTimeGetGiuldData() => GuildConfig.IsMatchingAfter(GuildCreatedTime) && !GuildConfig.IsAllBattleEnd(GvgTimeTypeToday);

    static bool IsAfterTodaysMatching(DateTime time) =>
        GuildConfig.IsTodayCreatedGuild(time) && LoadedConfig.MainMatchingTimeTable.endTime.OfToday() < time;
}

public sealed class GuildDataModelFactory : ZephanSingleton<GuildDataModelFactory>
{
    /// <returns>Nothing for a player without a guild.</returns>
    public GuildDataModel? Create(GuildDataValue? guildDataRecord, GuildOwnDataValue? guildUserOwnDataRecord) =>
        guildDataRecord == null ? null : new(guildDataRecord, guildUserOwnDataRecord);
}
