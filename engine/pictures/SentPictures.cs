using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Pictures that come as text, drawn by whatever thread asks for them. Their pixels are kept in a folder, under what the
/// text hashes to: reading them takes a tenth of the time that drawing takes.
/// </summary>
public sealed class SentPictures(string folder, Outside outside)
{
    /// <summary>Ready to be shown at a scale.</summary>
    public Texture Draw(string name, string svg, float scale)
    {
        var kept = $"{folder}/{Convert.ToHexStringLower(SHA1.HashData(Encoding.UTF8.GetBytes(svg)))}";
        var texture = new Texture(name, PictureShape.Of(svg).Size,
            scale => Pixels(svg, FormattableString.Invariant($"{kept}@{scale:0.###}.png"), scale));
        // without a window most pictures are never looked at
        if (!outside.InLockstep) texture.DrawAhead(scale);
        return texture;
    }

    SKImage Pixels(string svg, string file, float scale)
    {
        if (File.Exists(file) && Read(file) is { } found) return found;
        var image = PictureStore.Draw(svg, scale) ?? throw new InvalidDataException("its text is no drawing");
        outside.Run($"keeping {file}", () => Keep(image, file));
        return image;
    }

    /// <summary>Nothing for a damaged file, of which a decoder would gladly show the upper half.</summary>
    static SKImage? Read(string file)
    {
        using var codec = SKCodec.Create(file);
        if (codec == null) return null;
        using var pixels = new SKBitmap(new SKImageInfo(codec.Info.Width, codec.Info.Height));
        if (codec.GetPixels(pixels.Info, pixels.GetPixels()) != SKCodecResult.Success) return null;
        pixels.SetImmutable();
        return SKImage.FromBitmap(pixels);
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
