using System.Numerics;

namespace Engine;

/// <summary>A sprite's rectangle in the sheet that holds its pixels, ready to be drawn again and again.</summary>
/// <param name="From">Upper left corner in the sheet, the smoothing rim included.</param>
/// <param name="To">Lower right corner.</param>
/// <param name="RimMin">How far the rim reaches beyond the sprite at the left and the bottom, as parts of its size.</param>
/// <param name="RimMax">The same at the right and the top.</param>
sealed record Cut(Patch Patch, Vector2 From, Vector2 To, Vector2 RimMin, Vector2 RimMax)
{
    public static Cut Of(Patch patch, Vector2 texture, Rect source)
    {
        var from = patch.Corner + new Vector2(source.X, texture.Y - source.Top) * patch.Scale;
        var to = patch.Corner + new Vector2(source.Right, texture.Y - source.Y) * patch.Scale;
        if (!patch.Rim) return new Cut(patch, from, to, default, default);

        // only at the texture's own edges: elsewhere the next pixel belongs to another picture
        var min = new Vector2(source.X <= 0 ? 1 : 0, source.Y <= 0 ? 1 : 0);
        var max = new Vector2(source.Right >= texture.X ? 1 : 0, source.Top >= texture.Y ? 1 : 0);
        var pixels = to - from;
        return new Cut(patch, from - new Vector2(min.X, max.Y), to + new Vector2(max.X, min.Y), min / pixels, max / pixels);
    }
}
