using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A picture, or a rectangle out of one, ready to be drawn.</summary>
/// <param name="Source">In pixels of the image, from its upper left corner.</param>
/// <param name="Size">On a canvas, in its units; a unit of the world holds 100 of them.</param>
public sealed record Sprite(string Name, SKImage Image, SKRectI Source, Vector2 Size)
{
    public const float UnitsPerWorldUnit = 100;

    /// <summary>Where its origin lies, as parts of its size from the lower left.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>What a nine-slice leaves unstretched, in canvas units: left, bottom, right, top.</summary>
    public Vector4 Border { get; init; }
}
