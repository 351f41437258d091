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
    // whoever asks while another thread is still at it waits for that one
    sealed record Drawn(Lazy<SKImage> Image, float Scale);

    Drawn? ahead;

    public string Name { get; set; } = name;
    public Vector2 Size => size;

    /// <summary>It stands in for a picture that is missing.</summary>
    public bool IsPlaceholder { get; init; }

    /// <summary>Where its pixels lie among those that are in use.</summary>
    internal Patch? Patch { get; set; }

    /// <summary>The same on a sheet of its own, for materials and for where it begins again beyond its edges.</summary>
    internal Patch? Tile { get; set; }

    /// <summary>A rectangle in it that is opaque, as it was last drawn.</summary>
    internal Rect? Solid { get; set; }

    /// <summary>Some thread is drawing it ahead, or is about to.</summary>
    internal bool IsUnderWay => ahead is { Image.IsValueCreated: false };

    /// <param name="scale">How many pixels of the image make a unit.</param>
    public static Texture Of(string name, SKImage image, float scale = 1)
    {
        // each image made from it shares its pixels, and can be disposed alone
        var pixels = SKBitmap.FromImage(image);
        pixels.SetImmutable();
        return new(name, new Vector2(image.Width, image.Height) / scale, _ => SKImage.FromBitmap(pixels));
    }

    /// <summary>An image that nobody has drawn into shows whatever lay in the memory before.</summary>
    internal static SKImage ClearPixel() => SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]);

    /// <summary>The same picture with so many times the pixels along each side.</summary>
    internal Texture Finer(float times) => new(Name, size, scale => draw(scale * times)) { IsPlaceholder = IsPlaceholder };

    /// <summary>Does the work now, perhaps on another thread, for <see cref="Draw"/> to find it done.</summary>
    public void DrawAhead(float scale) => Plan(scale)();

    /// <summary>The same in two steps: the work that this returns may be done later, and is done only once.</summary>
    internal Action Plan(float scale)
    {
        if (ahead is not { } planned || planned.Scale != scale) ahead = planned = new(new(() => Make(scale)), scale);
        return () => _ = planned.Image.Value;
    }

    /// <summary>
    /// From any thread. What was drawn ahead is handed out once, and not kept. The caller disposes the image: the collector
    /// doesn't see how much it holds, and is in no hurry.
    /// </summary>
    internal SKImage Draw(float scale)
    {
        if (ahead?.Scale != scale) DropAhead();
        return Interlocked.Exchange(ref ahead, null) is { } made && made.Scale == scale ? made.Image.Value : Make(scale);
    }

    internal void DropAhead()
    {
        if (Interlocked.Exchange(ref ahead, null) is { Image.IsValueCreated: true } made) made.Image.Value.Dispose();
    }

    SKImage Make(float scale)
    {
        try { return draw(scale); }
        catch (Exception exception)
        {
            Log.Error($"picture {Name}", exception);
            return ClearPixel();
        }
    }

    public override string ToString() => Name;
}
