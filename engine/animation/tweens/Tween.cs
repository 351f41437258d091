namespace Engine;

/// <summary>
/// A change over time. It runs by itself from its creation on, also while its object is hidden, and ends silently with
/// its object. A routine waits for its end by yielding it. Settings such as <see cref="TweenSettings.Delay"/> are
/// chained to the call that makes it.
/// </summary>
public abstract partial class Tween : IWait
{
    public const int Endless = -1;

    float time;
    bool begun;
    bool finishing;

    private protected Tween() => World.Current.Tweens.Add(this);

    internal float Delay;
    internal int Loops = 1;
    internal LoopType LoopType;
    internal Ease Ease = Eases.Default;
    internal object? Target;
    internal string? Id;
    internal Action? Started, Stepped, Completed;

    /// <summary>Driven by a sequence instead of the frame.</summary>
    internal bool Adopted;

    /// <summary>For the list of running tweens: whether it's in there, and since when.</summary>
    internal bool Listed;
    internal long StartFrame;

    /// <summary>Stopped from outside, or gone with its object.</summary>
    internal bool Stopped { get; private set; }

    /// <summary>Over in any way.</summary>
    public bool Ended { get; private set; }

    public bool Paused { get; private set; }

    public bool IsPlaying => !Ended && !Paused;

    bool IWait.Waiting => !Ended;

    /// <summary>Seconds of one loop.</summary>
    internal abstract float Length { get; }

    internal float Total => Loops < 0 ? float.PositiveInfinity : Delay + Length * Loops;

    /// <summary>Ends here and now, without completing: none of its callbacks runs any more.</summary>
    public void Stop() => Ended = Stopped = true;

    /// <summary>Jumps to the end, with the last step and all callbacks still due. An endless one ends with its loop.</summary>
    public void Finish()
    {
        // a step may find that the goal is reached, and finish the very tween that runs it
        if (Ended || finishing) return;
        finishing = true;
        var loops = Loops;
        if (loops < 0) Loops = Split(MathF.Max(time - Delay, 0)).Loop + 1;
        MoveTo(Total);
        Loops = loops;
        finishing = false;
    }

    public void Pause() => Paused = true;

    /// <summary>Goes on after <see cref="Pause"/> or <see cref="Rewind"/>. One that has ended stays so.</summary>
    public void Play() => Paused = false;

    /// <summary>Back to the start, delay included, and paused there. An ended one can be played again.</summary>
    public void Rewind()
    {
        ShowStart();
        Reset();
        Paused = true;
        if (!Adopted) World.Current.Tweens.Add(this);
    }

    public void Restart()
    {
        Rewind();
        Play();
    }

    internal void Advance(float seconds)
    {
        if (!Paused) MoveTo(time + seconds);
        // left in the list, it would keep its whole scene in memory
        else if (Orphaned) Stop();
    }

    internal void MoveTo(float to)
    {
        if (Ended) return;
        if (Orphaned)
        {
            Stop();
            return;
        }
        time = to;
        if (to < Delay) return;
        if (!begun)
        {
            begun = true;
            Begin();
            Call(Started);
        }
        if (!Ended) ShowAt(to - Delay);
        if (!Ended) Call(Stepped);
        if (Ended || to < Total) return;
        Ended = true;
        Call(Completed);
    }

    /// <summary>For a sequence on its way back: shows an earlier time, and calls nobody.</summary>
    internal void MoveBack(float to)
    {
        if (Stopped || Orphaned) return;
        time = to;
        Ended = false;
        if (to < Delay) ShowStart();
        else ShowAt(to - Delay);
    }

    /// <summary>As before the start; but the value it started from stays known.</summary>
    internal virtual void Reset()
    {
        time = 0;
        begun = Ended = Stopped = false;
    }

    /// <summary>Its time has come: what it starts from is read now.</summary>
    protected abstract void Begin();

    protected abstract void ShowStart();

    /// <param name="loop">Counts from 0.</param>
    /// <param name="seconds">Within that loop.</param>
    protected abstract void Show(int loop, float seconds);

    void ShowAt(float passed)
    {
        var (loop, seconds) = Split(passed);
        try { Show(loop, seconds); }
        catch (Exception exception)
        {
            Log.Error(Name, exception);
            Stop();
        }
    }

    (int Loop, float Seconds) Split(float passed)
    {
        if (Loops >= 0 && passed >= Length * Loops) return (Loops - 1, Length);
        if (passed < Length || Length <= 0) return (0, passed);
        var loop = (int)(passed / Length);
        return (loop, passed - loop * Length);
    }

    /// <summary>A callback that throws stops nothing else.</summary>
    void Call(Action? action)
    {
        try { action?.Invoke(); }
        catch (Exception exception) { Log.Error(Name, exception); }
    }
}
