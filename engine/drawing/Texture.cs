using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture as the game counts it: so many units wide and high, with the origin at the lower left, however many pixels
/// the window has for a unit. It is drawn when it's first shown.
/// </summary>
/// <param name="draw">Makes the picture with so many pixels a unit; called again when the window's size has changed.</param>
public sealed class Texture(string name, Vector2 size, Func<float, SKImage> draw)
{
    public string Name { get; set; } = name;
    public Vector2 Size => size;

    /// <summary>Where its pixels lie among those that are in use.</summary>
    internal Patch? Patch { get; set; }

    /// <summary>The same for where it begins again beyond its edges.</summary>
    internal Patch? Tile { get; set; }

    /// <param name="scale">How many pixels of the image make a unit.</param>
    public static Texture Of(string name, SKImage image, float scale = 1) =>
        new(name, new Vector2(image.Width, image.Height) / scale, _ => image);

    internal SKImage Draw(float scale) => draw(scale);

    public override string ToString() => Name;
}
