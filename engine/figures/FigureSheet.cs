using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>The textures of a figure put together on one sheet. Figures with the same textures share it.</summary>
sealed class FigureSheet
{
    // goes when its textures do
    static readonly ConditionalWeakTable<Texture, List<FigureSheet>> known = [];

    readonly Atlas atlas;
    readonly Texture[] textures;
    readonly Texture sheet;
    readonly Dictionary<string, Sprite?> sprites = [];

    FigureSheet(Atlas atlas, Texture[] textures)
    {
        (this.atlas, this.textures) = (atlas, textures);
        sheet = new Texture(string.Join('+', textures.Select(static texture => texture.Name)), atlas.Layout.Size, Draw);
    }

    public static FigureSheet Of(Atlas atlas, Texture[] textures)
    {
        var candidates = known.GetOrCreateValue(textures[0]);
        if (candidates.Find(other => other.atlas == atlas && other.textures.SequenceEqual(textures)) is { } same) return same;
        var made = new FigureSheet(atlas, [.. textures]);
        candidates.Add(made);
        return made;
    }

    /// <summary>Nothing for a name that the atlas lacks.</summary>
    public Sprite? Find(string name)
    {
        if (sprites.TryGetValue(name, out var sprite)) return sprite;
        return sprites[name] = atlas.Layout.Find(name) is { } spot ? new Sprite(sheet, spot.At, spot.Piece.Joint / spot.At.Size) { Name = name } : null;
    }

    SKImage Draw(float scale)
    {
        var size = sheet.Size * scale;
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y), SKColorType.Rgba8888, SKAlphaType.Premul));
        var images = textures.Select(texture => texture.Draw(scale)).ToArray();
        foreach (var spot in atlas.Layout.Spots)
        {
            if (spot.Page >= images.Length) continue;
            var page = atlas.Pages[spot.Page].Size;
            var image = images[spot.Page];
            var (from, to) = (spot.Piece.Place, spot.At);
            // pictures count downwards
            var source = SKRect.Create(from.X, page.Y - from.Top, from.Width, from.Height);
            source = new SKRect(source.Left * image.Width / page.X, source.Top * image.Height / page.Y, source.Right * image.Width / page.X, source.Bottom * image.Height / page.Y);
            surface.Canvas.DrawImage(image, source, SKRect.Create(to.X * scale, (sheet.Size.Y - to.Top) * scale, to.Width * scale, to.Height * scale),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        return surface.Snapshot();
    }
}
