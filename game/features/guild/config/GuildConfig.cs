using Duzoru.Data.Gvg;
using LumoCommon.Core.Extension;
using Zephan.Http.Util;

namespace Duzoru.Config.Guild;

/// <summary>
/// When guilds meet. Battles begin at fixed times of the server's day; a guild chooses some of them by a mask with one bit
/// for each entry of the timetable.
/// </summary>
public static class GuildConfig
{
    static DateTime Now => ServerTime.Now;

    public static List<GvgTimetable> GvgTimeSetting(int gvgTimeType) =>
        [.. LoadedConfig.Timetable.Take(32).Where((_, slot) => (gvgTimeType & 1 << slot) != 0)];

    /// <summary>A battle begins within the time that players are let in before it.</summary>
    public static bool IsPreBattleStart(int gvgTimeTypeToday) => GvgTimeSetting(gvgTimeTypeToday).Exists(static slot =>
        slot.battleStartTime.OfToday() is var start && Now.IsRange(start.AddSeconds(-LoadedConfig.BattleWaitTime), start));

    public static bool IsBattleStart(int gvgTimeTypeToday) => GetTimetableNowStarted(gvgTimeTypeToday) != null;

    public static bool IsAllBattleEnd(int gvgTimeTypeToday) => GvgTimeSetting(gvgTimeTypeToday).TrueForAll(static slot => slot.battleEndTime.OfToday() < Now);

    public static GvgTimetable? GetTimetableNowStarted(int gvgTimeTypeToday) =>
        GvgTimeSetting(gvgTimeTypeToday).Find(static slot => Now.IsRange(slot.battleStartTime.OfToday(), slot.battleEndTime.OfToday()));

    /// <summary>The next battle, dated; nothing for a guild that has chosen none.</summary>
    public static GvgTimetable? GetTimetableNextStart(int gvgTimeTypeToday, int gvgTimeTypeTommorow)
    {
        if (First(gvgTimeTypeToday, static slot => slot.battleStartTime.OfToday() > Now) is { } today) return On(today, DateExtension.OfToday);
        return First(gvgTimeTypeTommorow, static _ => true) is { } tomorrow ? On(tomorrow, DateExtension.OfTomorrow) : null;
    }

    public static bool IsTodayCreatedGuild(DateTime guildCreatedTime) => guildCreatedTime.Date == Now.Date;

    /// <summary>Today's matching is over for the guild. One that was created after it had begun takes part from tomorrow on.</summary>
    public static bool IsMatchingAfter(DateTime guildCreatedTime) =>
        (!IsTodayCreatedGuild(guildCreatedTime) || guildCreatedTime < LoadedConfig.MainMatchingTimeTable.startTime.OfToday())
        && Now > LoadedConfig.MainMatchingTimeTable.endTime.OfToday();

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
