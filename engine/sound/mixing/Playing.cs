namespace Engine.Music;

/// <summary>One cue while it sounds. The game's thread sets wishes, the mixer's thread follows them within a block.</summary>
internal abstract class Playing
{
    float gain = 1;
    float fade = 1;
    float fadeStep;
    volatile bool over;
    volatile bool paused;
    volatile float releaseSeconds = -1;

    public required Category Category { get; init; }
    public float Volume { get; set; } = 1;
    public bool Over => over;
    public bool Paused { get => paused; set => paused = value; }

    /// <summary>Frames since the beginning of the cue; goes on counting through loops.</summary>
    public abstract long Position { get; }

    /// <summary>How many section borders have gone by, and the name of the last.</summary>
    public virtual int MarksPassed => 0;
    public virtual string LastMark => "";

    public bool IsReleased => releaseSeconds >= 0;

    /// <summary>Fades out and ends.</summary>
    public void Release(float seconds) => releaseSeconds = seconds;

    /// <summary>For a cue that will never start.</summary>
    public void End() => over = true;

    /// <summary>Fills the two cleared blocks; false when nothing is left to be heard.</summary>
    public abstract bool Render(Bus dry, Bus room);

    /// <summary>Lets a block go by unheard; false at the end.</summary>
    protected abstract bool Pass();

    /// <summary>The mixer asks for one more block.</summary>
    public void AddTo(Bus main, Bus hall, Bus dry, Bus room)
    {
        var before = gain * fade * fade;
        if (!Move()) return;
        var after = gain * fade * fade;
        dry.Clear();
        room.Clear();
        over |= !Render(dry, room);
        main.Add(dry, before, after);
        hall.Add(room, before, after);
    }

    /// <summary>The same block where nobody listens.</summary>
    public void Skip()
    {
        if (Move()) over |= !Pass();
    }

    /// <summary>Brings loudness a block nearer to what is wished. False while a paused cue keeps its place.</summary>
    bool Move()
    {
        if (fadeStep == 0 && releaseSeconds >= 0) fadeStep = Pcm.BlockSeconds / Math.Max(releaseSeconds, 0.004f);
        if (paused && gain == 0)
        {
            over |= fadeStep > 0;
            return false;
        }
        var goal = paused ? 0 : Category.Gain * Volume;
        gain = gain < goal ? Math.Min(goal, gain + 0.1f) : Math.Max(goal, gain - 0.1f);
        fade = Math.Max(0, fade - fadeStep);
        over |= fade == 0;
        return true;
    }

    /// <summary>The first block begins at full volume, or an effect would lose its edge.</summary>
    public void Open() => gain = paused ? 0 : Category.Gain * Volume;
}
