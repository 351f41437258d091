using SkiaSharp;

namespace Engine;

public static class MaskedTexture
{
    /// <summary>A texture of which only as much is seen as another one covers, stretched over it.</summary>
    public static Texture Of(Texture picture, Texture mask) => new(picture.Name, picture.Size, scale =>
    {
        var (image, cover) = (picture.Draw(scale), mask.Draw(scale));
        var area = SKRect.Create(image.Width, image.Height);
        using var surface = SKSurface.Create(new SKImageInfo(image.Width, image.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var keep = new SKPaint { BlendMode = SKBlendMode.DstIn };
        surface.Canvas.DrawImage(image, area, SKSamplingOptions.Default);
        surface.Canvas.DrawImage(cover, area, new SKSamplingOptions(SKFilterMode.Linear), keep);
        return surface.Snapshot();
    });
}
