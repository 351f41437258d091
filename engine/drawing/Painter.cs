using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Takes what the renderers draw, object by object, and puts it on the picture.</summary>
public sealed class Painter(SKCanvas canvas)
{
    readonly SKPaint paint = new() { IsAntialias = true };

    /// <summary>The opacity of the groups above the object.</summary>
    public float Alpha { get; internal set; } = 1;

    /// <summary>For free drawing in the object's own coordinates, y upwards. Leave its state as you found it.</summary>
    public SKCanvas Canvas => canvas;

    /// <summary>From here on everything is placed by this matrix, which leads to pixels.</summary>
    internal void Place(in SKMatrix matrix) => canvas.SetMatrix(matrix);

    /// <summary>Draws a sprite into a rectangle, tinted.</summary>
    public void Draw(Sprite sprite, Rect place, Color color)
    {
        using var filter = color is { R: 1, G: 1, B: 1 } ? null : SKColorFilter.CreateBlendMode(color.WithAlpha(1).ToSkia().ToColor(), SKBlendMode.Modulate);
        paint.ColorFilter = filter;
        paint.ColorF = new SKColorF(1, 1, 1, color.A * Alpha);
        canvas.Save();
        canvas.Translate(place.X, place.Top);
        canvas.Scale(1, -1);
        canvas.DrawImage(sprite.Image, sprite.Source, SKRect.Create(place.Width, place.Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
        canvas.Restore();
        paint.ColorFilter = null;
    }

    public void Fill(Rect place, Color color)
    {
        paint.ColorF = color.WithAlpha(color.A * Alpha).ToSkia();
        canvas.DrawRect(place.X, place.Y, place.Width, place.Height, paint);
    }
}

static class Colors
{
    public static SKColor ToColor(this SKColorF color) => (SKColor)color;
}
