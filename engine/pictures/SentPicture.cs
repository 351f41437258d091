using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture that came as text and becomes pixels when it is wanted, on whatever thread. The pixels are kept as a file:
/// reading them takes a tenth of the time that drawing takes.
/// </summary>
/// <param name="folder">Where the pixels are kept, under what the text hashes to.</param>
public sealed class SentPicture(string name, string svg, string folder)
{
    readonly string kept = $"{folder}/{Convert.ToHexStringLower(SHA1.HashData(Encoding.UTF8.GetBytes(svg)))}";

    (SKImage Image, float Scale)? ready;

    /// <summary>Nothing for a text that is no drawing. The pixels for this scale are ready then.</summary>
    public Texture? Draw(float scale)
    {
        if (Pixels(scale) is not { } image) return null;
        ready = (image, scale);
        return new Texture(name, PictureShape.Of(svg).Size, Take);
    }

    /// <summary>For the first frame that shows it, and again when the window's size has changed.</summary>
    SKImage Take(float scale)
    {
        var image = ready is { } made && made.Scale == scale ? made.Image : Pixels(scale);
        ready = null;
        return image!;
    }

    SKImage? Pixels(float scale)
    {
        var file = FormattableString.Invariant($"{kept}@{scale:0.###}.png");
        if (File.Exists(file) && SKImage.FromEncodedData(file) is { } found) return found.ToRasterImage(ensurePixelData: true);
        var image = PictureStore.Draw(svg, scale);
        if (image != null) _ = Task.Run(() => Keep(image, file));
        return image;
    }

    static void Keep(SKImage image, string file)
    {
        // small enough, and three times as fast as the smallest
        var options = new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1);
        try
        {
            using var pixels = image.PeekPixels();
            using var png = pixels!.Encode(options);
            WholeFile.Write(file, png!.AsSpan());
        }
        // a full disk costs time at the next start, nothing else
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException) { Log.Debug($"{file}: {problem.Message}"); }
    }
}
