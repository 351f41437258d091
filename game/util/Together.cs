using System.Collections;
using Engine;

namespace Duzoru.Util;

/// <summary>Routines and callbacks, each as the other.</summary>
public static class Together
{
    /// <summary>Starts the routines side by side and ends when all have, in whatever way.</summary>
    public static IEnumerator RunAll(this Component owner, params IEnumerable<IEnumerator> routines)
    {
        var running = routines.Select(owner.Run).ToList();
        while (running.Exists(routine => !routine.Ended)) yield return null;
    }

    /// <summary>Starts something that tells of its end through a callback, and waits for that.</summary>
    public static IEnumerator Await(Action<Action> start)
    {
        var done = false;
        start(() => done = true);
        while (!done) yield return null;
    }

    /// <summary>The same, but gives up after so many seconds.</summary>
    public static IEnumerator AwaitAtMost(float seconds, Action<Action> start)
    {
        var done = false;
        start(() => done = true);
        return AwaitAtMost(seconds, () => done);
    }

    /// <summary>Tells of a routine's end through a callback.</summary>
    public static IEnumerator Then(this IEnumerator routine, Action? callback)
    {
        yield return routine;
        callback?.Invoke();
    }

    /// <summary>Waits until it is so, but gives up after so many seconds.</summary>
    public static IEnumerator AwaitAtMost(float seconds, Func<bool> isDone)
    {
        var waiting = Wait.Seconds(seconds);
        while (!isDone() && waiting.Waiting) yield return null;
    }
}
