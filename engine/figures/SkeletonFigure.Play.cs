namespace Engine;

/// <param name="Value">The event's argument where that is a number.</param>
public readonly record struct FigureEvent(string Name, string Text, float Value);

public sealed partial class SkeletonFigure : IAnimated
{
    readonly Playhead head = new();
    BoundClips? clips;
    MotionClip? playing;
    int plays, loops;
    bool begun;

    /// <summary>The clip that plays by its name, also when it has ended; "" for none.</summary>
    [Authored(Optional = true)]
    public string Playing { get; private set; } = "";

    [Authored(Optional = true)] public bool Loop { get; set; } = true;

    /// <summary>1 is the clips' own pace, 0 stands still.</summary>
    [Authored(Optional = true)] public float Speed { get; set; } = 1;

    // told in the animators' part of the frame

    /// <summary>A clip began.</summary>
    public Calls<SkeletonFigure> Started { get; } = new();

    /// <summary>A clip came to its end, for the so many-th time since it began.</summary>
    public Calls<int> Completed { get; } = new();

    public Calls<FigureEvent> Heard { get; } = new();

    /// <summary>Plays a clip of the rig from its start, even if it is playing.</summary>
    /// <returns>False when the rig has no such clip.</returns>
    public bool Play(string clip, bool loop)
    {
        (Playing, Loop) = (clip, loop);
        playing = rig?.Clips.GetValueOrDefault(clip);
        begun = false;
        loops = 0;
        plays++;
        if (playing == null)
        {
            Log.Warning($"{Path}: the rig {rig?.Name} has no clip \"{clip}\"");
            return false;
        }
        head.Begin(playing, loop: loop);
        ShowClip();
        return true;
    }

    protected internal override void OnCreated()
    {
        if (Playing != "" && playing == null) Play(Playing, Loop);
    }

    protected internal override void OnEnabled() => World.Animators.Add(this);
    protected internal override void OnDisabled() => World.Animators.Remove(this);

    void IAnimated.Step(float seconds)
    {
        if (playing == null || Speed <= 0) return;
        var own = plays;
        if (!begun)
        {
            begun = true;
            Started.Invoke(this, this);
            // it begins with its first moment
            seconds = 0;
        }
        else if (head.IsOver) return;

        seconds *= Speed;
        while (own == plays && IsRunning && Speed > 0)
        {
            var stop = head.Advance(ref seconds, out var due);
            ShowClip();
            if (stop == Playhead.Stop.Goal) return;
            if (stop == Playhead.Stop.Event)
            {
                Heard.Invoke(due!.ForFigure, this);
                continue;
            }
            if (head.Loops) head.BeginLoop();
            Completed.Invoke(++loops, this);
            if (!head.Loops) return;
        }
    }

    void ShowClip() => (clips ??= new BoundClips(this)).Show(playing!, head.Time);
}
