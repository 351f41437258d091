using System.Globalization;
using Duzoru.Config;
using Duzoru.Config.Guild;

namespace Duzoru.View.Guild;

/// <summary>How all of the guilds' screens put a fact into words.</summary>
static class GuildWords
{
    public static string Ranking(int place) => place < 1 ? "未集計" : Number(place) + "位";
    public static string Power(int least) => least < 1 ? "指定なし" : Number(least) + "以上";
    public static string Joining(bool isAtOnce) => isAtOnce ? "加入" : "加入申請";
    public static string Number(int number) => number.Grouped();

    /// <summary>Rounded, since a sum of floats ends in digits that nobody has earned.</summary>
    public static string Percent(float fraction) => Math.Round(fraction * 100.0, 2).ToString("G7", CultureInfo.InvariantCulture);

    /// <returns>Nothing unless all four are given.</returns>
    public static string? Hours(string? start1, string? end1, string? start2, string? end2) =>
        start1 == null || end1 == null || start2 == null || end2 == null ? null : $"{start1}〜{end1} / {start2}〜{end2}";

    /// <summary>Every slot of the timetable by its start and, after the dash if there is one, its end.</summary>
    public static IEnumerable<string> Slots(string? dash = null) => LoadedConfig.Timetable.Select(slot =>
        GuildConfig.TimeText(slot.battleStartTime) + (dash == null ? "" : dash + GuildConfig.TimeText(slot.battleEndTime)));
}
