using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Finds where nothing is seen through a picture.</summary>
static class Opaque
{
    // with red or with blue first, the opacity is a pixel's highest byte
    const uint Least = 0xff000000, Most = uint.MaxValue;

    /// <summary>What is opaque of the middle row, and as many rows above and below as are so too.</summary>
    /// <param name="scale">How many pixels make a unit.</param>
    /// <returns>In units from the lower left of a picture of that size.</returns>
    public static Rect? Part(SKImage image, Vector2 scale, Vector2 size)
    {
        using var pixels = image.PeekPixels();
        if (pixels is not { ColorType: SKColorType.Rgba8888 or SKColorType.Bgra8888 }) return null;
        var (width, height) = (image.Width, image.Height);
        var middle = Row(height / 2);
        if (middle[width / 2] < Least) return null;
        var left = middle[..(width / 2)].LastIndexOfAnyExceptInRange(Least, Most) + 1;
        var right = middle[left..].IndexOfAnyExceptInRange(Least, Most) is >= 0 and var run ? left + run : width;

        var (top, bottom) = (height / 2, height / 2 + 1);
        while (top > 0 && IsOpaque(top - 1)) top--;
        while (bottom < height && IsOpaque(bottom)) bottom++;

        // smoothing blends the last opaque pixel with the next one, however far the picture is stretched
        var from = new Vector2(left > 0 ? left + 0.5f : 0, bottom < height ? bottom - 0.5f : height) / scale;
        var to = new Vector2(right < width ? right - 0.5f : width, top > 0 ? top + 0.5f : 0) / scale;
        return Rect.Between(new(from.X, size.Y - from.Y), new(to.X, size.Y - to.Y));

        ReadOnlySpan<uint> Row(int y) => pixels.GetPixelSpan<uint>().Slice(y * pixels.RowBytes / sizeof(uint), width);
        bool IsOpaque(int y) => !Row(y)[left..right].ContainsAnyExceptInRange(Least, Most);
    }
}
