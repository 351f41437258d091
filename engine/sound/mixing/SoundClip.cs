using System.Runtime.CompilerServices;

namespace Engine.Music;

/// <summary>Sound that is read once and then only copied. Kept in 16 bits, half the size of floats.</summary>
internal sealed class SoundClip(short[] samples, float scale)
{
    public static readonly SoundClip Nothing = new([], 0);

    public int Frames => samples.Length / 2;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static SoundClip From(ReadOnlySpan<float> sound)
    {
        var peak = 1e-6f;
        foreach (var value in sound) peak = Math.Max(peak, MathF.Abs(value));
        var samples = new short[sound.Length];
        for (var i = 0; i < samples.Length; i++) samples[i] = (short)(sound[i] / peak * short.MaxValue);
        return new(samples, peak / short.MaxValue);
    }

    /// <summary>Adds a block from the given frame on; before the beginning and past the end there is silence.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Copy(long from, Bus to)
    {
        var count = (int)Math.Clamp(Frames - from, 0, Pcm.Block);
        for (var i = (int)Math.Max(0, -from); i < count; i++)
        {
            to.Left[i] += samples[(from + i) * 2] * scale;
            to.Right[i] += samples[(from + i) * 2 + 1] * scale;
        }
    }
}
