namespace Engine;

/// <summary>How far the playing of a clip has got. Stops wherever somebody has to hear of something.</summary>
sealed class Playhead
{
    public enum Stop { Goal, Event, End }

    MotionClip? clip;
    float loopStart;
    int nextEvent;

    /// <summary>Seconds since it began, all loops counted.</summary>
    public float Time { get; private set; }

    /// <summary>Within the loop.</summary>
    public float ClipTime => Time - loopStart;

    public bool Loops => clip is { Loop: true, Length: > 0 };

    public bool AtEnd => ClipTime >= Length;

    /// <summary>Nothing more to come.</summary>
    public bool IsOver => !Loops && AtEnd && nextEvent >= (clip?.Events.Count ?? 0);

    float Length => clip?.Length ?? 0;

    /// <param name="start">In parts of the clip; whole ones are loops.</param>
    public void Begin(MotionClip? clip, float start = 0)
    {
        this.clip = clip;
        Time = MathF.Max(start, 0) * Length;
        loopStart = Loops ? MathF.Floor(start) * Length : 0;
        nextEvent = clip?.FirstEvent(ClipTime) ?? 0;
    }

    public void BeginLoop() => (loopStart, nextEvent) = (loopStart + Length, 0);

    /// <summary>Goes on to a time, but no further than the next event or the end of the loop.</summary>
    public Stop MoveTo(float goal, out ClipEvent? due)
    {
        due = null;
        if (clip != null && nextEvent < clip.Events.Count && loopStart + clip.Events[nextEvent].At <= goal)
        {
            due = clip.Events[nextEvent++];
            Time = loopStart + due.At;
            return Stop.Event;
        }
        Time = MathF.Min(goal, loopStart + Length);
        return AtEnd ? Stop.End : Stop.Goal;
    }
}
