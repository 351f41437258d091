namespace LumoCommon.Util;

// The one time zone in which the game reads dates, wherever the machine stands. Set once, at start.
public static class LocalZone
{
    static TimeZoneInfo current = TimeZoneInfo.CreateCustomTimeZone("Japan", TimeSpan.FromHours(9), "Japan", "Japan");

    public static TimeZoneInfo Current
    {
        get => current;
        set
        {
            current = value;
            Epoch = EpochIn(value);
        }
    }

    // What the clocks here showed when Unix time began.
    public static DateTime Epoch { get; private set; } = EpochIn(current);

    static DateTime EpochIn(TimeZoneInfo zone) => new(DateTime.UnixEpoch.Ticks + zone.GetUtcOffset(DateTime.UnixEpoch).Ticks);
}
