using Zephan.Http.Util;

namespace Duzoru.View.QuestMenu;

/// <summary>The ways in which the quest menu writes numbers and times.</summary>
public static class QuestMenuMiscUtil
{
    public enum TimeFormat { Type1 }

    public const int MinuteToSecond = 60, HourToSecond = 3600, DayToSecond = 86400;

    /// <summary>"1日 5分 3秒": every unit that is left. Empty once the time has come.</summary>
    public static string CalcTimeRemain(DateTime targetTime, TimeFormat type)
    {
        if (type != TimeFormat.Type1) return "ERROR";
        var left = targetTime - ServerTime.Now;
        (int Count, string Unit)[] parts = [(left.Days, "日"), (left.Hours, "時間"), (left.Minutes, "分"), (left.Seconds, "秒")];
        return string.Join(' ', parts.Where(static part => part.Count > 0).Select(static part => $"{part.Count}{part.Unit}"));
    }

    /// <summary>In the largest unit, rounded up: how long areas stay open.</summary>
    public static string SecondToString(int second) => second switch
    {
        < MinuteToSecond => $"{second}秒",
        < HourToSecond => $"{(second - 1) / MinuteToSecond + 1}分",
        < DayToSecond => $"{(second - 1) / HourToSecond + 1}時間",
        _ => $"{(second - 1) / DayToSecond + 1}日",
    };

    /// <summary>Whole minutes however many they are, and seconds in the last: how long boosts run.</summary>
    public static string BoostTime(TimeSpan left) => left.TotalMinutes < 1 ? $"{left.Seconds}秒" : $"{(int)left.TotalMinutes}分";
}
