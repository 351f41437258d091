namespace Engine.Music;

/// <summary>A score ready to be played: its notes in order of time, all in frames.</summary>
internal sealed record Tune(Part[] Parts, Note[] Notes, long Length)
{
    /// <summary>Where the end leads back to, or nothing for a tune that ends.</summary>
    public long? LoopFrom { get; init; }

    /// <summary>The borders between sections, where another piece may take over.</summary>
    public (long At, string Name)[] Marks { get; init; } = [];

    public int EchoFrames { get; init; } = Pcm.Rate / 3;

    /// <summary>A time since the start, folded into the tune.</summary>
    public long Fold(long frames)
    {
        if (frames < Length) return Math.Max(0, frames);
        return LoopFrom is { } from && Length > from ? from + (frames - from) % (Length - from) : Length;
    }

    public int FirstNoteFrom(long at)
    {
        int low = 0, high = Notes.Length;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (Notes[middle].Start < at) low = middle + 1;
            else high = middle;
        }
        return low;
    }
}
