/*
 * Generates one layer of a sounding note, one block of Pcm.Block samples per Render call. Render
 * picks the wave by the layer's kind and writes eight samples at a time through Wave, handing
 * frequency modulation to RenderFm. Phase, second, seeds and depth carry over from block to block,
 * so calls must run in order on the same stored struct; on a copy their progress is lost.
 */
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine.Music;

/// <summary>Where a layer of a sounding note stands.</summary>
internal struct Tone(Layer layer, float hertz, uint seed)
{
    readonly float calm = layer.Calm > 0 ? Pcm.FallPerBlock(layer.Calm) : 1;
    Vector256<uint> seeds = Wave.Seeds(seed);
    /// <summary>
    /// Turns radians into turns, the unit RenderFm adds to a phase: 6.28 becomes about 1.
    /// </summary>
    float depth = layer.Depth / (2 * MathF.PI);
    int second;

    public readonly float Hertz = hertz;
    public readonly float Fade = layer.Fade > 0 ? Pcm.FallPerBlock(layer.Fade) : 1;
    public float Level = 1;
    public int Phase;

    /// <summary>Which of the voice's strings the layer plucks.</summary>
    public int String;

    /// <summary>
    /// Overwrites output rather than adding to it, and applies neither Level nor Fade. The pitch
    /// comes from the argument, not from Hertz, and may change between blocks without a jump, as
    /// Phase runs on.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Render(Layer layer, float hertz, float[] output)
    {
        var step = Wave.Step(hertz);
        var turn = hertz / Pcm.Rate;
        switch (layer.Kind)
        {
            case LayerKind.Sine:
                for (var i = 0; i < Pcm.Block; i += 8, Phase += 8 * step) Wave.Sine(Wave.Phases(Phase, step)).CopyTo(output, i);
                break;
            case LayerKind.Triangle:
                for (var i = 0; i < Pcm.Block; i += 8, Phase += 8 * step) Wave.Triangle(Wave.Phases(Phase, step)).CopyTo(output, i);
                break;
            case LayerKind.Saw:
                for (var i = 0; i < Pcm.Block; i += 8, Phase += 8 * step) Wave.Saw(Wave.Phases(Phase, step), turn).CopyTo(output, i);
                break;
            // Width is a part of a turn: 0.25 shifts the second saw by 1073741824, a quarter of
            // the 32-bit range.
            case LayerKind.Pulse:
                // two saws, one of them late and upside down
                var late = Vector256.Create((int)(long)(layer.Width * 4294967296.0));
                for (var i = 0; i < Pcm.Block; i += 8, Phase += 8 * step)
                {
                    var phases = Wave.Phases(Phase, step);
                    (0.6f * (Wave.Saw(phases, turn) - Wave.Saw(phases + late, turn))).CopyTo(output, i);
                }
                break;
            case LayerKind.Noise:
                for (var i = 0; i < Pcm.Block; i += 8) Wave.Noise(ref seeds).CopyTo(output, i);
                break;
            case LayerKind.Fm:
                RenderFm(layer, step, output);
                break;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void RenderFm(Layer layer, int step, float[] output)
    {
        var by = (int)(long)(step * (double)layer.By);
        for (var i = 0; i < Pcm.Block; i += 8, Phase += 8 * step, second += 8 * by)
        {
            var shaken = Wave.Sine(Wave.Phases(second, by)) * depth;
            // Whole turns don't alter a sine, so only the rest is kept, at most half a turn either
            // way: 1.25 turns become 0.25. Without this, deep modulation would exceed the range of
            // an int.
            var shift = Vector256.ConvertToInt32((shaken - Vector256.Round(shaken)) * 4294967296f);
            Wave.Sine(Wave.Phases(Phase, step) + shift).CopyTo(output, i);
        }
        // Falls once per block, so the depth is constant within one; a calm of 1 keeps it for
        // good.
        depth *= calm;
    }
}
