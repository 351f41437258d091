namespace Engine.Music;

/// <summary>One note of a tune, in frames from the tune's beginning, both on block borders.</summary>
internal readonly record struct Note(long Start, int Length, float Pitch, float Level, int Part, Syllable Syllable)
{
    public long End => Start + Length;
}

/// <summary>Who plays a line of the score, how loud and from where.</summary>
internal sealed record Part(string Name, Instrument Instrument)
{
    public float Level { get; init; } = 1;
    public float Pan { get; init; }
    public int Octave { get; init; }

    /// <summary>The share of a note's length that is held.</summary>
    public float Hold { get; init; } = 0.95f;

    /// <summary>Seconds between the tones of a chord, as fingers run over strings.</summary>
    public float Strum { get; init; }

    /// <summary>Above 1 for a small throat, below for a large one.</summary>
    public float Throat { get; init; } = 1;
}
