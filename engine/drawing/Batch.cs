using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Collects triangles that take their pixels from one sheet, to draw them in one go.</summary>
sealed class Batch
{
    // corners are counted in 16 bits
    const int Most = 65_536;
    const uint White = uint.MaxValue;
    const int Many = -1;

    // Without colours, each pixel costs a tenth less, but each corner more: measured with 1,000 large and 10,000 small sprites.
    const int FewCorners = 4096;

    readonly SKPaint paint = new();
    Vector2[] places = new Vector2[1024], coords = new Vector2[1024];
    uint[] colors = new uint[1024];
    ushort[] corners = new ushort[1536];
    int count, cornerCount;
    Sheet? sheet;
    SKShader? look;
    int sizes;
    bool isExact, additive;

    public bool IsEmpty => count == 0;

    /// <summary>Lets triangles join those that are waiting, if they go together.</summary>
    /// <param name="through">Changes the sheet's pixels on their way; usually nothing does.</param>
    /// <param name="halved">See <see cref="Sheet.Shader"/>, for <paramref name="exact"/> too.</param>
    public bool Takes(Sheet from, SKShader? through, int halved, bool exact, bool add, int more)
    {
        if (count == 0) (sheet, look, sizes, isExact, additive) = (from, through, halved, exact, add);
        else if (sheet != from || look != through || additive != add || count + more > Most) return false;
        if (sizes != halved) sizes = Many;
        isExact &= exact;
        return true;
    }

    /// <summary>Room for a part of a mesh; its corners are counted from <see cref="First"/>.</summary>
    public int Add(int morePlaces, int moreCorners, out Span<Vector2> newPlaces, out Span<Vector2> newCoords, out Span<uint> newColors,
        out Span<ushort> newCorners)
    {
        if (count + morePlaces > places.Length) Grow(count + morePlaces);
        if (cornerCount + moreCorners > corners.Length) Array.Resize(ref corners, Math.Max(corners.Length * 2, cornerCount + moreCorners));
        var first = count;
        newPlaces = places.AsSpan(first, morePlaces);
        newCoords = coords.AsSpan(first, morePlaces);
        newColors = colors.AsSpan(first, morePlaces);
        newCorners = corners.AsSpan(cornerCount, moreCorners);
        count += morePlaces;
        cornerCount += moreCorners;
        return first;
    }

    /// <summary>Puts what has been collected on the picture.</summary>
    public void Draw(SKCanvas canvas, long frame)
    {
        if (count == 0) return;
        sheet!.LastDrawn = frame;
        paint.Shader = look ?? (sizes == Many ? sheet.AnySize : sheet.Shader(sizes, isExact));
        paint.BlendMode = additive ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        var tints = colors.AsSpan(0, count);
        if (count <= FewCorners && tints.IndexOfAnyExcept(White) < 0) tints = [];
        SkiaCalls.DrawTriangles(canvas, paint, places.AsSpan(0, count), coords.AsSpan(0, count), tints, corners.AsSpan(0, cornerCount));
        (count, cornerCount) = (0, 0);
    }

    void Grow(int wanted)
    {
        var size = Math.Max(places.Length * 2, wanted);
        Array.Resize(ref places, size);
        Array.Resize(ref coords, size);
        Array.Resize(ref colors, size);
    }
}
