namespace Server;

/// The machine's clock, as long as it doesn't go back. When it is set back in the middle of a session, the town's time runs on evenly
/// from where it was: a battle would stand still until that moment comes again. The next login follows the machine.
sealed class TownClock(TimeProvider machine) : TimeProvider
{
    /// The runtime that the game stands on is younger. A machine with an earlier date has lost it, as with an empty battery.
    static readonly DateTimeOffset Earliest = new(2025, 11, 1, 0, 0, 0, TimeSpan.Zero);

    readonly Lock gate = new();

    /// The lead with which the town goes on from where it was left, while the machine has no date.
    long own = long.MinValue;

    /// How far the date is ahead of the machine's even time.
    long lead = long.MinValue;

    public TimeProvider Machine => machine;

    long Lead => machine.GetUtcNow() is var date && date < Earliest ? Math.Max(date.UtcTicks - Even, own) : date.UtcTicks - Even;
    long Even => machine.GetElapsedTime(0).Ticks;

    public override long TimestampFrequency => machine.TimestampFrequency;
    public override TimeZoneInfo LocalTimeZone => machine.LocalTimeZone;
    public override long GetTimestamp() => machine.GetTimestamp();

    public override DateTimeOffset GetUtcNow()
    {
        lock (gate) return new(Even + (lead = Math.Max(lead, Lead)), TimeSpan.Zero);
    }

    public void GoOnFrom(DateTimeOffset lastVisit)
    {
        lock (gate) own = lastVisit.UtcTicks - Even;
    }

    public void Follow()
    {
        lock (gate) lead = Lead;
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        machine.CreateTimer(callback, state, dueTime, period);
}
