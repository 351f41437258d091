using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A picture in memory that the graphics card gets as a whole: one large texture, or many small ones side by side.</summary>
sealed class Sheet
{
    readonly SKSurface surface;
    readonly SKShaderTileMode edge;
    SKImage? image;
    SKShader? shader, reducing;

    public Sheet(int width, int height, bool repeats = false)
    {
        (Width, Height) = (width, height);
        edge = repeats ? SKShaderTileMode.Repeat : SKShaderTileMode.Clamp;
        surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul))
            ?? throw new InvalidOperationException($"No memory for a picture of {width} x {height} pixels");
        // the pixels lie outside of the collector's sight, and it would let dead pictures pile up
        GC.AddMemoryPressure(Bytes);
    }

    ~Sheet() => GC.RemoveMemoryPressure(Bytes);

    public int Width { get; }
    public int Height { get; }
    long Bytes => Width * Height * 4L;

    public void Add(SKImage picture, int x, int y) => Add(picture, SKRect.Create(picture.Width, picture.Height), SKRect.Create(x, y, picture.Width, picture.Height));

    /// <summary>Fills the whole sheet with the upper left part of a picture.</summary>
    public void Add(SKImage picture, Vector2 part) => Add(picture, SKRect.Create(part.X, part.Y), SKRect.Create(Width, Height));

    void Add(SKImage picture, SKRect from, SKRect to)
    {
        surface.Canvas.DrawImage(picture, from, to, from.Size == to.Size ? SKSamplingOptions.Default : new SKSamplingOptions(SKCubicResampler.Mitchell));
        image = null;
        shader = reducing = null;
    }

    public SKImage Image => image ??= surface.Snapshot();

    /// <param name="reduce">It is shown much smaller than it is, and would flicker if only the nearest pixels were looked at.</param>
    public SKShader Shader(bool reduce) => reduce
        ? reducing ??= Image.ToShader(edge, edge, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest))
        : shader ??= Image.ToShader(edge, edge, new SKSamplingOptions(SKFilterMode.Linear));
}
