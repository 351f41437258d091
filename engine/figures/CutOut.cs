using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A piece of a figure on its texture, without the empty margins that drawings have: they would cost as much as what is seen.
/// </summary>
/// <param name="Source">In the image's pixels.</param>
/// <param name="Joint">From the upper left corner of that.</param>
sealed record CutOut(string Name, SKImage Image, SKRectI Source, Vector2 Joint)
{
    /// <summary>Nothing for a piece that is empty on this texture.</summary>
    /// <param name="scale">Pixels for a unit of the page.</param>
    public static CutOut? Of(string name, in AtlasPiece piece, AtlasPage page, SKImage image, SKPixmap pixels, float scale)
    {
        // pictures count downwards
        var topLeft = new Vector2(piece.Place.X, page.Size.Y - piece.Place.Top);
        var place = Rect.Between(topLeft * scale, new Vector2(piece.Place.Right, page.Size.Y - piece.Place.Y) * scale);
        var wholePixels = new SKRectI((int)place.X, (int)place.Y, (int)MathF.Ceiling(place.Right), (int)MathF.Ceiling(place.Top));
        var bounds = SKRectI.Intersect(wholePixels, SKRectI.Create(image.Width, image.Height));
        if (Trim(pixels, bounds) is not { } seen) return null;
        var joint = new Vector2(piece.Place.X + piece.Joint.X, page.Size.Y - piece.Place.Y - piece.Joint.Y) * scale;
        return new CutOut(name, image, seen, joint - new Vector2(seen.Left, seen.Top));
    }

    static SKRectI? Trim(SKPixmap pixels, SKRectI bounds)
    {
        var all = pixels.GetPixelSpan<uint>();
        var left = bounds.Right;
        var top = bounds.Bottom;
        var right = bounds.Left;
        var bottom = bounds.Top;
        for (var y = bounds.Top; y < bounds.Bottom; y++)
        {
            var row = all.Slice(y * pixels.Width + bounds.Left, bounds.Width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            left = Math.Min(left, bounds.Left + first);
            right = Math.Max(right, bounds.Left + row.LastIndexOfAnyExcept(0u) + 1);
            (top, bottom) = (Math.Min(top, y), y + 1);
        }
        return right > left ? new SKRectI(left, top, right, bottom) : null;
    }
}
