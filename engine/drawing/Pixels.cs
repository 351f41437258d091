using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>Looks at pictures pixel by pixel.</summary>
static class Pixels
{
    // with red or with blue first, the opacity is a pixel's highest byte
    const uint LeastOpaque = 0xff000000, MostOpaque = uint.MaxValue;

    /// <summary>What is opaque of the middle row, and as many rows above and below as are so too.</summary>
    /// <param name="scale">How many pixels make a unit.</param>
    /// <returns>In units from the lower left of a picture of that size.</returns>
    public static Rect? OpaquePart(SKImage image, Vector2 scale, Vector2 size)
    {
        using var pixels = Peek(image);
        if (pixels == null) return null;
        var (width, height) = (image.Width, image.Height);
        var middle = Row(pixels, height / 2);
        if (middle[width / 2] < LeastOpaque) return null;
        var left = middle[..(width / 2)].LastIndexOfAnyExceptInRange(LeastOpaque, MostOpaque) + 1;
        var right = middle[left..].IndexOfAnyExceptInRange(LeastOpaque, MostOpaque) is >= 0 and var run ? left + run : width;

        var (top, bottom) = (height / 2, height / 2 + 1);
        while (top > 0 && IsOpaque(top - 1)) top--;
        while (bottom < height && IsOpaque(bottom)) bottom++;

        // smoothing blends the last opaque pixel with the next one, however far the picture is stretched
        var from = new Vector2(left > 0 ? left + 0.5f : 0, bottom < height ? bottom - 0.5f : height) / scale;
        var to = new Vector2(right < width ? right - 0.5f : width, top > 0 ? top + 0.5f : 0) / scale;
        return Rect.Between(new(from.X, size.Y - from.Y), new(to.X, size.Y - to.Y));

        bool IsOpaque(int y) => !Row(pixels, y)[left..right].ContainsAnyExceptInRange(LeastOpaque, MostOpaque);
    }

    /// <summary>Whether its outermost pixels are transparent all around.</summary>
    public static bool HasClearEdges(SKImage image)
    {
        using var pixels = Peek(image);
        if (pixels == null || Row(pixels, 0).ContainsAnyExcept(0u) || Row(pixels, image.Height - 1).ContainsAnyExcept(0u)) return false;
        for (var y = 0; y < image.Height; y++)
            if (Row(pixels, y) is not [0, .., 0]) return false;
        return true;
    }

    /// <summary>Each pixel is the mean of four. The drawing library takes ten times as long for it.</summary>
    public static SKImage Halved(SKImage image)
    {
        using var whole = Peek(image) ?? throw new ArgumentException("A sheet has four bytes a pixel", nameof(image));
        var (width, height) = (image.Width, image.Height);
        using var half = new SKBitmap(whole.Info.WithSize((width + 1) / 2, (height + 1) / 2));
        using var halved = half.PeekPixels();
        for (var y = 0; y < height; y += 2)
        {
            var upper = Row(whole, y);
            var lower = Row(whole, Math.Min(y + 1, height - 1));
            var made = Row(halved, y / 2);
            for (var x = 0; x < width; x += 2)
            {
                var next = Math.Min(x + 1, width - 1);
                var sum = Spread(upper[x]) + Spread(upper[next]) + Spread(lower[x]) + Spread(lower[next]) + Spread(0x02020202);
                var mean = sum >> 2 & Spread(uint.MaxValue);
                made[x / 2] = (uint)(mean | mean >> 24);
            }
        }
        half.SetImmutable();
        return SKImage.FromBitmap(half);
    }

    /// <summary>Each of the four bytes with an empty one above it, so that all are added at once.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static ulong Spread(uint pixel) => pixel & 0x00ff00ff | (ulong)(pixel & 0xff00ff00) << 24;

    static SKPixmap? Peek(SKImage image) => image.ColorType is SKColorType.Rgba8888 or SKColorType.Bgra8888 ? image.PeekPixels() : null;

    static Span<uint> Row(SKPixmap pixels, int y) => pixels.GetPixelSpan<uint>().Slice(y * pixels.RowBytes / sizeof(uint), pixels.Width);
}
