using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine.Music;

/// <summary>A string: a burst of noise that runs round and round and loses its sharpness on the way.</summary>
internal sealed class PluckedString
{
    const int Size = 2048;
    readonly float[] loop = new float[Size];
    int write;
    float last;
    float delay;
    float keep;
    float dull;

    public void Start(float hertz, Layer layer, uint seed)
    {
        hertz = Math.Max(hertz, 30);
        dull = 0.5f * (1 - layer.Bright * 0.8f);
        delay = Pcm.Rate / hertz - dull;
        // lower strings ring longer, as on a harp
        var seconds = layer.Ring * MathF.Pow(262 / hertz, 0.5f);
        keep = MathF.Exp(-6.9f / (seconds * hertz));
        write = 0;
        last = 0;
        Array.Clear(loop);
        Strike((int)delay + 1, layer.Bright, seed);
    }

    void Strike(int length, float bright, uint seed)
    {
        float soft = 0, mean = 0;
        var seeds = Wave.Seeds(seed);
        for (var i = 0; i < length; i += 8) Wave.Noise(ref seeds).CopyTo(loop, i);
        for (var i = 0; i < length; i++)
        {
            soft += (loop[i] - soft) * (0.15f + 0.85f * bright);
            loop[i] = soft;
            mean += soft;
        }
        // what is left of a constant push would ring as a thump
        mean /= length;
        for (var i = 0; i < length; i++) loop[i] -= mean;
        write = length;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Render(Span<float> output)
    {
        var whole = (int)delay;
        var part = delay - whole;
        for (var i = 0; i < output.Length; i++)
        {
            var near = loop[(write - whole) & (Size - 1)];
            var far = loop[(write - whole - 1) & (Size - 1)];
            var value = near + (far - near) * part;
            var next = keep * (value + (last - value) * dull);
            last = value;
            loop[write & (Size - 1)] = next;
            write++;
            output[i] = value;
        }
    }
}
