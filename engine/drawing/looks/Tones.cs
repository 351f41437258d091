using SkiaSharp;

namespace Engine;

/// <summary>
/// What a look without a program of its own does to colours: it greys them, makes them vivid, lets them glow, or
/// fills the shape with white.
/// </summary>
static class Tones
{
    static readonly float[] light = [0.3f, 0.59f, 0.11f];

    /// <summary>Nothing when the colours stay as they are.</summary>
    public static SKColorFilter? Filter(Material material)
    {
        var (grey, vivid, glow, fill) =
            (material.GetNumber("_Grey"), material.GetNumber("_Vivid"), material.GetNumber("_GlowRatio"), material.GetNumber("_Fill"));
        var tint = material.Tint;
        if ((grey, vivid, glow, fill) == (0, 0, 1, 0) && tint == Color.White) return null;

        // colours keep this much of their own and get that much of their light; the vivid ones leave the grey behind
        var own = (1 - grey) * (1 + 0.32f * vivid);
        var common = grey - 0.29f * vivid * (1 - grey);
        ReadOnlySpan<float> tints = [tint.R, tint.G, tint.B];
        var matrix = new float[20];
        for (var row = 0; row < 3; row++)
        {
            for (var from = 0; from < 3; from++)
                matrix[row * 5 + from] = ((row == from ? own : 0) + common * light[from]) * glow * (1 - fill) * tints[row];
            matrix[row * 5 + 4] = fill * tints[row];
        }
        matrix[18] = tint.A;
        return SKColorFilter.CreateColorMatrix(matrix);
    }
}
