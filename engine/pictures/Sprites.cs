using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The pictures of the store as the game's objects show them.</summary>
/// <param name="scale">Pixels for one unit of the canvas.</param>
public sealed class Sprites(PictureStore pictures, float scale = 1)
{
    readonly Dictionary<string, Sprite> known = [];

    public bool Has(string name) => pictures.Has(name);

    /// <summary>A missing picture is logged, and a placeholder takes its place.</summary>
    public Sprite Get(string name)
    {
        if (known.TryGetValue(name, out var sprite)) return sprite;
        var shape = pictures.Shape(name);
        var image = pictures.Get(name, scale);
        return known[name] = new Sprite(name, image, SKRectI.Create(image.Width, image.Height), new Vector2(shape.Width, shape.Height))
        {
            Pivot = new Vector2(shape.PivotX, shape.PivotY),
            Border = new Vector4(shape.Left, shape.Bottom, shape.Right, shape.Top),
        };
    }
}
