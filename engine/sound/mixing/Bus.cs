namespace Engine.Music;

/// One block of stereo sound on its way to the ear.
internal sealed class Bus
{
    public readonly float[] Left = new float[Pcm.Block];
    public readonly float[] Right = new float[Pcm.Block];

    public void Clear()
    {
        Array.Clear(Left);
        Array.Clear(Right);
    }

    /// Adds a block while its loudness glides, so that no change of volume clicks.
    public void Add(Bus other, float from, float to)
    {
        AddRamp(other.Left, Left, from, to);
        AddRamp(other.Right, Right, from, to);
    }

    public static void AddRamp(ReadOnlySpan<float> source, Span<float> target, float from, float to)
    {
        var step = (to - from) / Pcm.Block;
        target = target[..source.Length];
        for (var i = 0; i < source.Length; i++)
        {
            target[i] += source[i] * from;
            from += step;
        }
    }
}
