using System.Collections;

namespace Zephan;

/// <summary>Starts routines one a frame, in the order of their arrival, whether or not the one before has ended.</summary>
public static class SequencedCoroutine
{
    static Queue<(IEnumerator? Routine, Action? OnFinish)> queue => RunningGame.Owns<Queue<(IEnumerator? Routine, Action? OnFinish)>>();

    /// <summary>May be called from any thread, once the runner exists.</summary>
    public static void Enqueue(IEnumerator? routine, Action? onFinish)
    {
        if (Engine.World.IsMainThread) ZephanCoroutine.Initialize();
        lock (queue) queue.Enqueue((routine, onFinish));
    }

    internal static void StartNext()
    {
        (IEnumerator? Routine, Action? OnFinish) next;
        lock (queue)
            if (!queue.TryDequeue(out next)) return;
        if (next.Routine != null) ZephanCoroutine.Process(next.Routine, next.OnFinish);
    }
}
