using SkiaSharp;

namespace Engine;

/// <summary>What the game shows, as a file, without any display.</summary>
public static class Picture
{
    public static SKImage Take(World world)
    {
        var (width, height) = ((int)world.ScreenSize.X, (int)world.ScreenSize.Y);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear(SKColors.Black);
        world.DrawTo(surface.Canvas, width, height);
        return surface.Snapshot();
    }

    /// <summary>Writes a PNG; its folder is made when it's missing.</summary>
    public static void Save(World world, string file)
    {
        using var image = Take(world);
        Save(image, file);
    }

    public static void Save(SKImage image, string file)
    {
        using var pixels = image.PeekPixels();
        // small enough, and three times as fast as the smallest
        using var png = pixels!.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1));
        WholeFile.Write(Path.GetFullPath(file), png!.AsSpan());
    }
}
