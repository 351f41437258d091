using System.Collections;

namespace Engine;

/// <summary>
/// Work in steps across frames. Its first step runs when it is started; whoever yields it waits for its end.
/// </summary>
public sealed class Routine : IWait
{
    // a loop over conditions that always hold would otherwise hang the game
    const int MostStepsAtOnce = 10_000;

    readonly Stack<IEnumerator> steps = new();
    object? waitingFor;
    bool running;
    long lastFrame = -1;

    internal Routine(Component? owner, IEnumerator first)
    {
        Owner = owner;
        steps.Push(first);
    }

    internal Component? Owner { get; }

    /// <summary>An object that it works for, shown or not: once that is destroyed, no further step runs.</summary>
    public Node? EndsWith { get; set; }

    /// <summary>Over in any way: finished, stopped or failed.</summary>
    public bool Ended { get; private set; }

    /// <summary>Stopped from outside. Who waits for a stopped routine is never resumed.</summary>
    public bool Stopped { get; private set; }

    internal bool WantsEndOfFrame => waitingFor is Wait.ForEndOfFrame;

    bool IWait.Waiting => !Ended || Stopped;

    /// <summary>Its remaining steps never run; their <c>finally</c> blocks do.</summary>
    public void Stop()
    {
        if (Ended) return;
        Stopped = true;
        End();
    }

    /// <param name="frame">One step a frame: what begins in a frame step isn't resumed later in the same frame.</param>
    internal void Resume(long frame, bool endOfFrame = false)
    {
        if (EndsWith is { Dead: true }) Stop();
        if (Ended || running || lastFrame == frame && !endOfFrame) return;
        if (endOfFrame) waitingFor = null;
        else if (waitingFor is IWait { Waiting: true }) return;
        waitingFor = null;
        lastFrame = frame;

        var failed = false;
        running = true;
        try { Run(); }
        catch (Exception exception)
        {
            Log.Error(Owner?.Path ?? "routine", exception);
            End();
            failed = true;
        }
        finally
        {
            running = false;
            if (Ended) Dispose();
        }
        if (failed && Owner.IsAlive()) Owner.OnRoutineFailed();
    }

    void Run()
    {
        for (var count = 0; !Ended; count++)
        {
            if (count == MostStepsAtOnce)
            {
                Log.Warning($"{Owner?.Path}: a routine took {count} steps within one frame; it goes on in the next");
                return;
            }
            if (!steps.Peek().MoveNext())
            {
                if (Ended) return;
                (steps.Pop() as IDisposable)?.Dispose();
                if (steps.Count > 0) continue;
                End();
                return;
            }
            switch (steps.Peek().Current)
            {
                case IWait wait:
                    if (!wait.Waiting) continue;
                    waitingFor = wait;
                    return;
                case IEnumerator inner:
                    steps.Push(inner);
                    continue;
                default:
                    return;
            }
        }
    }

    void End()
    {
        Ended = true;
        if (!running) Dispose();
    }

    void Dispose()
    {
        while (steps.TryPop(out var step))
        {
            try { (step as IDisposable)?.Dispose(); }
            catch (Exception exception) { Log.Error(Owner?.Path ?? "routine", exception); }
        }
    }
}
