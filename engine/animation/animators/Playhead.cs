namespace Engine;

/// <summary>How far the playing of a clip has got. Stops wherever somebody has to hear of something.</summary>
sealed class Playhead
{
    public enum Stop { Goal, Event, End }

    MotionClip? clip;
    int nextEvent;

    /// <summary>Seconds within the loop. Not counted from the very start: sums of many loops miss their ends by a hair.</summary>
    public float Time { get; private set; }

    /// <summary>How many loops are behind it.</summary>
    public int LoopsDone { get; private set; }

    public bool Loops { get; private set; }

    public bool AtEnd => Time >= Length;

    /// <summary>Nothing more to come.</summary>
    public bool IsOver => !Loops && AtEnd && nextEvent >= (clip?.Events.Count ?? 0);

    /// <summary>In parts of the clip, all loops counted.</summary>
    public float Progress => Length > 0 ? LoopsDone + Time / Length : 1;

    float Length => clip?.Length ?? 0;

    /// <param name="start">In parts of the clip; whole ones are loops.</param>
    /// <param name="loop">Where it isn't left to the clip.</param>
    public void Begin(MotionClip? clip, float start = 0, bool? loop = null)
    {
        this.clip = clip;
        Loops = Length > 0 && (loop ?? clip!.Loop);
        start = MathF.Max(start, 0);
        LoopsDone = Loops ? (int)start : 0;
        Time = MathF.Min(start - LoopsDone, 1) * Length;
        nextEvent = clip?.FirstEvent(Time) ?? 0;
    }

    public void BeginLoop()
    {
        LoopsDone++;
        (Time, nextEvent) = (0, 0);
    }

    /// <summary>Goes on, but no further than the next event or the end of the loop.</summary>
    /// <param name="seconds">What is left of them afterwards.</param>
    public Stop Advance(ref float seconds, out ClipEvent? due)
    {
        due = null;
        var goal = Time + seconds;
        if (clip != null && nextEvent < clip.Events.Count && clip.Events[nextEvent].At <= goal)
        {
            due = clip.Events[nextEvent++];
            (seconds, Time) = (goal - due.At, due.At);
            return Stop.Event;
        }
        if (goal < Length)
        {
            (seconds, Time) = (0, goal);
            return Stop.Goal;
        }
        (seconds, Time) = (goal - Length, Length);
        return Stop.End;
    }
}
