using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The pictures of the store as the game's objects show them.</summary>
public sealed class Sprites(PictureStore pictures)
{
    readonly Dictionary<string, Sprite> known = [];

    /// <summary>As files name them: there a missing picture is a mistake.</summary>
    public Sprite Read(string name) =>
        pictures.Has(name) ? Get(name) : throw new FormatException($"There is no picture \"{name}\".{NearMiss.Hint(name, pictures.Names)}");

    /// <summary>Draws it anew, on any thread: for what is shown outside of the game's screen.</summary>
    public SKImage? Draw(string name) => pictures.Text(name) is { } text ? PictureStore.Draw(text) : null;

    /// <summary>A missing picture is logged, and a placeholder takes its place.</summary>
    public Sprite Get(string name)
    {
        if (known.TryGetValue(name, out var sprite)) return sprite;
        var shape = pictures.Shape(name);
        var size = new Vector2(shape.Width, shape.Height);
        var texture = new Texture(name, size, scale => pictures.Get(name, scale)) { IsPlaceholder = !pictures.Has(name) };
        return known[name] = new Sprite(
            texture, new Rect(0, 0, size.X, size.Y),
            new Vector2(shape.PivotX, shape.PivotY), new Vector4(shape.Left, shape.Bottom, shape.Right, shape.Top));
    }
}
