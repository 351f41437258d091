using System.Runtime.CompilerServices;

namespace Engine.Music;

/// <summary>The hall that all sounds share: eight paths of different length that feed one another.</summary>
internal sealed class Room
{
    const int Paths = 8;
    const int Size = 4096;
    static readonly int[] Lengths = [1187, 1423, 1601, 1867, 2053, 2251, 2399, 2617];

    readonly float[] lines = new float[Paths * Size];
    readonly float[] dark = new float[Paths];
    readonly float[] returns = new float[Paths];
    readonly float[] keep;
    int write;

    public Room(float seconds) => keep = [.. Lengths.Select(length => MathF.Pow(0.001f, length / (seconds * Pcm.Rate)))];

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Render(Bus input, Bus output)
    {
        for (var i = 0; i < Pcm.Block; i++, write++)
        {
            float sum = 0;
            for (var path = 0; path < Paths; path++)
            {
                var value = lines[path * Size + ((write - Lengths[path]) & (Size - 1))];
                // high tones are swallowed by curtains and seats
                dark[path] += (value - dark[path]) * 0.55f;
                sum += returns[path] = dark[path] * keep[path];
            }
            output.Left[i] += 0.5f * (returns[0] - returns[2] + returns[4] - returns[6]);
            output.Right[i] += 0.5f * (returns[1] - returns[3] + returns[5] - returns[7]);
            // each path receives itself less a quarter of all: nothing is lost or gained in the exchange
            sum *= 2f / Paths;
            for (var path = 0; path < Paths; path++)
            {
                var fresh = (path & 1) == 0 ? input.Left[i] : input.Right[i];
                lines[path * Size + (write & (Size - 1))] = returns[path] - sum + fresh;
            }
        }
    }
}
