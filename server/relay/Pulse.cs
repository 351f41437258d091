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

    /// The way there and back takes the machine's time: the game's may leap by an hour before any client could answer.
    bool PingOrWait()
    {
        lock (this)
        {
            if (pingedAt is { } then) return Environment.TickCount64 - then < Patience;
            if (line.IsSilenced) return true;
            pingedAt = Environment.TickCount64;
            line.Passage.Sent();
            line.SayAtOnce(Ping);
            return true;
        }
    }
}
