namespace Engine.Music;

/// <summary>One cue while it sounds. The game's thread sets wishes, the mixer's thread follows them within a block.</summary>
internal abstract class Playing
{
    private float gain = 1;
    private float fade = 1;
    private float fadeStep;
    private volatile bool over;
    private volatile bool paused;
    private volatile float releaseSeconds = -1;

    public required Category Category { get; init; }
    public float Volume { get; set; } = 1;
    public bool Over => over;
    public bool Paused { get => paused; set => paused = value; }

    /// <summary>Frames since the beginning of the cue; goes on counting through loops.</summary>
    public abstract long Position { get; }

    /// <summary>How many section borders have gone by, and the name of the last.</summary>
    public virtual int MarksPassed => 0;
    public virtual string LastMark => "";

    /// <summary>Fades out and ends.</summary>
    public void Release(float seconds) => releaseSeconds = seconds;

    /// <summary>For a cue that will never start.</summary>
    public void End() => over = true;

    /// <summary>Fills the two cleared blocks; false when nothing is left to be heard.</summary>
    public abstract bool Render(Bus dry, Bus room);

    /// <summary>The mixer asks for one more block.</summary>
    public void AddTo(Bus main, Bus hall, Bus dry, Bus room)
    {
        if (fadeStep == 0 && releaseSeconds >= 0) fadeStep = Pcm.BlockSeconds / Math.Max(releaseSeconds, 0.004f);
        var goal = paused ? 0 : Category.Gain * Volume;
        // a paused cue keeps its place once it has gone quiet
        if (paused && gain == 0)
        {
            over |= fadeStep > 0;
            return;
        }
        var before = gain * fade * fade;
        gain = gain < goal ? Math.Min(goal, gain + 0.1f) : Math.Max(goal, gain - 0.1f);
        fade = Math.Max(0, fade - fadeStep);
        var after = gain * fade * fade;

        dry.Clear();
        room.Clear();
        if (!Render(dry, room) || fade == 0) over = true;
        main.Add(dry, before, after);
        hall.Add(room, before, after);
    }

    /// <summary>The first block begins at full volume, or an effect would lose its edge.</summary>
    public void Open() => gain = paused ? 0 : Category.Gain * Volume;
}
