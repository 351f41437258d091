namespace Engine.Music;

/// <summary>Cuts a score into notes: plays its sections in the order of its form.</summary>
internal sealed class Composer(Score score, Singer singer)
{
    readonly List<Note> notes = [];
    readonly List<(long, string)> marks = [];
    readonly Part[] parts =
        [.. score.Parts.Values.Select(part => part with { Level = part.Level * (float)score.Level, Throat = singer.Throat })];
    double now;

    public Tune Compose()
    {
        long? loopFrom = null;
        foreach (var word in score.Form?.Words ?? [.. score.Sections.Keys])
        {
            if (word == "|")
            {
                loopFrom = Frames(now);
                continue;
            }
            var (section, lift) = Find(word);
            marks.Add((Frames(now), word));
            Play(section, lift);
        }
        if (notes.Count == 0) throw score.Head.Error("the tune has no notes");
        if (loopFrom == Frames(now)) throw score.Head.Error("nothing follows the | of the form");
        notes.Sort((a, b) => a.Start != b.Start ? a.Start.CompareTo(b.Start) : a.Part.CompareTo(b.Part));
        return new(parts, [.. notes], Frames(now))
        {
            LoopFrom = loopFrom, Marks = [.. marks],
            EchoFrames = (int)Pcm.ToFrames(score.Echo * 60 / score.Tempo),
        };
    }

    /// <summary>A word of the form: `A`, or `A+2` for the same two semitones higher.</summary>
    (Score.Section, int) Find(string word)
    {
        if (score.Sections.TryGetValue(word, out var plain)) return (plain, 0);
        var sign = word.LastIndexOfAny(['+', '-']);
        if (sign > 0 && score.Sections.TryGetValue(word[..sign], out var lifted))
            return (lifted, (int)Fields.Parse(score.Form!.Value, word[sign..]));
        throw (score.Form ?? score.Head).Error($"no section is called \"{word}\"");
    }

    void Play(Score.Section section, int lift)
    {
        if (section.Lines.Count == 0) throw score.Head.Error("a section of the tune is empty");
        var bars = section.Length;
        var barSeconds = score.Beats * 60 / ((section.Tempo ?? score.Tempo) * singer.Pace);
        var chords = new ChordLine(section.Lines.GetValueOrDefault("chords")?.Steps(bars) ?? []);
        for (var i = 0; i < parts.Length; i++)
        {
            if (!section.Lines.TryGetValue(parts[i].Name, out var line)) continue;
            var words = new NoteWords(parts[i], chords, lift + score.Up + singer.Up);
            foreach (var step in line.Steps(bars)) AddNotes(i, words, step, barSeconds);
        }
        now += bars * barSeconds;
    }

    void AddNotes(int part, NoteWords words, Step step, double barSeconds)
    {
        var from = Frames(now + Swung(step.Start) * barSeconds);
        var to = Frames(now + Swung(step.Start + step.Length) * barSeconds);
        var held = Math.Max(Pcm.Block, (int)((to - from) * parts[part].Hold) / Pcm.Block * Pcm.Block);
        var strum = Frames(parts[part].Strum);
        foreach (var (pitch, level, syllable) in words.Read(step))
        {
            notes.Add(new(from, held, pitch, level * Touch(step), part, syllable));
            from = Math.Min(from + strum, to);
        }
    }

    /// <summary>Moves what lies between two beats later; 0.5 is straight, 0.67 a full swing.</summary>
    double Swung(double bars)
    {
        if (score.Swing <= 0.5) return bars;
        var beats = bars * score.Beats;
        var whole = Math.Floor(beats + 1e-9);
        var part = beats - whole;
        part = part < 0.5 ? part * 2 * score.Swing : 1 - (1 - part) * 2 * (1 - score.Swing);
        return (whole + part) / score.Beats;
    }

    /// <summary>The first note of a bar weighs a little more, and no two notes are quite alike.</summary>
    static float Touch(Step step)
    {
        var inBar = step.Start - Math.Floor(step.Start + 1e-9);
        var hash = (uint)(step.Start * 96 + 0.5) * 2654435761;
        return (inBar < 0.001 ? 1 : 0.9f) + (hash >> 24) / 255f * 0.06f - 0.03f;
    }

    static long Frames(double seconds) => (long)Math.Round(seconds * Pcm.Rate / Pcm.Block) * Pcm.Block;
}
