using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A picture in memory that the graphics card gets as a whole: one large texture, or many small ones side by side.</summary>
sealed class Sheet
{
    public const int MostHalved = 4;

    readonly SKSurface? surface;
    readonly SKShaderTileMode edge;
    readonly SKShader?[] shaders = new SKShader?[(MostHalved + 1) * 2];
    readonly SKImage?[] halves = new SKImage?[MostHalved + 1];
    SKShader? anySize;
    SKImage? image;

    /// <param name="whole">A picture that is the sheet as it stands, and belongs to it from now on; else it begins empty.</param>
    public Sheet(int width, int height, bool repeats = false, SKImage? whole = null)
    {
        (Width, Height, image) = (width, height, whole);
        edge = repeats ? SKShaderTileMode.Repeat : SKShaderTileMode.Clamp;
        if (whole == null)
            surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul))
                ?? throw new InvalidOperationException($"No memory for a picture of {width} x {height} pixels");
        // the pixels lie outside of the collector's sight, and it would let dead pictures pile up
        GC.AddMemoryPressure(Bytes);
    }

    ~Sheet() => GC.RemoveMemoryPressure(Bytes);

    /// <summary>It can begin again beyond its edges.</summary>
    public bool Repeats => edge == SKShaderTileMode.Repeat;

    public int Width { get; }
    public int Height { get; }
    public long Bytes => Width * Height * 4L;

    /// <summary>See <see cref="Sheets.Frame"/>.</summary>
    public long LastDrawn { get; set; }

    /// <summary>A picture on it was got ready for a moment in which no frame may be late: it stays as long as its scene.</summary>
    public bool IsExpected { get; set; }

    public bool IsReleased { get; private set; }

    /// <summary>Gives the memory back at once; nothing is drawn from it afterwards.</summary>
    public void Release()
    {
        IsReleased = true;
        DropCopies();
        surface?.Dispose();
    }

    public void Add(SKImage picture, int x, int y) =>
        Add(picture, SKRect.Create(picture.Width, picture.Height), SKRect.Create(x, y, picture.Width, picture.Height));

    /// <summary>Fills the whole sheet with the upper left part of a picture.</summary>
    public void Add(SKImage picture, Vector2 part) => Add(picture, SKRect.Create(part.X, part.Y), SKRect.Create(Width, Height));

    void Add(SKImage picture, SKRect from, SKRect to)
    {
        var sampling = from.Size == to.Size ? SKSamplingOptions.Default : new SKSamplingOptions(SKCubicResampler.Mitchell);
        // first, or the surface would copy its pixels for them
        DropCopies();
        // nothing lies there yet, so there is nothing to blend with
        using var copy = new SKPaint { BlendMode = SKBlendMode.Src };
        surface!.Canvas.DrawImage(picture, from, to, sampling, copy);
    }

    /// <summary>Whoever still draws with one of them holds it by the drawing library's own count.</summary>
    void DropCopies()
    {
        foreach (var copy in (IEnumerable<IDisposable?>)[anySize, .. shaders, .. halves, image]) copy?.Dispose();
        (image, anySize) = (null, null);
        Array.Clear(shaders);
        Array.Clear(halves);
    }

    public SKImage Image => image ??= surface!.Snapshot();

    /// <param name="halved">How often the copy is halved that the pixels are taken from. A picture shown at a part of
    /// its size would flicker otherwise.</param>
    /// <param name="exact">They are shown one for one: the quickest way, and the same picture.</param>
    public SKShader Shader(int halved, bool exact)
    {
        ref var shader = ref shaders[halved * 2 + (exact ? 1 : 0)];
        if (shader != null) return shader;
        var how = new SKSamplingOptions(exact ? SKFilterMode.Nearest : SKFilterMode.Linear);
        var scale = 1 << halved;
        return shader = Halved(halved).ToShader(edge, edge, how, SKMatrix.CreateScale(scale, scale));
    }

    /// <summary>For pictures of many sizes at once: the graphics card finds the right copy for each pixel.</summary>
    public SKShader AnySize => anySize ??= MakeAnySize();

    SKShader MakeAnySize()
    {
        var how = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest);
        using var pixels = Image.PeekPixels();
        if (pixels == null || BitOperations.IsPow2(Width) && BitOperations.IsPow2(Height)) return Image.ToShader(edge, edge, how);
        // The graphics card makes the copies of a picture that it has shown. Where a side is odd, software needs several frames to learn
        // how. Of a picture that's new to it, it gets them ready-made.
        using var unseen = SKImage.FromPixelCopy(pixels);
        return unseen.ToShader(edge, edge, how);
    }

    SKImage Halved(int times) => times == 0 ? Image : halves[times] ??= Pixels.Halved(Halved(times - 1));
}
