namespace Server;

/// The world keeps Japan's time: its days begin at Japan's midnight wherever the machine stands.
static class WorldTime
{
    static readonly TimeSpan Offset = TimeSpan.FromHours(9);

    public static DateTimeOffset Now(TimeProvider clock) => clock.GetUtcNow().ToOffset(Offset);

    /// A date without a zone is one of this world.
    public static DateTimeOffset Read(DateTime date) => date.Kind == DateTimeKind.Utc || date < DateTime.UnixEpoch
        ? new DateTimeOffset(DateTime.SpecifyKind(date, DateTimeKind.Utc))
        : new DateTimeOffset(DateTime.SpecifyKind(date, DateTimeKind.Unspecified), Offset);

    public static DateTimeOffset Read(long unixSeconds) => DateTimeOffset.FromUnixTimeSeconds(unixSeconds).ToOffset(Offset);
}
