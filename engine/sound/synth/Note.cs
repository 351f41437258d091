namespace Engine.Music;

/// One note of a tune, in frames from the tune's beginning, both on block borders.
internal readonly record struct Note(long Start, int Length, float Pitch, float Level, int Part, Syllable Syllable)
{
    public long End => Start + Length;
}

/// Who plays a line of the score, how loud and from where.
internal sealed record Part(string Name, Instrument Instrument)
{
    public float Level { get; init; } = 1;
    public float Pan { get; init; }
    public int Octave { get; init; }

    /// The share of a note's length that is held.
    public float Hold { get; init; } = 0.95f;

    /// Above 1 for a small throat, below for a large one.
    public float Throat { get; init; } = 1;
}
