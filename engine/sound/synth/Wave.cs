using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine.Music;

/// <summary>
/// The basic waves, eight samples at a time. A phase is a whole turn of a 32-bit number, so it wraps by itself.
/// Always eight, whatever the processor offers, so that every machine hears the same.
/// </summary>
internal static class Wave
{
    static readonly Vector256<int> Counting = Vector256.Create(0, 1, 2, 3, 4, 5, 6, 7);

    public static int Step(float hertz) => (int)(long)(hertz * (4294967296.0 / Pcm.Rate));

    /// <summary>The phases of the next eight samples.</summary>
    public static Vector256<int> Phases(int phase, int step) => Vector256.Create(phase) + Counting * step;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector256<float> Sine(Vector256<int> phase)
    {
        // half a turn is a parabola, bent three times into shape; the error lies 95 dB below
        var x = Vector256.ConvertToSingle(phase) * (1f / 2147483648f);
        var arc = x * (Vector256<float>.One - Vector256.Abs(x));
        var size = Vector256.Abs(arc);
        return arc * (Vector256.Create(3.141875f) + size * (Vector256.Create(3.1312953f) + size * 1.2036408f));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector256<float> Triangle(Vector256<int> phase) =>
        Vector256.Abs(Vector256.ConvertToSingle(phase)) * (2f / 2147483648f) - Vector256<float>.One;

    /// <summary>
    /// A saw whose jump is rounded off over two samples, which keeps high notes free of whistling. `turn` is the part of
    /// a turn that a sample takes.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector256<float> Saw(Vector256<int> phase, float turn)
    {
        var one = Vector256<float>.One;
        var at = Vector256.ConvertToSingle(phase >>> 8) * (1f / 16777216f);
        var after = Vector256.Max(one - at / turn, Vector256<float>.Zero);
        var before = Vector256.Max(one - (one - at) / turn, Vector256<float>.Zero);
        return at + at - one + after * after - before * before;
    }

    public static Vector256<uint> Seeds(uint seed)
    {
        var seeds = Vector256<uint>.Zero;
        for (var i = 0; i < 8; i++) seeds = seeds.WithElement(i, (seed = seed * 1664525 + 1013904223) | 1);
        return seeds;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector256<float> Noise(ref Vector256<uint> seeds)
    {
        seeds ^= seeds << 13;
        seeds ^= seeds >>> 17;
        seeds ^= seeds << 5;
        return Vector256.ConvertToSingle(seeds.AsInt32()) * (1f / 2147483648f);
    }
}
