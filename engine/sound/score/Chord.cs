namespace Engine.Music;

/// <summary>A harmony as players write it: `Am7`, `G/B`, `Fmaj7`.</summary>
internal sealed record Chord(int Root, int Bass, int Third, int Fifth, int Seventh, IReadOnlyList<int> Tones)
{
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["maj7"] = [0, 4, 7, 11], ["m7"] = [0, 3, 7, 10],
        ["sus4"] = [0, 5, 7], ["sus2"] = [0, 2, 7], ["7sus4"] = [0, 5, 7, 10], ["dim"] = [0, 3, 6], ["dim7"] = [0, 3, 6, 9],
        ["aug"] = [0, 4, 8], ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["m7b5"] = [0, 3, 6, 10], ["mmaj7"] = [0, 3, 7, 11],
        ["add9"] = [0, 4, 7, 14], ["madd9"] = [0, 3, 7, 14], ["9"] = [0, 4, 7, 10, 14], ["maj9"] = [0, 4, 7, 11, 14],
        ["m9"] = [0, 3, 7, 10, 14], ["5"] = [0, 7, 12],
    };

    public static Chord? Parse(string text)
    {
        var parts = text.Split('/');
        if (parts.Length > 2 || !char.IsAsciiLetterUpper(text[0])) return null;
        var root = Pitch.Class(parts[0], out var length);
        if (length == 0 || !Kinds.TryGetValue(parts[0][length..], out var tones)) return null;
        var bass = root;
        if (parts.Length == 2)
        {
            bass = Pitch.Class(parts[1], out length);
            if (length != parts[1].Length) return null;
        }
        var seventh = tones.Length > 3 && tones[3] < 12 ? tones[3] : 12;
        return new(root, bass, tones[1], tones[2], seventh, tones);
    }

    /// <summary>The pitch of a step of the chord, as players count: 1 root, 3 third, 5 fifth, 8 the root above; 0 is the bass.</summary>
    public int Step(int number, int centre)
    {
        if (number == 0) return Pitch.Near(Bass, centre);
        var octave = (number - 1) / 7;
        var interval = ((number - 1) % 7) switch { 0 => 0, 1 => 2, 2 => Third, 3 => 5, 4 => Fifth, 5 => 9, _ => Seventh };
        return Pitch.Near(Root, centre) + 12 * octave + interval;
    }

    /// <summary>All tones as close around the centre as they lie; neighbouring chords then share what they can.</summary>
    public IEnumerable<int> Whole(int centre)
    {
        var tones = Tones.Select(tone => Pitch.Near(Root + tone, centre)).ToHashSet();
        // side by side two tones would rub, a seventh apart they shine
        return tones.Select(tone => tones.Contains(tone + 1) ? tone + 12 : tone).Order();
    }
}
