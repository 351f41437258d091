namespace Server;

/// Keeps the appointments that are due: before every call, so that nobody sees a town that is behind its time, and by an alarm on the
/// game's clock, so that an answer reaches an open chat. Each is taken off the agenda in the very transaction that keeps it.
sealed class Secretary : IDisposable
{
    /// Timers can't be set for months ahead.
    static readonly TimeSpan LongestSleep = TimeSpan.FromDays(1);

    readonly LocalServer server;
    readonly ITimer alarm;
    bool isClosed;

    /// No appointment is earlier than this. At the start anything may be waiting. Changed only within the world's gate.
    DateTime earliest = DateTime.MinValue;

    public Secretary(LocalServer server)
    {
        this.server = server;
        alarm = server.Options.Clock.CreateTimer(_ => Wake(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
    }

    DateTime Now => WorldTime.Now(server.Options.Clock).DateTime;

    public void Expect(DateTime at)
    {
        if (at < earliest) SetAlarm(at);
    }

    public void KeepDue()
    {
        while (earliest <= Now && server.World.Run(NextDue, changes: false) is { } due)
        {
            try
            {
                server.World.Run(() => Keep(due), changes: true);
            }
            catch (Exception fault) when (fault is not Refusal { IsUnsaved: true })
            {
                // it would fail again before every call
                if (fault is not Refusal) server.Options.Log($"{due.Kind} failed: {fault}");
                server.World.Run(() => Strike(due), changes: true);
            }
        }
    }

    public void Dispose() => server.World.Run(() =>
    {
        isClosed = true;
        alarm.Dispose();
    });

    void Wake()
    {
        try
        {
            KeepDue();
            server.World.Run(NextDue, changes: false);
        }
        catch (Exception fault)
        {
            // the next call tries again, and has somebody to tell
            server.Options.Log($"Appointments wait: {fault.Message}");
        }
    }

    Agenda.Entry? NextDue()
    {
        if (isClosed) return null;
        var next = server.World.Shared<Agenda>().Next;
        if (next?.At <= Now) return next;
        SetAlarm(next?.At ?? DateTime.MaxValue);
        return null;
    }

    void Keep(Agenda.Entry due)
    {
        if (Strike(due)) due.Read().Keep(new Call(server, due.Kind, session: null, uuid: null).As(due.UserId).At(due.At));
    }

    /// False if another thread was faster.
    bool Strike(Agenda.Entry due) => !isClosed && server.World.Shared<Agenda>().Entries.Remove(due);

    void SetAlarm(DateTime at)
    {
        earliest = at;
        var sleep = TimeSpan.FromTicks(Math.Clamp((at - Now).Ticks, 0, LongestSleep.Ticks));
        if (!isClosed) alarm.Change(at == DateTime.MaxValue ? Timeout.InfiniteTimeSpan : sleep, Timeout.InfiniteTimeSpan);
    }
}
