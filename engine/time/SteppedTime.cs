namespace Engine;

/// <summary>
/// A clock that moves only when told to, so that a minute passes in a moment. Timers that become due are called within
/// <see cref="Advance"/>, in their order, each at its own time. Any thread may read it and set timers.
/// </summary>
public sealed class SteppedTime(DateTimeOffset start) : TimeProvider
{
    DateTimeOffset start = start;
    readonly Lock gate = new();
    readonly List<Timer> timers = [];
    TimeSpan passed;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long GetTimestamp()
    {
        lock (gate) return passed.Ticks;
    }

    public override DateTimeOffset GetUtcNow()
    {
        lock (gate) return start + passed;
    }

    public void Advance(TimeSpan by)
    {
        var end = new TimeSpan(GetTimestamp()) + by;
        while (TakeDue(end) is { } timer) timer.Call();
        lock (gate) passed = end;
    }

    /// <summary>Changes the date alone, as when somebody puts a wrong clock right. Timers go by the time that passes.</summary>
    public void SetBack(TimeSpan by)
    {
        lock (gate) start -= by;
    }

    Timer? TakeDue(TimeSpan end)
    {
        lock (gate)
        {
            if (timers.Where(timer => timer.Due <= end).MinBy(static timer => timer.Due) is not { } next) return null;
            if (next.Due > passed) passed = next.Due;
            next.Repeat();
            return next;
        }
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, callback, state);
        timer.Change(dueTime, period);
        return timer;
    }

    sealed class Timer(SteppedTime time, TimerCallback callback, object? state) : ITimer
    {
        TimeSpan period;

        public TimeSpan Due { get; private set; }

        public void Call() => callback(state);

        public void Repeat()
        {
            if (period > TimeSpan.Zero) Due += period;
            else time.timers.Remove(this);
        }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (time.gate)
            {
                time.timers.Remove(this);
                this.period = period;
                if (dueTime < TimeSpan.Zero) return true;
                Due = time.passed + dueTime;
                time.timers.Add(this);
                return true;
            }
        }

        public void Dispose()
        {
            lock (time.gate) time.timers.Remove(this);
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
