namespace Engine.Music;

/// <summary>A line of a sound text: its first word, the rest, and where it stands.</summary>
internal readonly record struct SoundLine(string File, int Number, string Word, string Rest)
{
    public SoundTextException Error(string message) => new(File, Number, message);

    public string[] Words => Rest.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

    /// <summary>All lines that say something. A `#` that stands alone starts a comment; `c#5` is a note.</summary>
    public static IEnumerable<SoundLine> Split(string file, string text)
    {
        var number = 0;
        foreach (var raw in text.Split('\n'))
        {
            number++;
            var line = raw.Replace('\t', ' ').Trim();
            var comment = line.StartsWith('#') ? 0 : line.IndexOf(" #", StringComparison.Ordinal);
            if (comment >= 0) line = line[..comment].TrimEnd();
            if (line.Length == 0) continue;
            var space = line.IndexOf(' ', StringComparison.Ordinal);
            yield return space < 0 ? new(file, number, line, "") : new(file, number, line[..space], line[space..].Trim());
        }
    }
}
