/*
 * Gathers what the event's screens and texts have in common: the numbered kinds and phases, popup
 * names, Japanese captions, and helpers that write days, times and points. GuildEventWeek computes
 * with the first two enums, so their numbers matter as much as their names. The period and reward
 * texts both take their days from DayText.
 */
using System.Text.RegularExpressions;
using LumoCommon.Util;

namespace Duzoru.Config.GvgBattleEvent;

/// <summary>
/// GuildEventWeek.Kind adds 0, 1 or 2 to WarMoot, so the three after Normal must stay consecutive:
/// 1, 2 and 3.
/// </summary>
public enum GvgBattleEventType { Normal, WarMoot, KestraBattle, GuildBoxGacha }

/// <summary>
/// Starts at 1 because GuildEventWeek.Phase gives 0 while nothing is announced.
/// </summary>
public enum GvgBattleScheduleType { Before = 1, In = 2, After = 3 }

public enum GraduatePeriodType { Before = 1, In = 2, After = 3, Other = 4 }

/// <summary>How a day went against the day before.</summary>
public enum DayBeforeRatio { None, Up, Flat, Down }

public static partial class GvgBattleEventConfig
{
    public const string HistoryPopupName = "GvgBattleEventWarRecordPopup";
    public const string RewardPopupName = "GvgBattleEventRewardPopup";
    public const string HowToPlayPopupName = "GvgBattleEventHowToPlayPopup";
    public const string HowToPlayDetailPopupName = "GvgBattleEventHowToPlayDetailPopup";
    public const string GvgBattleEventGraduatePopupName = "GvgBattleEventGraduatePopup";

    public const string GvgBattleEventGraduatePopupTitle_1 = "ギルド推しメンについてのご案内";
    public const string GvgBattleEventGraduatePopupTitle_2_3_4 = "注意事項";
    public const string TopGuildUnJoinedName = "未所属";
    public const string TopNoGuildBattleTime = "-";
    public const string TopEventAfterGuildBattleTimeTitle = "イベント終了";
    public const string TopEventUpdatedTimeFormat = "1日毎に更新されます(最終更新日 {0})";
    public const string TopEventNoUpdatedTimeText = "23時のギルドバトル終了後に更新されます";

    /// <summary>A time that isn't set counts as today.</summary>
    [Spare]
    public static string GetFormatEventPeriodString(DateTime startTime, DateTime endTime) =>
        $"{DayText(startTime == default ? DeviceClock.Now : startTime)}〜{DayText(endTime == default ? DeviceClock.Now : endTime)}";

    /// <summary>
    /// Only the minute is padded, so five past nine becomes "9:05".
    /// </summary>
    public static string GetEventTimeDistributionText(DateTime rewardTime) =>
        $"{DayText(rewardTime)}{rewardTime.Hour}:{rewardTime.Minute:D2}以降に配布いたします";

    /// <summary>Groups digits as text, so that no number of points is too long for it.</summary>
    public static string StringFormatComma(string point) => BeforeThousands().Replace(point, ",");

    /// <summary>"5月20日(日)", whatever languages the machine knows.</summary>
    public static string DayText(DateTime day) => $"{day.Month}月{day.Day}日({DateUtil.GetJapaneseLanguageDay(day)[0]})";

    /// <summary>
    /// Matches the empty places that have a digit before them and whole groups of three up to the
    /// end. "1234567" has two, after 1 and after 4, and becomes "1,234,567"; "123" has none, nor
    /// has a text that ends in something else, such as "1234pt".
    /// </summary>
    [GeneratedRegex(@"(?<=\d)(?=(\d\d\d)+$)")]
    private static partial Regex BeforeThousands();
}
