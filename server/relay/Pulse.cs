namespace Server;

/// Pings a line by the game's clock, and ends it when an answer has failed to come for too long.
sealed class Pulse : IDisposable
{
    /// The greeting tells both, and a client holds a line for dead that lies silent for their sum. Battles wait five seconds for each
    /// other, so the pings come often.
    public const int Interval = 5000, Patience = 10000;

    const string Ping = "2";

    readonly Line line;
    readonly Action end;
    readonly ITimer timer;
    long? pingedAt;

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
        if (!PingOrWait()) end();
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
