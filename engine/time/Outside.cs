namespace Engine;

/// <summary>
/// What the game waits for that no clock of ours can hurry: requests, relay answers, jobs of other threads, files. While
/// anything is open here, a file of steps plays in real time; otherwise it may run ahead. Any thread may use it.
/// </summary>
public sealed class Outside
{
    readonly Lock gate = new();
    readonly List<string> open = [];
    readonly ManualResetEventSlim quiet = new(true);

    /// <summary>Counts as awaited until disposed of. Dispose when the answer is on its way to the main thread, not before.</summary>
    /// <param name="what">For people who ask why nothing goes on: "GET /login".</param>
    public IDisposable Await(string what)
    {
        lock (gate)
        {
            open.Add(what);
            quiet.Reset();
        }
        return new Awaited(this, what);
    }

    /// <summary>Work for another thread, awaited until it has ended, well or badly.</summary>
    public Task Run(string what, Action work)
    {
        var awaited = Await(what);
        return Task.Run(() =>
        {
            using (awaited) work();
        });
    }

    public bool IsAwaited => !quiet.IsSet;

    public IReadOnlyList<string> Awaiting
    {
        get { lock (gate) return [.. open]; }
    }

    /// <summary>Holds this thread until nothing is awaited any more, at most for so long.</summary>
    public void WaitUntilQuiet(TimeSpan most) => quiet.Wait(most);

    void Close(string what)
    {
        lock (gate)
        {
            open.Remove(what);
            if (open.Count == 0) quiet.Set();
        }
    }

    sealed class Awaited(Outside outside, string what) : IDisposable
    {
        int closed;

        public void Dispose()
        {
            if (Interlocked.Exchange(ref closed, 1) == 0) outside.Close(what);
        }
    }
}
