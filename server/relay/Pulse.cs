namespace Server;

/// Pings a line by the game's clock, and ends it when it has lain silent for too long.
sealed class Pulse : IDisposable
{
    /// A line that lies silent for the sum of both is dead. Battles wait five seconds for each other, so the pings come often.
    public const int Interval = 5000, Patience = 10000;

    const string Ping = "2";

    readonly Line line;
    readonly Action end;
    readonly ITimer timer;
    long? pingedAt;
    int silence;

    public Pulse(Line line, TimeProvider clock, Action end)
    {
        (this.line, this.end) = (line, end);
        timer = clock.CreateTimer(_ => Beat(), null, TimeSpan.FromMilliseconds(Interval), TimeSpan.FromMilliseconds(Interval));
    }

#pragma warning disable RS0030 // a ping's way there and back: the game's time may leap by an hour before any client could answer
    static long MachineTime => Environment.TickCount64;
#pragma warning restore RS0030

    public void HearAnswer()
    {
        lock (this)
        {
            if (pingedAt == null) return;
            pingedAt = null;
            line.Passage.Arrived();
        }
    }

    public void Dispose() => timer.Dispose();

    void Beat()
    {
        silence = line.IsSilenced ? silence + Interval : 0;
        if (silence >= Interval + Patience || !PingOrWait()) end();
    }

    /// False when the last ping has been unanswered for too long.
    bool PingOrWait()
    {
        lock (this)
        {
            if (pingedAt is { } then) return MachineTime - then < Patience;
            if (line.IsSilenced) return true;
            pingedAt = MachineTime;
            line.Passage.Sent();
            line.SayAtOnce(Ping);
            return true;
        }
    }
}
