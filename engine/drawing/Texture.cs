using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture as the game counts it: so many units wide and high, with the origin at the lower left, however many pixels
/// the window has for a unit. It is drawn when it's first shown.
/// </summary>
/// <param name="draw">
/// Makes a new image with so many pixels a unit, on any thread; called again whenever its pixels have been given back.
/// </param>
public sealed class Texture(string name, Vector2 size, Func<float, SKImage> draw)
{
    sealed record Drawn(SKImage Image, float Scale);

    Drawn? ahead;

    public string Name { get; set; } = name;
    public Vector2 Size => size;

    /// <summary>It stands in for a picture that is missing.</summary>
    public bool IsPlaceholder { get; init; }

    /// <summary>Where its pixels lie among those that are in use.</summary>
    internal Patch? Patch { get; set; }

    /// <summary>The same for where it begins again beyond its edges.</summary>
    internal Patch? Tile { get; set; }

    /// <summary>A rectangle in it that is opaque, as it was last drawn.</summary>
    internal Rect? Solid { get; set; }

    /// <param name="scale">How many pixels of the image make a unit.</param>
    public static Texture Of(string name, SKImage image, float scale = 1)
    {
        // each image made from it shares its pixels, and can be disposed alone
        var pixels = SKBitmap.FromImage(image);
        pixels.SetImmutable();
        return new(name, new Vector2(image.Width, image.Height) / scale, _ => SKImage.FromBitmap(pixels));
    }

    /// <summary>Does the work now, perhaps on another thread, for <see cref="Draw"/> to find it done.</summary>
    public void DrawAhead(float scale) => ahead = new(Draw(scale), scale);

    /// <summary>
    /// From any thread. What was drawn ahead is handed out once, and not kept. The caller disposes the image: the collector
    /// doesn't see how much it holds, and is in no hurry.
    /// </summary>
    internal SKImage Draw(float scale)
    {
        var made = Interlocked.Exchange(ref ahead, null);
        if (made?.Scale == scale) return made.Image;
        made?.Image.Dispose();
        return Make(scale);
    }

    SKImage Make(float scale)
    {
        try { return draw(scale); }
        catch (Exception exception)
        {
            Log.Error($"picture {Name}", exception);
            return SKImage.Create(new SKImageInfo(1, 1));
        }
    }

    public override string ToString() => Name;
}
