/*
 * Checks that three quick frames follow an answer from outside before the usual rate returns.
 */
using Engine;

namespace Tests;

public class PaceTests
{
    [Fact]
    public void Frames_come_sooner_after_an_answer_and_then_at_the_games_rate_again()
    {
        var time = new SteppedTime(DateTimeOffset.UnixEpoch);
        using var world = new TestWorld(time: time).World;
        var pace = new Pace(world);
        pace.Begin();

        using (world.Outside.Await("an answer")) Assert.Equal([33, 33], Frames(2));
        Assert.Equal([8, 8, 8, 33, 33], Frames(5));

        int[] Frames(int count) => [.. Enumerable.Range(0, count).Select(_ => Next())];

        // Gives a frame's length in whole milliseconds. The tolerance ends the loop when the rest
        // is too small for a TimeSpan to move the clock.
        int Next()
        {
            while (pace.Wait is > 1e-6 and var seconds) time.Advance(TimeSpan.FromSeconds(seconds));
            return (int)(pace.Begin() * 1000);
        }
    }
}
