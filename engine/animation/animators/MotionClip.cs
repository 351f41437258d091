namespace Engine;

/// <summary>Values of an object and those below it over time, and calls on the way. Shared by all that play it.</summary>
/// <param name="length">Seconds.</param>
/// <param name="events">In the order of their times.</param>
public sealed class MotionClip(string name, float length, bool loop, IReadOnlyList<Track> tracks, IReadOnlyList<ClipEvent> events)
{
    public string Name { get; } = name;
    public float Length { get; } = length;
    public bool Loop { get; } = loop;
    public IReadOnlyList<Track> Tracks { get; } = tracks;
    public IReadOnlyList<ClipEvent> Events { get; } = events;

    /// <summary>The first event at or after a time.</summary>
    internal int FirstEvent(float time)
    {
        var index = 0;
        while (index < Events.Count && Events[index].At < time) index++;
        return index;
    }
}
