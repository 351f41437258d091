/*
 * Adds two offsets to the pace clock: skipped moves both timestamp and date, shift the date alone.
 * Timers keep their due time on the timestamp scale and each drives a timer of the pace clock.
 * Skip therefore has to wind them again, under the lock on the set of timers that Change and
 * Dispose also take.
 */
namespace Engine;

/// <summary>A clock that runs as another one does, but from a date of its own, and can be put forward. Any thread may use it.</summary>
public sealed class ShiftedTime(TimeProvider pace, DateTimeOffset? start = null) : TimeProvider
{
    /// <summary>
    /// Without a start the difference is null, so the date begins as the pace clock's own.
    /// </summary>
    long shift = (start - pace.GetUtcNow() ?? TimeSpan.Zero).Ticks;
    readonly HashSet<Timer> timers = [];
    long skipped;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    /// <summary>
    /// Elapsed time since 0 turns the pace clock's units into ticks, as TimestampFrequency
    /// promises.
    /// </summary>
    public override long GetTimestamp() => pace.GetElapsedTime(0).Ticks + Interlocked.Read(ref skipped);

    public override DateTimeOffset GetUtcNow() =>
        pace.GetUtcNow() + new TimeSpan(Interlocked.Read(ref shift) + Interlocked.Read(ref skipped));

    /// <summary>Timers that become due by this are called soon after.</summary>
    public void Skip(TimeSpan by)
    {
        lock (timers)
        {
            Interlocked.Add(ref skipped, by.Ticks);
            foreach (var timer in timers) timer.Wind();
        }
    }

    /// <summary>Changes the date alone, as when somebody puts a wrong clock right.</summary>
    public void SetBack(TimeSpan by) => Interlocked.Add(ref shift, -by.Ticks);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, pace, () => callback(state));
        timer.Change(dueTime, period);
        return timer;
    }

    sealed class Timer : ITimer
    {
        readonly ShiftedTime time;
        readonly ITimer inner;
        TimeSpan due, period;

        public Timer(ShiftedTime time, TimeProvider pace, Action call)
        {
            this.time = time;
            inner = pace.CreateTimer(_ =>
            {
                // Set anew before the call, so that a callback which changes or disposes of its
                // timer has the last word. The next period counts from now: skipping 35 s over a
                // 10 s period brings one call, not three.
                Change(period > TimeSpan.Zero ? period : Timeout.InfiniteTimeSpan, period);
                call();
            }, null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        }

        TimeSpan Now => new(time.GetTimestamp());

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (time.timers)
            {
                (due, this.period) = (Now + dueTime, period);
                time.timers.Remove(this);
                if (dueTime < TimeSpan.Zero) return inner.Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
                // Only a timer that could be wound is kept for Skip.
                return Wind() && time.timers.Add(this);
            }
        }

        /// <summary>
        /// Due in 10 s, after a skip of 4 s it has 6 s left; after one of 15 s, 0 instead of a
        /// negative time.
        /// </summary>
        public bool Wind() => inner.Change(new TimeSpan(Math.Max((due - Now).Ticks, 0)), Timeout.InfiniteTimeSpan);

        public void Dispose()
        {
            lock (time.timers)
            {
                time.timers.Remove(this);
                inner.Dispose();
            }
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
