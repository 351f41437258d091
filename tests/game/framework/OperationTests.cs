/*
 * Checks the operation scheduler: its limit on parallel work, the hand-over to waiting operations,
 * and what errors, pauses and cancels leave behind. The operations are scripted Work objects that
 * log their steps. Enqueue already runs a first update, and game.Frames drives the later ones, so
 * the scheduler settings must be made before the work is queued.
 */
using Zephan;

namespace Tests;

public class OperationTests
{
    /// <summary>
    /// The step gets the number of the current update, counted from 1, and ends the work
    /// successfully by returning true. An exception it throws is left to the base class.
    /// </summary>
    sealed class Work(Func<int, bool> step, List<string> log, string name) : BasicOperation
    {
        int count;
        public override void Prepare() => log.Add($"{name} prepared");
        protected override void update()
        {
            log.Add($"{name} {++count}");
            if (step(count)) resultStatus = OperationResultStatus.Succeeded;
        }
    }

    [Fact]
    public void So_many_run_at_once_and_the_next_follows_in_the_same_pass()
    {
        using var game = new GameWorld();
        var log = new List<string>();
        DefaultOperationScheduler.MaxConcurrent = 2;
        var finish = false;
        Work[] works = [.. "abc".Select(name => new Work(_ => finish, log, name.ToString()))];
        foreach (var work in works) DefaultOperationScheduler.Enqueue(work);
        // Queuing an operation that is already active is ignored, which is why "a prepared" is
        // logged once.
        DefaultOperationScheduler.Enqueue(works[0]);

        Assert.Equal([OperationState.Active, OperationState.Active, OperationState.Waiting], works.Select(work => work.State));
        Assert.DoesNotContain("c 1", log);
        finish = true;
        // One frame is enough for all three: when a and b finish, c gets a free slot, is updated
        // and finishes in the same pass.
        game.Frames(1);
        Assert.All(works, work => Assert.True(work is { IsSucceeded: true, State: OperationState.Done }));
        Assert.Equal(1, log.Count(line => line == "a prepared"));
    }

    [Fact]
    public void Failures_become_errors_and_a_pause_or_a_cancel_leaves_nobody_waiting()
    {
        using var game = new GameWorld();
        var broken = new Work(_ => throw new IOException("lost"), [], "broken");
        DefaultOperationScheduler.Enqueue(broken);
        // No frame has run yet. The exception was caught inside Enqueue and kept on the operation.
        Assert.True(broken is { HasError: true, Error: IOException, State: OperationState.Done });

        var slow = new Work(count => count == 3, [], "slow");
        DefaultOperationScheduler.Enqueue(slow);
        // Five frames would be plenty for the three updates it needs, so the unfinished state
        // proves that a pause stops them.
        DefaultOperationScheduler.Paused = true;
        game.Frames(5);
        Assert.False(slow.IsDone);
        DefaultOperationScheduler.Paused = false;
        game.Frames(5);
        Assert.True(slow.IsSucceeded);

        // With a single slot, the second operation is still waiting when the cancel comes, so both
        // the running and the waiting case are covered.
        DefaultOperationScheduler.MaxConcurrent = 1;
        Work[] endless = [new(_ => false, [], "one"), new(_ => false, [], "two")];
        foreach (var work in endless) DefaultOperationScheduler.Enqueue(work);
        DefaultOperationScheduler.CancelAll();
        game.Frames(2);
        Assert.All(endless, work => Assert.True(work is { IsCancelled: true, State: OperationState.Done }));
    }
}
