namespace Engine;

/// <summary>Values of an object and those below it over time, and calls on the way. Shared by all that play it.</summary>
/// <param name="Length">Seconds.</param>
public sealed record MotionClip(string Name, float Length, bool Loop, IReadOnlyList<Track> Tracks, IReadOnlyList<ClipEvent> Events)
{
    /// <summary>The first event at or after a time.</summary>
    internal int FirstEvent(float time)
    {
        var index = 0;
        while (index < Events.Count && Events[index].At < time) index++;
        return index;
    }
}
