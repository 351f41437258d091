/*
 * Filters one sample per call for a caller that has set the edge with one of the Tune methods.
 * Low, Band and High all go through Step, which moves the two memories on, so a sample should be
 * given to just one of them. Tuning leaves the memories alone and may happen in mid sound; Reset
 * clears them for a new one.
 */
namespace Engine.Music;

/// <summary>A filter with two memories that stays calm while its edge moves. Gives low, band and high at once.</summary>
internal struct Resonator
{
    float first;
    float second;
    float gain;
    float damping;
    float scale;

    public void Tune(float hertz, float peak)
    {
        // The tangent runs off to infinity at half the rate, so the edge stops at 0.45 of it.
        gain = MathF.Tan(MathF.PI * Math.Clamp(hertz, 20, Pcm.Rate * 0.45f) / Pcm.Rate);
        // Peak 0 gives damping 2, peak 1 gives 0.1, which still lets the ringing die away.
        damping = 2 - 1.9f * Math.Clamp(peak, 0, 1);
        scale = 1 / (1 + gain * (gain + damping));
    }

    public void TuneLike(Resonator other) => (gain, damping, scale) = (other.gain, other.damping, other.scale);

    /// <summary>For vowels: `sharpness` is the centre over the width.</summary>
    public void TuneBand(float hertz, float sharpness)
    {
        gain = MathF.Tan(MathF.PI * Math.Clamp(hertz, 20, Pcm.Rate * 0.45f) / Pcm.Rate);
        // Sharpness 10 gives damping 0.1. It must be above 0, or Band would multiply 0 by
        // infinity.
        damping = 1 / sharpness;
        scale = 1 / (1 + gain * (gain + damping));
    }

    public void Reset() => first = second = 0;

    public float Low(float input)
    {
        Step(input, out _, out var low);
        return low;
    }

    public float Band(float input)
    {
        Step(input, out var band, out _);
        // The bare band grows as damping shrinks; this brings its centre back to the level of the
        // input.
        return band * damping;
    }

    public float High(float input)
    {
        Step(input, out var band, out var low);
        return input - damping * band - low;
    }

    /// <summary>
    /// Band comes from the old memories, low from the new band, and the memories change last. From
    /// rest with gain 1 and damping 1, scale is 1/3: input 1 gives band 1/3 and low 1/3, and both
    /// memories become 2/3.
    /// </summary>
    void Step(float input, out float band, out float low)
    {
        band = scale * (first + gain * (input - second));
        low = second + gain * band;
        first = 2 * band - first;
        second = 2 * low - second;
    }
}
