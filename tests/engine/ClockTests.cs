/*
 * Checks that one jump of a stepped clock wakes its timers in order, each at the moment it falls
 * due.
 */
using Engine;

namespace Tests;

public class ClockTests
{
    [Fact]
    public async Task Timers_of_a_stepped_clock_come_in_order_at_their_own_time()
    {
        var start = new DateTimeOffset(2020, 1, 1, 0, 0, 0, TimeSpan.Zero);
        var time = new SteppedTime(start);
        var heard = new List<string>();
        // Reads the clock inside the callback, so the text shows where time stood then: one jump
        // of 3.4 seconds must yield 1, 2 and 3, not 3.4.
        void Hear(object? name) => heard.Add($"{name}{(time.GetUtcNow() - start).TotalSeconds}");
        using var every = time.CreateTimer(Hear, "every", TimeSpan.FromSeconds(1), TimeSpan.FromSeconds(2));
        using var once = time.CreateTimer(Hear, "once", TimeSpan.FromSeconds(2), Timeout.InfiniteTimeSpan);
        var delay = Task.Delay(TimeSpan.FromSeconds(3.5), time, TestContext.Current.CancellationToken);

        time.Advance(TimeSpan.FromSeconds(3.4));
        Assert.Equal(["every1", "once2", "every3"], heard);
        Assert.False(delay.IsCompleted);
        time.Advance(TimeSpan.FromSeconds(0.1));
        await delay;
    }
}
