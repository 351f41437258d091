namespace LumoCommon.Util;

// The one time zone in which the game reads dates, wherever the machine stands. Set once, at start.
public static class LocalZone
{
    public static TimeZoneInfo Current { get; set; } =
        TimeZoneInfo.CreateCustomTimeZone("Japan", TimeSpan.FromHours(9), "Japan", "Japan");
}
