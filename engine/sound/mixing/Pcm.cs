namespace Engine.Music;

/// The one form in which all sound is computed: stereo floats, a block at a time.
internal static class Pcm
{
    public const int Rate = 48000;

    /// Notes start, pitches bend and filters move once a block: every 1.3 ms, finer than an ear can tell.
    public const int Block = 64;

    public const float BlockSeconds = (float)Block / Rate;

    public static long ToFrames(double seconds) => (long)Math.Round(seconds * Rate);

    /// A factor that, applied once a block, brings a value to a hundredth within the given time.
    public static float FallPerBlock(float seconds) =>
        seconds <= 0 ? 0 : MathF.Exp(-4.6f * BlockSeconds / seconds);
}
