namespace Server;

/// The machine's clock, as long as it doesn't go back. Where it does, in the middle of a session or between two, the town's time runs on
/// evenly from where it was until the machine has caught up. Otherwise a battle would stand still until that moment comes again.
sealed class TownClock(TimeProvider machine) : TimeProvider
{
    readonly Lock gate = new();

    /// How far the date is ahead of the machine's even time.
    long lead = long.MinValue;

    public TimeProvider Machine => machine;

    long Even => machine.GetElapsedTime(0).Ticks;

    public override long TimestampFrequency => machine.TimestampFrequency;
    public override TimeZoneInfo LocalTimeZone => machine.LocalTimeZone;
    public override long GetTimestamp() => machine.GetTimestamp();

    public override DateTimeOffset GetUtcNow()
    {
        lock (gate) return new(Even + (lead = Math.Max(lead, machine.GetUtcNow().UtcTicks - Even)), TimeSpan.Zero);
    }

    /// Or from the machine's date, if that is later.
    public void GoOnFrom(DateTimeOffset moment)
    {
        lock (gate) lead = moment.UtcTicks - Even;
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        machine.CreateTimer(callback, state, dueTime, period);
}
