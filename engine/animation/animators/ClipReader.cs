/*
 * Turns a clip element into a MotionClip: keys are grouped into tracks by path and field, events
 * are sorted by time, and the length is read or derived. Problems go to reader.Complain and
 * reading goes on, so a track that fails with a FormatException is dropped while the rest of the
 * clip survives.
 */
namespace Engine;

/// <summary>
/// Reads <c>clip name="Press" length="0.4" loop="true"</c> with its <c>key of="Got" field="alpha" at="0.2" value="1"</c>
/// and its <c>event at="0.25" call="SendEvent" with="OnHit"</c>.
/// </summary>
static class ClipReader
{
    public static MotionClip Read(Element element, ContentReader reader) => Read(element, reader, null);

    /// <param name="motion">What the clip of a rig does to that, already read.</param>
    public static MotionClip Read(Element element, ContentReader reader, RigMotion? motion)
    {
        string[] parts = motion != null ? ["key", "event", "bone", "slot"] : ["key", "event"];
        reader.Expect(element, "name", "length", "loop", "ease");
        foreach (var part in element.Children)
            if (!parts.Contains(part.Name)) reader.Complain(part.At, $"A clip has no \"{part.Name}\".{NearMiss.Hint(part.Name, parts)}");

        // Keys of one path and field form one track even with others between them. A missing field
        // becomes "", which Field rejects.
        var tracks = element.All("key")
            .GroupBy(key => (Path: key["of"] ?? ".", Field: key["field"] ?? ""))
            .Select(keys => Track(keys.Key.Path, keys.Key.Field, [.. keys], reader, reader.Read(element, "ease", Eases.Default)))
            .OfType<Track>().ToList();
        // BoundClips applies tracks in list order, so the rig comes first and keys can overwrite
        // what it sets.
        if (motion != null) tracks.Insert(0, new RigTrack(motion, element.At));
        var events = element.All("event").Select(e => Event(e, reader)).OrderBy(static e => e.At).ToList();

        // The appended motion length, or 0, keeps Max from throwing when no part has an "at". Keys
        // at 0 and 0.4 with an event at 0.25 give 0.4, the length when none is written.
        var last = element.Children.Where(static part => part["at"] != null).Select(part => reader.Read(part, "at", 0f))
            .Append(motion?.Length ?? 0).Max();
        var length = reader.Read(element, "length", last);
        if (last > length)
            reader.Complain(element.At, FormattableString.Invariant($"The clip ends after {length} s, but has something at {last} s."));
        return new MotionClip(element["name"] ?? "", length, reader.Read(element, "loop", false), tracks, events);
    }

    static Track? Track(string path, string name, IReadOnlyList<Element> keys, ContentReader reader, Ease ease)
    {
        foreach (var key in keys) reader.Expect(key, "of", "field", "at", "value", "ease");
        try
        {
            // Select is lazy: times and eases are read while Read enumerates, still inside this
            // try.
            return Field(name, reader)
                .Read(path, keys.Select(key => (reader.Read(key, "at", 0f), key, reader.Read(key, "ease", ease))), reader, keys[0].At);
        }
        catch (FormatException exception)
        {
            reader.Complain(keys[0].At, exception.Message);
            return null;
        }
    }

    static ClipField Field(string name, ContentReader reader)
    {
        // Splitting at the last dot lets the type name hold dots itself: "A.B.Color" gives "A.B"
        // and "Color".
        var dot = name.LastIndexOf('.');
        if (dot < 0)
            return ClipField.Find(name) ?? throw new FormatException(
                $"Keys can't change \"{name}\": write one of {string.Join(", ", ClipField.Names)}, or Component.Field.");
        var type = reader.ComponentType(name[..dot]);
        return ClipField.Find(type, name[(dot + 1)..])
            ?? throw new FormatException($"{type.Name} has no \"{name[(dot + 1)..]}\" that keys can change."
                + NearMiss.Hint(name[(dot + 1)..], from property in type.GetProperties() where property.CanWrite select property.Name));
    }

    static ClipEvent Event(Element element, ContentReader reader)
    {
        reader.Expect(element, "at", "call", "with");
        if (element["call"] == null) reader.Complain(element.At, "An event needs a call=\"Operation\".");
        var text = element["with"];
        var record = element.All("with").FirstOrDefault();
        // An attribute wins over a child element. Conversion waits until ClipEvent.Argument passes
        // the parameter's type; with neither given, the argument is null.
        return new ClipEvent(reader.Read(element, "at", 0f), element["call"] ?? "", text,
            text != null ? type => reader.Read(text, type) : record != null ? type => reader.Read(record, type) : null, element.At);
    }
}
