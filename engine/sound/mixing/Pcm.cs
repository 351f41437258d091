namespace Engine.Music;

/// <summary>The one form in which all sound is computed: stereo floats, a block at a time.</summary>
internal static class Pcm
{
    public const int Rate = 48000;

    /// <summary>Notes start, pitches bend and filters move once a block: every 1.3 ms, finer than an ear can tell.</summary>
    public const int Block = 64;

    public const float BlockSeconds = (float)Block / Rate;

    public static long ToFrames(double seconds) => (long)Math.Round(seconds * Rate);

    /// <summary>A factor that, applied once a block, brings a value to a hundredth within the given time.</summary>
    public static float FallPerBlock(float seconds) =>
        seconds <= 0 ? 0 : MathF.Exp(-4.6f * BlockSeconds / seconds);
}
