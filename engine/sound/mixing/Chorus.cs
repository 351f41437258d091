using System.Runtime.CompilerServices;

namespace Engine.Music;

/// <summary>Two slowly swaying copies, one for each ear: one player becomes a group.</summary>
internal sealed class Chorus
{
    const int Size = 2048;
    readonly float[] line = new float[Size];
    int write;
    float sway;
    float near = 600;
    float far = 760;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Render(Bus input, Bus output)
    {
        sway = (sway + 0.6f * 2 * MathF.PI * Pcm.BlockSeconds) % (2 * MathF.PI);
        var nearStep = (600 + 190 * MathF.Sin(sway) - near) / Pcm.Block;
        var farStep = (760 + 190 * MathF.Sin(sway + 2) - far) / Pcm.Block;
        for (var i = 0; i < Pcm.Block; i++, write++, near += nearStep, far += farStep)
        {
            line[write & (Size - 1)] = 0.5f * (input.Left[i] + input.Right[i]);
            output.Left[i] += Read(near) + 0.4f * input.Left[i];
            output.Right[i] += Read(far) + 0.4f * input.Right[i];
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    float Read(float delay)
    {
        var whole = (int)delay;
        var young = line[(write - whole) & (Size - 1)];
        return young + (line[(write - whole - 1) & (Size - 1)] - young) * (delay - whole);
    }
}
