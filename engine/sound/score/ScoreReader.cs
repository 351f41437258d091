/*
 * Turns the lines of one cue into a Score: plain settings land on the score itself, `part` lines
 * fill its parts, and bars and chords go to a section. Begin must run before Read, since it
 * supplies the score and forgets the section of the cue before. From then on `section` decides
 * where a line lands: while it is null, tempo counts for the whole score and music goes to a
 * section called "".
 */
namespace Engine.Music;

/// <summary>Reads the lines of a tune into a score. `instruments` are all that the settings and the sheet describe.</summary>
internal sealed class ScoreReader(IReadOnlyDictionary<string, Instrument> instruments)
{
    Score score = null!;
    Score.Section? section;

    public void Begin(Score next) => (score, section) = (next, null);

    public void Read(SoundLine line)
    {
        switch (line.Word)
        {
            case "tempo" when section is not null: section.Tempo = Positive(line); break;
            case "tempo": score.Tempo = Positive(line); break;
            case "beats": score.Beats = Positive(line); break;
            // Swing 0.9 becomes 0.75 and 0.3 becomes 0.5, but 0 or less is refused before the
            // clamp sees it.
            case "swing": score.Swing = Math.Clamp(Positive(line), 0.5, 0.75); break;
            case "delay": score.Echo = Positive(line); break;
            // May be 0 or negative, so it goes without Positive; the cast cuts a fraction off, 2.7
            // to 2 and -2.7 to -2.
            case "up": score.Up = (int)Fields.Parse(line, line.Rest); break;
            case "level": score.Level = Positive(line); break;
            case "form": score.Form = line; break;
            case "part": ReadPart(line); break;
            case "section": section = BeginSection(line); break;
            case "chords": (section ?? SectionOf("")).Add("chords", line); break;
            default: ReadMusic(line); break;
        }
    }

    static double Positive(SoundLine line) =>
        Fields.Parse(line, line.Rest) is > 0 and var number ? number : throw line.Error("must be more than 0");

    void ReadPart(SoundLine line)
    {
        if (line.Words is not [var name, var instrument, .. var rest]) throw line.Error("should read: part NAME INSTRUMENT");
        var fields = new Fields(line, rest);
        // A second `part` line of the same name replaces the first one whole, so fields it leaves
        // out go back to these defaults.
        score.Parts[name] = new(name, Find(line, instrument))
        {
            Level = fields.Number("level", 1), Pan = fields.Number("pan", 0), Octave = (int)fields.Number("octave", 0),
            Hold = fields.Number("hold", 0.95f), Strum = fields.Number("strum", 0),
        };
        fields.Done();
    }

    void ReadMusic(SoundLine line)
    {
        if (!line.Rest.StartsWith('|')) throw line.Error($"\"{line.Word}\" is no word of a tune, and no bars follow it");
        // A part without a `part` line takes its own name as that of the instrument and plays it
        // with the defaults of Part.
        if (!score.Parts.ContainsKey(line.Word)) score.Parts[line.Word] = new(line.Word, Find(line, line.Word));
        (section ?? SectionOf("")).Add(line.Word, line);
    }

    /// <summary>
    /// A bare name opens a section or goes on with the one there is; `like` stores a copy, which
    /// drops what that name held before.
    /// </summary>
    Score.Section BeginSection(SoundLine line) => line.Words switch
    {
        [var name] => SectionOf(name),
        [var name, "like", var other] when score.Sections.TryGetValue(other, out var model) => score.Sections[name] = model.Copy(),
        [_, "like", var other] => throw line.Error($"no section before this one is called \"{other}\""),
        _ => throw line.Error("should read: section NAME, or: section NAME like OTHER"),
    };

    Score.Section SectionOf(string name)
    {
        if (!score.Sections.TryGetValue(name, out var found)) score.Sections[name] = found = new();
        return found;
    }

    /// <summary>
    /// Looks at the moment the line is read, so a sheet must describe its instrument above the part
    /// that plays it.
    /// </summary>
    Instrument Find(SoundLine line, string name) =>
        instruments.GetValueOrDefault(name) ?? throw line.Error($"no instrument is called \"{name}\"");
}
