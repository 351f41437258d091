/*
 * Turns SVG text into pixels: the text is parsed into a picture, which is then replayed, scaled,
 * on a surface of matching size. Text that can't be parsed or covers no area gives null.
 */
using SkiaSharp;
using Svg.Skia;

namespace Engine;

internal static class PictureDrawing
{
    public static SKImage? Draw(string text, float scale)
    {
        using var svg = new SKSvg();
        SKPicture? picture;
        try
        {
            picture = svg.FromSvg(text);
        }
        catch (Exception)
        {
            // the reader of SVG throws whatever its parts throw; to us each of them says the same
            return null;
        }
        if (picture is null || picture.CullRect.IsEmpty)
            return null;
        // Rounded up so that a started pixel counts: 96 units at 0.1 make 10 pixels, not 9.
        var (width, height) = ((int)MathF.Ceiling(picture.CullRect.Width * scale), (int)MathF.Ceiling(picture.CullRect.Height * scale));
        using var surface =
            SKSurface.Create(new SKImageInfo(Math.Max(width, 1), Math.Max(height, 1), SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Scale(scale);
        surface.Canvas.DrawPicture(picture);
        return surface.Snapshot();
    }
}
