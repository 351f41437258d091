using System.Numerics;

namespace Engine;

/// <summary>A sprite's rectangle in the sheet that holds its pixels, ready to be drawn again and again.</summary>
/// <param name="From">Upper left corner in the sheet, the smoothing rim included.</param>
/// <param name="To">Lower right corner.</param>
/// <param name="RimMin">How far the rim reaches beyond the sprite at the left and the bottom, as parts of its size.</param>
/// <param name="RimMax">The same at the right and the top.</param>
/// <param name="Pixels">Its size without the rim.</param>
/// <param name="Halves">How often it can be halved before its edges lie within pixels; below 0 if they do from the start.</param>
sealed record Cut(Patch Patch, Vector2 From, Vector2 To, Vector2 RimMin, Vector2 RimMax, Vector2 Pixels, int Halves)
{
    // Between the middles of the last pixel and the next, transparent one, the picture fades out. A little less than that
    // distance, or a picture copied one for one would get a row of nothing all around.
    public const float Rim = 0.45f;

    public static Cut Of(Patch patch, Vector2 texture, Rect source)
    {
        var from = patch.Corner + new Vector2(source.X, texture.Y - source.Top) * patch.Scale;
        var to = patch.Corner + new Vector2(source.Right, texture.Y - source.Y) * patch.Scale;
        var (pixels, halves) = (to - from, -1);
        for (var (a, b) = (from, to); halves < Sheet.MostHalved && a == Vector2.Round(a) && b == Vector2.Round(b); (a, b) = (a / 2, b / 2))
            halves++;
        if (!patch.Rim) return new Cut(patch, from, to, default, default, pixels, halves);

        // only at the texture's own edges: elsewhere the next pixel belongs to another picture
        var min = new Vector2(source.X <= 0 ? Rim : 0, source.Y <= 0 ? Rim : 0);
        var max = new Vector2(source.Right >= texture.X ? Rim : 0, source.Top >= texture.Y ? Rim : 0);
        return new Cut(patch, from - new Vector2(min.X, max.Y), to + new Vector2(max.X, min.Y), min / pixels, max / pixels, pixels, halves);
    }
}
