using System.Numerics;

namespace Engine;

/// <summary>A picture, or a rectangle out of one, with the point that it is placed by.</summary>
/// <param name="source">In units of the texture, from its lower left corner.</param>
/// <param name="pivot">Where its origin lies, as parts of its size from the lower left.</param>
/// <param name="border">What stays unstretched, in units: left, bottom, right, top.</param>
public sealed class Sprite(Texture texture, Rect source, Vector2 pivot, Vector4 border = default)
{
    public const float UnitsPerWorldUnit = 100;

    // a little stretching isn't seen; what is stretched very far, or to a large size, is a light and meant to be soft
    const float UnseenStretch = 1.2f, MostStretch = 4, LargestFine = 540;

    Dictionary<float, Sprite>? finer;

    public Sprite(Texture texture) : this(texture, new Rect(0, 0, texture.Size.X, texture.Size.Y), new Vector2(0.5f)) { }

    public string Name { get; set; } = texture.Name;
    public Texture Texture => texture;
    public Rect Source => source;
    public Vector2 Size => source.Size;
    public Vector2 Pivot => pivot;
    public Vector4 Border => border;

    /// <summary>Where its pixels lie among those that are in use.</summary>
    internal Cut? Cut { get; set; }

    /// <summary>Itself, or a twin with more pixels if it would blur at that size.</summary>
    internal Sprite SharpAt(Vector2 shown)
    {
        var stretch = MathF.Min(shown.X / Size.X, shown.Y / Size.Y);
        if (stretch is not (> UnseenStretch and <= MostStretch) || border != default || Size != texture.Size) return this;
        // in steps, so that a rectangle that grows doesn't have it drawn anew in each frame
        var times = MathF.Ceiling(stretch * 2) / 2;
        if (MathF.Max(Size.X, Size.Y) * times > LargestFine) return this;
        finer ??= [];
        return finer.TryGetValue(times, out var twin) ? twin : finer[times] = new(texture.Finer(times), source, pivot) { Name = Name };
    }

    /// <summary>Where it is certainly opaque when it is stretched over a place; known once it has been drawn.</summary>
    internal Rect? SolidIn(in Rect place)
    {
        if (texture.Solid is not { } opaque) return null;
        var solid = opaque.Intersect(source);
        var (low, high) = (new Vector2(border.X, border.Y), new Vector2(border.Z, border.W));
        var stretch = Vector2.Max(Vector2.One, (place.Size - low - high) / (Size - low - high));
        var min = place.Min + Stretched(solid.Min - source.Min, low);
        var max = place.Max - Stretched(source.Max - solid.Max, high);
        return min.X < max.X && min.Y < max.Y ? Rect.Between(min, max) : null;

        // what of a margin lies within the border keeps its width
        Vector2 Stretched(Vector2 margin, Vector2 kept) => Vector2.Min(margin, kept) + Vector2.Max(default, margin - kept) * stretch;
    }

    public override string ToString() => Name;
}
