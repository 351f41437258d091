using System.Runtime.CompilerServices;

namespace Engine.Music;

/// Single samples of the basic waves. A phase is a whole turn of a 32-bit number, so it wraps by itself.
internal static class Wave
{
    private const int TableBits = 11;
    private const int FractionBits = 32 - TableBits;
    private static readonly float[] Sines = MakeSines();

    private static float[] MakeSines()
    {
        var table = new float[(1 << TableBits) + 1];
        for (var i = 0; i < table.Length; i++)
            table[i] = (float)Math.Sin(2 * Math.PI * i / (1 << TableBits));
        return table;
    }

    public static uint Step(float hertz) => (uint)(long)(hertz * (4294967296.0 / Pcm.Rate));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Sine(uint phase)
    {
        var index = (int)(phase >> FractionBits);
        var part = (int)(phase & ((1 << FractionBits) - 1)) * (1f / (1 << FractionBits));
        var value = Sines[index];
        return value + (Sines[index + 1] - value) * part;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Triangle(uint phase)
    {
        var ramp = (int)phase * (1f / 2147483648f);
        return 2 * MathF.Abs(ramp) - 1;
    }

    /// A saw whose jump is rounded off over two samples, which keeps high notes free of whistling.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Saw(uint phase, float turn)
    {
        var at = (int)(phase >> 8) * (1f / 16777216f);
        return 2 * at - 1 - Rounding(at, turn);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Rounding(float at, float turn)
    {
        if (at < turn)
        {
            at /= turn;
            return at + at - at * at - 1;
        }
        if (at > 1 - turn)
        {
            at = (at - 1) / turn;
            return at * at + at + at + 1;
        }
        return 0;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Noise(ref uint seed)
    {
        seed ^= seed << 13;
        seed ^= seed >> 17;
        seed ^= seed << 5;
        return (int)seed * (1f / 2147483648f);
    }
}
