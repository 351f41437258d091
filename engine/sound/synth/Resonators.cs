using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine.Music;

/// <summary>
/// Four filters in one stride, each with two memories that stay calm while its edge moves: left and right of a note,
/// or the four hollows of a mouth.
/// </summary>
internal struct Resonators
{
    Vector128<float> first, second, gain, damping, scale;

    public void Reset() => first = second = Vector128<float>.Zero;

    /// <summary>Sets one filter. The damping runs from 2, dull, towards 0, where it rings.</summary>
    public void Tune(int which, float hertz, float dampingOfOne)
    {
        var edge = MathF.Tan(MathF.PI * Math.Clamp(hertz, 20, Pcm.Rate * 0.45f) / Pcm.Rate);
        gain = gain.WithElement(which, edge);
        damping = damping.WithElement(which, dampingOfOne);
        scale = scale.WithElement(which, 1 / (1 + edge * (edge + dampingOfOne)));
    }

    /// <summary>Filters left by the first filter and right by the second.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Filter(Bus bus, FilterKind kind)
    {
        // what the loop changes must lie in registers: each sample waits for the one before it
        var one = first;
        var two = second;
        var edge = gain;
        var loss = damping;
        var size = scale;
        var keepInput = kind == FilterKind.High ? Vector128<float>.One : Vector128<float>.Zero;
        var keepBand = kind == FilterKind.Low ? Vector128<float>.Zero : kind == FilterKind.High ? -loss : loss;
        var keepLow =
            kind == FilterKind.Low ? Vector128<float>.One : kind == FilterKind.High ? -Vector128<float>.One : Vector128<float>.Zero;
        var (left, right) = (bus.Left, bus.Right);
        for (var i = 0; i < Pcm.Block; i++)
        {
            var input = Vector128.Create(left[i], right[i], 0, 0);
            var band = size * (one + edge * (input - two));
            var low = two + edge * band;
            one = band + band - one;
            two = low + low - two;
            var result = keepInput * input + keepBand * band + keepLow * low;
            left[i] = result[0];
            right[i] = result[1];
        }
        (first, second) = (one, two);
    }

    /// <summary>Lets a buzz resonate in the first three and air in the fourth, and adds them up by weight.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Resonate(float[] buzz, float[] air, Vector128<float> weights, float[] output)
    {
        var one = first;
        var two = second;
        var edge = gain;
        var size = scale;
        weights *= damping;
        for (var i = 0; i < Pcm.Block; i++)
        {
            var band = size * (one + edge * (Vector128.Create(buzz[i], buzz[i], buzz[i], air[i]) - two));
            var low = two + edge * band;
            one = band + band - one;
            two = low + low - two;
            output[i] = Vector128.Dot(band, weights);
        }
        (first, second) = (one, two);
    }
}
