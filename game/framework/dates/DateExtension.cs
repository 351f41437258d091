using Zephan.Http.Util;

namespace LumoCommon.Core.Extension;

public static class DateExtension
{
    /// <summary>The same time of day on the server's date of today.</summary>
    public static DateTime OfToday(this DateTime time) => ServerTime.Now.Date + time.TimeOfDay;

    public static DateTime OfTomorrow(this DateTime time) => time.OfToday().AddDays(1);
}
