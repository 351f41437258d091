using System.Runtime.CompilerServices;

namespace Engine.Music;

/// Two slowly swaying copies, one for each ear: one player becomes a group.
internal sealed class Chorus
{
    private const int Size = 2048;
    private readonly float[] line = new float[Size];
    private int write;
    private uint sway;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Render(Bus input, Bus output)
    {
        var step = Wave.Step(0.6f);
        for (var i = 0; i < Pcm.Block; i++, write++, sway += step)
        {
            line[write & (Size - 1)] = 0.5f * (input.Left[i] + input.Right[i]);
            output.Left[i] += Read(600 + 190 * Wave.Sine(sway)) + 0.4f * input.Left[i];
            output.Right[i] += Read(760 + 190 * Wave.Sine(sway + 0x50000000)) + 0.4f * input.Right[i];
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private float Read(float delay)
    {
        var whole = (int)delay;
        var near = line[(write - whole) & (Size - 1)];
        return near + (line[(write - whole - 1) & (Size - 1)] - near) * (delay - whole);
    }
}
