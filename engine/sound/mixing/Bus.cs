using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine.Music;

/// <summary>One block of stereo sound on its way to the ear.</summary>
internal sealed class Bus
{
    public readonly float[] Left = new float[Pcm.Block];
    public readonly float[] Right = new float[Pcm.Block];

    public void Clear()
    {
        Array.Clear(Left);
        Array.Clear(Right);
    }

    /// <summary>Adds a block while its loudness glides, so that no change of volume clicks.</summary>
    public void Add(Bus other, float from, float to)
    {
        AddRamp(other.Left, Left, from, to);
        AddRamp(other.Right, Right, from, to);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Interleave(Span<float> output)
    {
        for (var i = 0; i < Pcm.Block; i++) (output[2 * i], output[2 * i + 1]) = (Left[i], Right[i]);
    }

    public float Energy()
    {
        var sum = Vector<float>.Zero;
        for (var i = 0; i < Pcm.Block; i += Vector<float>.Count)
        {
            var (left, right) = (new Vector<float>(Left, i), new Vector<float>(Right, i));
            sum += left * left + right * right;
        }
        return Vector.Sum(sum);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void AddRamp(float[] source, float[] target, float from, float to)
    {
        var step = (to - from) / Pcm.Block;
        var gain = Vector.CreateSequence(from, step);
        var onward = new Vector<float>(step * Vector<float>.Count);
        for (var i = 0; i < Pcm.Block; i += Vector<float>.Count, gain += onward)
            (new Vector<float>(target, i) + new Vector<float>(source, i) * gain).CopyTo(target, i);
    }
}
