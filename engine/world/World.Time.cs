namespace Engine;

public sealed partial class World
{
    readonly long start;

    /// <summary>The one source of time: a device's clock, or one that a test or a file of steps moves.</summary>
    public TimeProvider Time { get; }

    /// <summary>What the game waits for beyond its own clock.</summary>
    public Outside Outside { get; } = new();

    /// <summary>Seconds of game time that this frame stands for.</summary>
    public float Delta { get; private set; }

    /// <summary>Seconds of game time since the start; moves once a frame.</summary>
    public double Now { get; private set; }

    /// <summary>Counts the frames.</summary>
    public long Frame { get; private set; }

    /// <summary>Seconds since the start by the clock, also within a frame.</summary>
    public double RealNow => Time.GetElapsedTime(start).TotalSeconds;

    /// <summary>Frames a second that a window aims at: 30 in play, 60 while something loads.</summary>
    public int FrameRate { get; set; } = 30;

    /// <summary>Counts up whenever something visible has changed; a picture that shows this count is still good.</summary>
    public long Changes { get; private set; }

    public void Touch() => Changes++;

    /// <summary>Counts up whenever something has come, gone or changed its rank among what is drawn.</summary>
    internal long Arrangement { get; private set; }

    internal void Rearrange()
    {
        Arrangement++;
        Changes++;
    }

    /// <summary>One frame on a clock that stands still while anything outside is under way.</summary>
    public void StepInLockstep(SteppedTime time, TimeSpan length)
    {
        Outside.InLockstep = true;
        Outside.Settle();
        time.Advance(length);
        // what timers have set off, such as a push of the relay, belongs to this frame
        Outside.Settle();
        Step((float)length.TotalSeconds);
        Outside.Settle();
    }

    void Tick(float seconds)
    {
        Delta = seconds;
        Now += seconds;
        Frame++;
    }
}
