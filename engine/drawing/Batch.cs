using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Collects triangles that take their pixels from one sheet, to draw them in one go.</summary>
sealed class Batch : IDisposable
{
    // corners are counted in 16 bits
    const int Most = 65_536;

    readonly SKPaint paint = new();
    Vector2[] places = new Vector2[1024], coords = new Vector2[1024];
    uint[] colors = new uint[1024];
    ushort[] corners = new ushort[1536];
    int count, cornerCount;
    Sheet? sheet;
    SKShader? look;
    bool reduced, additive;

    public bool IsEmpty => count == 0;

    /// <summary>Whether such triangles can join those that are waiting.</summary>
    public bool Takes(Sheet from, SKShader? through, bool reduce, bool add, int more) =>
        count == 0 || sheet == from && look == through && reduced == reduce && additive == add && count + more <= Most;

    /// <param name="through">Changes the sheet's pixels on their way; usually nothing does.</param>
    public void Begin(Sheet from, SKShader? through, bool reduce, bool add) => (sheet, look, reduced, additive) = (from, through, reduce, add);

    /// <summary>Room for a part of a mesh; its corners are counted from <see cref="First"/>.</summary>
    public int Add(int morePlaces, int moreCorners, out Span<Vector2> newPlaces, out Span<Vector2> newCoords, out Span<uint> newColors, out Span<ushort> newCorners)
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
    public void Draw(SKCanvas canvas)
    {
        if (count == 0) return;
        paint.Shader = look ?? sheet!.Shader(reduced);
        paint.BlendMode = additive ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        SkiaCalls.DrawTriangles(canvas, paint, places.AsSpan(0, count), coords.AsSpan(0, count), colors.AsSpan(0, count), corners.AsSpan(0, cornerCount));
        (count, cornerCount) = (0, 0);
    }

    void Grow(int wanted)
    {
        var size = Math.Max(places.Length * 2, wanted);
        Array.Resize(ref places, size);
        Array.Resize(ref coords, size);
        Array.Resize(ref colors, size);
    }

    public void Dispose() => paint.Dispose();
}
