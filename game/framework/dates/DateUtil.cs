/*
 * Answers questions about dates, such as whether one has passed or how much time is left, by
 * comparing them with ServerTime.Now, read anew on each call. Two boundary dates mark values that
 * aren't set and ends that are open. Comparisons take dates as they are, whatever their kind; only
 * DateTimeToUnixTime converts first, through DeviceClock.
 */
using Zephan.Http.Util;

namespace LumoCommon.Util;

/// <summary>Dates are judged by the server's clock, never by the device's.</summary>
public static class DateUtil
{
    /// <summary>
    /// Nine hours after universalTimeEpochStart: what a clock in Japan shows at the Unix epoch.
    /// </summary>
    public static readonly DateTime japanTimeEpochStart = new(1970, 1, 1, 9, 0, 0, DateTimeKind.Utc);
    public static readonly DateTime universalTimeEpochStart = DateTime.UnixEpoch;

    /// <summary>Dates from here on stand for an open end.</summary>
    public static readonly DateTime epochEnd = new(2099, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>Dates up to here stand for one that isn't set.</summary>
    public static readonly DateTime epochReferencePoint = new(2000, 1, 1, 9, 0, 0, DateTimeKind.Utc);

    public static readonly string FullDateFormat = "yyyy/MM/dd";
    public static readonly string DateFormat = "MM/dd";
    public static readonly string TimeFormat = "HH:mm";
    public const int SecondsPerMinute = 60;
    public const int MinutesPerHour = 60;
    public const int HoursPerDay = 24;

    [Spare] public static TimeSpan GetElapsedTimeSince(DateTime dateTime) => ServerTime.Now - dateTime;
    [Spare] public static double ConvertElapsedTimeInDays(TimeSpan elapsed) => elapsed.TotalDays;
    [Spare] public static double ConvertElapsedTimeInHours(TimeSpan elapsed) => elapsed.TotalHours;

    /// <summary>
    /// One tick before the next midnight, so its date is still today's.
    /// </summary>
    public static DateTime GetTodayLatestTime() => ServerTime.Now.Date.AddDays(1).AddTicks(-1);

    public static bool IsEpochStart(DateTime dt) => dt <= epochReferencePoint;
    public static bool IsInfinite(DateTime dt) => dt >= epochEnd;

    /// <summary>Counts midnights from the start of today, not spans of 24 hours from now.</summary>
    [Spare] public static int GetRemainingDaysLeft(DateTime endDateTime) => Whole((endDateTime - ServerTime.Now.Date).TotalDays);
    /// <summary>
    /// Whole rounds down: 90 minutes ahead give 1, and 30 minutes ago give -1, not 0.
    /// </summary>
    [Spare] public static int GetRemainingHoursLeft(DateTime endDateTime) => Whole((endDateTime - ServerTime.Now).TotalHours);
    [Spare] public static int GetRemainingMinutesLeft(DateTime endDateTime) => Whole((endDateTime - ServerTime.Now).TotalMinutes);
    [Spare] public static int GetRemainingSecondsLeft(DateTime endDateTime) => Whole((endDateTime - ServerTime.Now).TotalSeconds);

    public static bool IsPastDate(DateTime dt) => dt < ServerTime.Now;
    [Spare] public static bool IsFutureDate(DateTime dt) => dt > ServerTime.Now;
    public static bool IsToday(DateTime dt) => dt.Date == ServerTime.Now.Date;
    [Spare] public static bool IsThisMonth(DateTime dt) => (dt.Year, dt.Month) == (ServerTime.Now.Year, ServerTime.Now.Month);
    /// <summary>
    /// Both ends are exclusive, so at the exact start or end the answer is false.
    /// </summary>
    public static bool AreBothDatesValid(DateTime startTime, DateTime endtime) => startTime < ServerTime.Now && endtime > ServerTime.Now;

    public static string GetJapaneseLanguageDay(DateTime dt)
    {
        // In the order of DayOfWeek, which counts from Sunday as 0, so Wednesday, 3, finds 水曜日.
        string[] names = ["日曜日", "月曜日", "火曜日", "水曜日", "木曜日", "金曜日", "土曜日"];
        if (names.ElementAtOrDefault((int)dt.DayOfWeek) is { } name) return name;
        Engine.Log.Warning("不明の日");
        return "";
    }

    /// <summary>
    /// ToUtc takes a date of any kind but Utc for Japanese time, so an unspecified 1970/01/01 09:00
    /// gives 0. The cast drops fractions of a second.
    /// </summary>
    public static long DateTimeToUnixTime(DateTime dt) => (long)(DeviceClock.ToUtc(dt) - universalTimeEpochStart).TotalSeconds;

    // far dates, such as an open end, would not fit
    static int Whole(double count) => (int)Math.Clamp(Math.Floor(count), int.MinValue, int.MaxValue);
}
