using Zephan;

namespace LumoCommon.Util;

/// <summary>
/// The one clock that the client reads when the server hasn't told the time yet, and the one time zone that dates are
/// judged in. The game is made for players in Japan, so that is where midnight falls.
/// </summary>
public static class DeviceClock
{
#pragma warning disable RS0030 // the game's clock until it is handed another
    static ref TimeProvider source => ref RunningGame.Keeps(static () => TimeProvider.System);
#pragma warning restore RS0030
    static ref long start => ref RunningGame.Keeps(source.GetTimestamp);

    public static TimeProvider Source
    {
        get => source;
        set => (source, start) = (value, value.GetTimestamp());
    }

    public static TimeZoneInfo Zone { get; } = TimeZoneInfo.CreateCustomTimeZone("Japan", TimeSpan.FromHours(9), "Japan", "Japan");

    public static DateTime UtcNow => source.GetUtcNow().UtcDateTime;

    public static DateTime Now => ToLocal(source.GetUtcNow());

    /// <summary>Moves evenly, whatever happens to the date.</summary>
    public static TimeSpan SinceStart => source.GetElapsedTime(start);

    public static DateTime ToLocal(DateTimeOffset instant) =>
        DateTime.SpecifyKind(TimeZoneInfo.ConvertTime(instant, Zone).DateTime, DateTimeKind.Local);

    public static DateTime ToUtc(DateTime date) => date.Kind == DateTimeKind.Utc
        ? date
        : DateTime.SpecifyKind(date - Zone.GetUtcOffset(DateTime.SpecifyKind(date, DateTimeKind.Unspecified)), DateTimeKind.Utc);
}
