/*
 * Checks how coroutine tasks and component singletons behave: the order of work handed over from
 * other threads, when finish actions run, and what a destroyed owner means for its tasks. Each
 * test sets up its own GameWorld and moves time on with game.Frames. Results are gathered in lists
 * so that order as well as presence is compared.
 */
using System.Collections;
using Engine;
using Zephan;

namespace Tests;

public class TaskTests
{
    [Fact]
    public void Work_from_other_threads_runs_in_order_and_one_failure_stops_nobody()
    {
        using var game = new GameWorld();
        ZephanCoroutine.Initialize();
        var done = new List<int>();
        var worker = new Thread(() =>
        {
            ZephanCoroutine.RunInMainThread(() => done.Add(1));
            ZephanCoroutine.RunInMainThread(() => throw new InvalidOperationException("middle"));
            ZephanCoroutine.RunInMainThread(() => done.Add(3));
        });
        worker.Start();
        worker.Join();
        // Joining the worker proves that its calls have returned, yet nothing has run: work from
        // another thread waits for the next frame.
        Assert.Empty(done);
        // On the main thread the action runs inside the call, so 0 comes ahead of the earlier
        // queued 1 and 3.
        ZephanCoroutine.RunInMainThread(() => done.Add(0));
        Assert.Equal([0], done);
        game.Frames(1);
        Assert.Equal([0, 1, 3], done);
    }

    [Fact]
    public void A_finish_action_runs_in_the_call_when_the_routine_is_over_at_once_and_never_for_a_destroyed_owner()
    {
        using var game = new GameWorld();
        var done = new List<string>();
        IEnumerator Value() { yield return 5; }

        ZephanCoroutine.Process(ZephanCoroutine.Empty(), () => done.Add("empty"));
        Assert.Equal(["empty"], done);

        var owner = game.Scene.Add("Owner");
        // Even with nothing to wait for, this one does not finish inside the call, so destroying
        // the owner before the first frame still stops it.
        ZephanCoroutine.Process(owner, (IWait?)null, () => done.Add("never"));
        ZephanCoroutine.Process<int>(Value(), value => done.Add($"value {value}"));
        // The routine yields a number where a text is asked for. The finish action still runs, but
        // gets null, hence "text " with nothing behind it.
        ZephanCoroutine.Process<string>(Value(), value => done.Add($"text {value}"));
        ZephanCoroutine.OnNextFrame(() => done.Add("next"));
        owner.DestroyNow();
        game.Frames(2);
        Assert.Equal(["empty", "value 5", "text ", "next"], done);
    }

    [Fact]
    public void Singletons_of_components_replace_or_keep_each_other()
    {
        using var game = new GameWorld();
        var first = ZephanCoroutine.Instance;
        // Here the newcomer wins and the older component is destroyed.
        var second = game.Scene.Add("Second").Add<ZephanCoroutine>();
        Assert.False(first.IsAlive());
        Assert.Same(second, ZephanCoroutine.Instance);

        var root = ZephanRootObject.Instance;
        var surplus = game.Scene.Add("Surplus");
        // Here the first one stays, and the whole object that carries the surplus component is
        // destroyed.
        surplus.Add<ZephanRootObject>();
        Assert.False(surplus.IsAlive());
        Assert.Same(root, ZephanRootObject.Instance);
    }

    [Fact]
    public void A_task_ends_with_an_owner_that_was_never_shown()
    {
        using var game = new GameWorld();
        var shelf = game.Scene.Add("Shelf");
        // The parent is switched off before the row is added, so the row is never active. Its
        // destruction must end the task all the same.
        shelf.Active = false;
        var (row, finished) = (shelf.AddChild("Row"), false);
        ZephanCoroutine.Process(row, Wait.Seconds(0.2f), () => finished = true);
        row.Destroy();
        game.Frames(5);
        Assert.False(finished);
    }
}
