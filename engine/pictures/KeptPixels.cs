using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws pictures from their text, on whatever thread asks for them, and keeps their pixels in a folder under what the text
/// hashes to: reading them takes a tenth of the time that drawing takes. Several games may share the folder.
/// </summary>
public sealed class KeptPixels(string folder, Outside? outside = null)
{
    /// <summary>Does the writing, so that nobody waits for it; without one it is done at once.</summary>
    public Outside? Outside { get; set; } = outside;

    /// <summary>Ready to be shown at a scale.</summary>
    public Texture Texture(string name, KnownDrawing drawing, float scale)
    {
        var texture = new Texture(name, drawing.Size,
            scale => Draw(drawing.Hash, drawing.Text, scale) ?? throw new InvalidDataException("its text is no drawing"));
        // without a window most pictures are never looked at
        if (Outside is not { InLockstep: true }) texture.DrawAhead(scale);
        return texture;
    }

    /// <summary>Nothing when the text is no drawing.</summary>
    public SKImage? Draw(string svg, float scale) => Draw(KnownDrawing.HashOf(svg), () => svg, scale);

    SKImage? Draw(string hash, Func<string?> text, float scale)
    {
        var file = FormattableString.Invariant($"{folder}/{hash}@{scale:0.###}.png");
        if (File.Exists(file) && Read(file) is { } found) return found;
        if (text() is not { } svg || PictureStore.Draw(svg, scale) is not { } image) return null;
        if (Outside is { InLockstep: false } writer) KeepLater(SKBitmap.FromImage(image), file, writer);
        else Keep(image, file);
        return image;
    }

    /// <summary>Nothing for a damaged file, of which a decoder would gladly show the upper half.</summary>
    static SKImage? Read(string file)
    {
        using var codec = SKCodec.Create(file);
        if (codec == null) return null;
        // in the order of colours that sheets have, so that it is copied there as it is
        using var pixels = new SKBitmap(new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        if (codec.GetPixels(pixels.Info, pixels.GetPixels()) != SKCodecResult.Success) return null;
        pixels.SetImmutable();
        return SKImage.FromBitmap(pixels);
    }

    /// <param name="copy">Whoever asked for the picture may have disposed theirs by then.</param>
    static void KeepLater(SKBitmap copy, string file, Outside writer) => writer.Run($"keeping {file}", () =>
    {
        copy.SetImmutable();
        using (copy)
        using (var image = SKImage.FromBitmap(copy))
            Keep(image, file);
    });

    static void Keep(SKImage image, string file)
    {
        try
        {
            Picture.Save(image, file);
        }
        // a full disk costs time at the next start, nothing else
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException) { Log.Debug($"{file}: {problem.Message}"); }
    }
}
