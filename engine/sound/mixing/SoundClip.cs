using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Music;

/// <summary>Sound that is computed or read once and then only copied. Kept in 16 bits, half the size of floats.</summary>
internal sealed class SoundClip(short[] samples, float scale, float room)
{
    const int LongestSeconds = 20;
    static readonly Category Silent = new("", 0, 0);

    public static readonly SoundClip Nothing = new([], 0, 0);

    public int Frames => samples.Length / 2;

    /// <summary>The share that goes to the common room.</summary>
    public float Room => room;

    public static unsafe SoundClip Render(Tune tune)
    {
        // not the collector's memory: a sheet's effects would leave fifty megabytes of holes in it
        const int most = LongestSeconds * Pcm.Rate * 2;
        var memory = NativeMemory.Alloc(most, sizeof(float));
        try { return Render(tune, new Span<float>(memory, most)); }
        finally { NativeMemory.Free(memory); }
    }

    static SoundClip Render(Tune tune, Span<float> sound)
    {
        var player = new ScorePlayer(tune, mostVoices: 24) { Category = Silent };
        var (dry, send) = (new Bus(), new Bus());
        float loud = 0, roomy = 0;
        var length = 0;
        for (var more = true; more && length + 2 * Pcm.Block <= sound.Length; length += 2 * Pcm.Block)
        {
            dry.Clear();
            send.Clear();
            more = player.Render(dry, send);
            dry.Interleave(sound[length..]);
            loud += dry.Energy();
            roomy += send.Energy();
        }
        return From(sound[..length], loud > 0 ? MathF.Sqrt(roomy / loud) : 0);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static SoundClip From(ReadOnlySpan<float> sound, float room)
    {
        var peak = 1e-6f;
        foreach (var value in sound) peak = Math.Max(peak, MathF.Abs(value));
        var samples = new short[sound.Length];
        for (var i = 0; i < samples.Length; i++) samples[i] = (short)(sound[i] / peak * short.MaxValue);
        return new(samples, peak / short.MaxValue, room);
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
