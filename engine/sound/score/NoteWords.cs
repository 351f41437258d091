using System.Globalization;

namespace Engine.Music;

/// <summary>Understands the words of one part: notes by name, steps of the chord, hits, rests.</summary>
internal sealed class NoteWords(Part part, ChordLine chords, int lift)
{
    int octave = 4;

    public IEnumerable<(int Pitch, float Level, Syllable Syllable)> Read(Step step)
    {
        var word = step.Word;
        if (word == ".") yield break;

        var syllable = default(Syllable);
        if (word.IndexOf(':', StringComparison.Ordinal) is > 0 and var colon)
        {
            syllable = Syllable.Parse(word[(colon + 1)..]) ?? throw step.Line.Error($"\"{word[(colon + 1)..]}\" can't be sung");
            word = word[..colon];
        }
        var level = word[^1] switch { '!' => 1.35f, '?' => 0.6f, _ => 1f };
        if (level != 1) word = word[..^1];

        foreach (var tone in word.Split('+'))
            foreach (var pitch in Pitches(step, tone))
                yield return (pitch, level, syllable);
    }

    IEnumerable<int> Pitches(Step step, string tone)
    {
        // a hit has the drum's own pitch in every key
        if (tone == "x") return [60];
        return Named(step, tone).Select(pitch => pitch + lift + 12 * part.Octave);
    }

    IEnumerable<int> Named(Step step, string tone)
    {
        if (tone == "*") return ChordAt(step).Whole(60);
        if (int.TryParse(tone, NumberStyles.None, CultureInfo.InvariantCulture, out var number))
            return [ChordAt(step).Step(number, 60)];

        var pitchClass = Pitch.Class(tone, out var length);
        if (length == 0) throw step.Line.Error($"\"{tone}\" is no note");
        if (length < tone.Length && !int.TryParse(tone[length..], NumberStyles.None, CultureInfo.InvariantCulture, out octave))
            throw step.Line.Error($"\"{tone}\" is no note");
        return [12 * (octave + 1) + pitchClass];
    }

    Chord ChordAt(Step step) =>
        chords.At(step.Start) ?? throw step.Line.Error($"\"{step.Word}\" needs a chord, and none is given here");
}
