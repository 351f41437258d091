using System.Runtime.CompilerServices;

namespace Engine.Music;

/// <summary>Answers from the other side, a little darker each time.</summary>
internal sealed class Echo(int frames)
{
    readonly int delay = Math.Clamp(frames, Pcm.Block, 2 * Pcm.Rate);
    readonly float[] left = new float[Math.Clamp(frames, Pcm.Block, 2 * Pcm.Rate)];
    readonly float[] right = new float[Math.Clamp(frames, Pcm.Block, 2 * Pcm.Rate)];
    int at;
    float darkLeft;
    float darkRight;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Render(Bus input, Bus output, Bus room)
    {
        for (var i = 0; i < Pcm.Block; i++)
        {
            var (l, r) = (left[at], right[at]);
            output.Left[i] += l;
            output.Right[i] += r;
            room.Left[i] += 0.3f * l;
            room.Right[i] += 0.3f * r;
            darkLeft += (l - darkLeft) * 0.35f;
            darkRight += (r - darkRight) * 0.35f;
            left[at] = 0.8f * input.Left[i] + 0.2f * input.Right[i] + 0.42f * darkRight;
            right[at] = 0.2f * input.Left[i] + 0.35f * input.Right[i] + 0.42f * darkLeft;
            if (++at == delay) at = 0;
        }
    }
}
