namespace Engine;

/// <summary>
/// What the game waits for that no clock of ours can hurry: requests, relay messages, jobs of other threads, files. Work that is
/// begun through this ends with its world, and in lockstep takes no time of the game. Any thread may use it.
/// </summary>
public sealed class Outside : IDisposable
{
    /// <summary>What isn't done by then is stuck, not slow.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(3);

    readonly object gate = new();
    readonly List<Errand> open = [];
    readonly Queue<Action> held = [];
    readonly Dictionary<string, Passage> passages = [];
    readonly CancellationTokenSource closing = new();
    long begun;

    /// <summary>
    /// Work begins only in <see cref="Settle"/>, between two frames, one piece after the other. So the same steps make the same game,
    /// however slow the machine is.
    /// </summary>
    public bool InLockstep { get; set; }

    /// <summary>Tells long work that its world has ended.</summary>
    public CancellationToken Closing => closing.Token;

    public bool IsAwaited
    {
        get { lock (gate) return open.Count > 0; }
    }

    /// <summary>Counts the errands that are over.</summary>
    internal long Ended
    {
        get { lock (gate) return begun - open.Count; }
    }

    public IReadOnlyList<string> Awaiting
    {
        get { lock (gate) return [.. open.Select(static errand => errand.What)]; }
    }

    /// <summary>Work for another thread, awaited until it has ended, well or badly.</summary>
    /// <param name="what">For people who ask why nothing goes on: "GET /login".</param>
    public Task Run(string what, Action work) => Begin(what, () => Task.Run(work));

    /// <summary>The same for work that doesn't hold the thread that begins it.</summary>
    public Task Begin(string what, Func<Task> work) => Begin(what, async () =>
    {
        await work().ConfigureAwait(false);
        return true;
    });

    public Task<T> Begin<T>(string what, Func<Task<T>> work)
    {
        var ended = new TaskCompletionSource<T>();
        var errand = Await(what);
        if (!Hold(errand, () => _ = Do())) _ = Do();
        return ended.Task;

        async Task Do()
        {
            errand.Resume();
            // the task ends before the errand does: the frame that follows must find it done
            using (errand)
            {
                try
                {
                    Closing.ThrowIfCancellationRequested();
                    ended.SetResult(await work().ConfigureAwait(false));
                }
                catch (Exception exception) { ended.TrySetException(exception); }
            }
        }
    }

    /// <summary>For a server in this process: the newest errand under way whose name holds this text, until it resumes.</summary>
    public Errand? Claim(string text)
    {
        lock (gate)
        {
            var found = open.FindLast(errand => errand is { Rests: false, IsClaimed: false } && errand.What.Contains(text));
            found?.IsClaimed = true;
            return found;
        }
    }

    /// <summary>Both ends of a line join it under the same name.</summary>
    public Passage Join(string line)
    {
        lock (passages)
        {
            if (!passages.TryGetValue(line, out var passage)) passages[line] = passage = new Passage(this, line);
            passage.Join();
            return passage;
        }
    }

    /// <summary>Does all work that is held back, and returns when nothing is left but what waits for the game's clock.</summary>
    public void Settle()
    {
        while (true)
        {
            if (!WaitUntilQuiet(LongestWait)) throw new TimeoutException($"No end of {string.Join(", ", Awaiting)}");
            Action? next;
            lock (gate)
                if (!held.TryDequeue(out next)) return;
            next();
        }
    }

    /// <summary>Holds this thread until nothing is under way any more, at most for so long.</summary>
    public bool WaitUntilQuiet(TimeSpan most)
    {
        lock (gate)
        {
            while (open.Exists(static errand => !errand.Rests))
                if (!Monitor.Wait(gate, most)) return false;
            return true;
        }
    }

    /// <summary>Returns when all work has ended: after this nothing writes into the game's folders.</summary>
    public void Dispose()
    {
        closing.Cancel();
        lock (passages)
            foreach (var passage in passages.Values) passage.End();
        lock (gate)
        {
            while (held.TryDequeue(out var cancelled)) cancelled();
            foreach (var errand in open) errand.Resume();
        }
        if (!WaitUntilQuiet(LongestWait)) Log.Error($"No end of {string.Join(", ", Awaiting)}");
    }

    bool Hold(Errand errand, Action begin)
    {
        lock (gate)
        {
            if (!InLockstep || Closing.IsCancellationRequested) return false;
            held.Enqueue(begin);
            errand.Rest();
            return true;
        }
    }

    internal Errand Await(string what)
    {
        var errand = new Errand(this, what);
        lock (gate)
        {
            open.Add(errand);
            begun++;
        }
        return errand;
    }

    internal void Change(Action<List<Errand>> change)
    {
        lock (gate)
        {
            change(open);
            Monitor.PulseAll(gate);
        }
    }
}
