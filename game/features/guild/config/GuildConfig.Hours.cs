using System.Globalization;
using Duzoru.Data.Gvg;
using Duzoru.Model.Guild;
using LumoCommon.Core.Extension;
using Zephan.Http.Util;

namespace Duzoru.Config.Guild;

/// <summary>
/// When guilds meet. Battles begin at fixed times of the server's day; a guild chooses some of them by a mask with one bit
/// for each entry of the timetable.
/// </summary>
public static partial class GuildConfig
{
    static DateTime Now => ServerTime.Now;
    static DateTime MatchingStart => LoadedConfig.MainMatchingTimeTable.startTime.OfToday();
    static DateTime MatchingEnd => LoadedConfig.MainMatchingTimeTable.endTime.OfToday();

    /// <summary>A time of day as every screen of the guilds writes it.</summary>
    public static string TimeText(DateTime time) => time.ToString("H:mm", CultureInfo.InvariantCulture);

    /// <summary>Start and end of the first slot, then those of the second.</summary>
    public static List<string> GetGuildSettingGvgTimeList(int gvgTimeType) =>
        [.. GvgTimeSetting(gvgTimeType).SelectMany(static slot => new[] { slot.battleStartTime, slot.battleEndTime }).Select(TimeText)];

    public static List<GvgTimetable> GvgTimeSetting(int gvgTimeType) =>
        [.. LoadedConfig.Timetable.Take(32).Where((_, slot) => (gvgTimeType & 1 << slot) != 0)];

    /// <summary>A battle begins within the time that players are let in before it.</summary>
    public static bool IsPreBattleStart(int gvgTimeTypeToday) => GvgTimeSetting(gvgTimeTypeToday).Exists(static slot =>
        slot.battleStartTime.OfToday() is var start && Now.IsRange(start.AddSeconds(-LoadedConfig.BattleWaitTime), start));

    public static bool IsBattleStart(int gvgTimeTypeToday) => GetTimetableNowStarted(gvgTimeTypeToday) != null;

    /// <summary>From a slot's matching to the end of its battle, the deck for it is locked.</summary>
    public static bool IsBattleStartToDeck(int gvgTimeTypeToday) => GetTimetableNowStartedToMatchingStartTime(gvgTimeTypeToday) != null;

    public static GvgTimetable? GetTimetableNowStartedToMatchingStartTime(int gvgTimeTypeToday) =>
        GvgTimeSetting(gvgTimeTypeToday).Find(static slot => Now.IsRange(slot.matchingStartTime.OfToday(), slot.battleEndTime.OfToday()));

    /// <summary>How long before its battle the lock that holds now began; 0 when none holds.</summary>
    public static int GetGvgBattlePreStartDiffMinutes(GuildDataModel guildModel) =>
        GetTimetableNowStartedToMatchingStartTime(guildModel.GvgTimeTypeToday) is { } slot
            ? (int)(slot.battleStartTime.TimeOfDay - slot.matchingStartTime.TimeOfDay).TotalMinutes
            : 0;

    public static bool IsAllBattleEnd(int gvgTimeTypeToday) =>
        GvgTimeSetting(gvgTimeTypeToday).TrueForAll(static slot => slot.battleEndTime.OfToday() < Now);

    public static GvgTimetable? GetTimetableNowStarted(int gvgTimeTypeToday) =>
        GvgTimeSetting(gvgTimeTypeToday).Find(static slot => Now.IsRange(slot.battleStartTime.OfToday(), slot.battleEndTime.OfToday()));

    /// <summary>The next battle, dated; nothing for a guild that has chosen none.</summary>
    public static GvgTimetable? GetTimetableNextStart(int gvgTimeTypeToday, int gvgTimeTypeTommorow)
    {
        if (First(gvgTimeTypeToday, static slot => slot.battleStartTime.OfToday() > Now) is { } today)
            return On(today, DateExtension.OfToday);
        return First(gvgTimeTypeTommorow, static _ => true) is { } tomorrow ? On(tomorrow, DateExtension.OfTomorrow) : null;
    }

    public static bool IsTodayCreatedGuild(DateTime guildCreatedTime) => guildCreatedTime.Date == Now.Date;

    /// <summary>A guild that was created after today's matching had begun takes part from tomorrow on.</summary>
    public static bool IsTooNewForToday(DateTime guildCreatedTime) =>
        IsTodayCreatedGuild(guildCreatedTime) && guildCreatedTime >= MatchingStart;

    /// <summary>Today's matching is over for the guild.</summary>
    public static bool IsMatchingAfter(DateTime guildCreatedTime) => !IsTooNewForToday(guildCreatedTime) && Now > MatchingEnd;

    public static bool IsMatchingStart() => Now.IsRange(MatchingStart, MatchingEnd);

    /// <summary>The day has begun and isn't matched yet.</summary>
    public static bool IsGuildTimeUpdated() => Now.Date < Now && Now < MatchingEnd;

    [Spare] public static bool IsGuildUserJoinTimeUpdated(DateTime joinTime) => joinTime.Date == Now.Date;
    [Spare] public static bool IsGuildUserDataCreateTimeUpdated(DateTime createdTime) => Now >= createdTime.OfToday();

    static GvgTimetable? First(int gvgTimeType, Func<GvgTimetable, bool> fits) =>
        GvgTimeSetting(gvgTimeType).OrderBy(static slot => slot.battleStartTime.TimeOfDay).FirstOrDefault(fits);

    static GvgTimetable On(GvgTimetable slot, Func<DateTime, DateTime> day) => new()
    {
        battleTerm = slot.battleTerm,
        matchingStartTime = day(slot.matchingStartTime),
        battleStartTime = day(slot.battleStartTime),
        battleEndTime = day(slot.battleEndTime),
    };
}
