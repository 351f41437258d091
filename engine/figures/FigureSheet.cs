using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The textures of a figure put together on one sheet, with as many pixels as it takes to show the figure in its size: thirty
/// of them on a stage would otherwise fill the graphics card. Figures with the same textures share it.
/// </summary>
sealed class FigureSheet
{
    const float Fewest = 0.125f, Most = 2;

    // small figures are drawn from reduced copies, in which close neighbours run into each other
    const int Gap = 4;

    // goes when its textures do
    static readonly ConditionalWeakTable<Texture, List<FigureSheet>> known = [];

    readonly Atlas atlas;
    readonly Texture[] textures;
    readonly float pixels;
    readonly Lazy<Dictionary<string, Sprite>> sprites;

    /// <param name="pixels">How many make a unit.</param>
    FigureSheet(Atlas atlas, Texture[] textures, float pixels)
    {
        (this.atlas, this.textures, this.pixels) = (atlas, textures, pixels);
        sprites = new(Draw);
    }

    /// <summary>Takes longer than a frame, on any thread. Whoever needs a piece before waits for it.</summary>
    public void Make() => _ = sprites.Value;

    Dictionary<string, Sprite> Draw()
    {
        var pieces = atlas.Pages.Zip(textures).SelectMany(page => CutOut(page.First, page.Second))
            .OrderByDescending(static piece => piece.Source.Height).ToList();
        var laid = pieces.Count > 0 ? Lay(pieces) : [];
        // the collector doesn't see how much they hold
        foreach (var image in pieces.Select(static piece => piece.Image).Distinct()) image.Dispose();
        return laid;
    }

    /// <summary>The pixels a unit to draw with where so many are seen; in steps, so that a camera may move without new sheets.</summary>
    public static float PixelsFor(float seen)
    {
        var pixels = Fewest;
        while (pixels < Most && pixels * 1.2f < seen) pixels *= 2;
        return pixels;
    }

    public static FigureSheet Of(Atlas atlas, Texture[] textures, float pixels)
    {
        var candidates = known.GetOrCreateValue(textures[0]);
        if (candidates.Find(other => other.atlas == atlas && other.pixels == pixels && other.textures.SequenceEqual(textures)) is { } same)
            return same;
        var made = new FigureSheet(atlas, [.. textures], pixels);
        candidates.Add(made);
        return made;
    }

    /// <summary>Nothing for a name that the atlas lacks, and for a piece that is empty on these textures.</summary>
    public Sprite? Find(string name) => sprites.Value.GetValueOrDefault(name);

    /// <summary>The texture's pieces, drawn with the sheet's pixels.</summary>
    List<CutOut> CutOut(AtlasPage page, Texture texture)
    {
        var size = page.Size * pixels;
        var image = Fitted(texture.Draw(pixels), size);
        using var seen = image.PeekPixels();
        return [.. page.Pieces.Select(piece => Engine.CutOut.Of(piece.Key, piece.Value, page, image, seen, pixels)).OfType<CutOut>()];
    }

    /// <summary>Usually it has been drawn in that size; otherwise a stretched copy takes its place.</summary>
    static SKImage Fitted(SKImage whole, Vector2 size)
    {
        var (width, height) = ((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y));
        if (whole.Width == width && whole.Height == height) return whole;
        using var surface = Surface(width, height);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        using (whole) surface.Canvas.DrawImage(whole, SKRect.Create(size.X, size.Y), smooth);
        return surface.Snapshot();
    }

    /// <summary>Row by row, the highest first.</summary>
    Dictionary<string, Sprite> Lay(List<CutOut> pieces)
    {
        var area = pieces.Sum(static piece => (piece.Source.Width + Gap) * (piece.Source.Height + Gap));
        var width = Math.Max((int)MathF.Sqrt(area), pieces.Max(static piece => piece.Source.Width) + Gap);
        var (x, y, row) = (0, 0, 0);
        var corners = new List<SKPointI>();
        foreach (var piece in pieces)
        {
            if (x + piece.Source.Width + Gap > width)
            {
                x = 0;
                y += row;
                row = 0;
            }
            corners.Add(new SKPointI(x + Gap / 2, y + Gap / 2));
            x += piece.Source.Width + Gap;
            row = Math.Max(row, piece.Source.Height + Gap);
        }

        return Cut(pieces, corners, width, y + row);
    }

    Dictionary<string, Sprite> Cut(List<CutOut> pieces, List<SKPointI> corners, int width, int height)
    {
        using var surface = Surface(width, height);
        using var copy = new SKPaint { BlendMode = SKBlendMode.Src };
        for (var i = 0; i < pieces.Count; i++)
            surface.Canvas.DrawImage(pieces[i].Image, pieces[i].Source, SKRect.Create(corners[i], pieces[i].Source.Size),
                SKSamplingOptions.Default, copy);

        using var image = surface.Snapshot();
        var sheet = Texture.Of(string.Join('+', textures.Select(static texture => texture.Name)), image, pixels);
        var cut = new Dictionary<string, Sprite>();
        for (var i = 0; i < pieces.Count; i++)
        {
            var piece = pieces[i];
            var size = new Vector2(pieces[i].Source.Width, pieces[i].Source.Height);
            var place = new Rect(corners[i].X, height - corners[i].Y - size.Y, size.X, size.Y);
            cut.TryAdd(piece.Name,
                new Sprite(sheet, new Rect(place.X / pixels, place.Y / pixels, place.Width / pixels, place.Height / pixels),
                    new Vector2(piece.Joint.X, size.Y - piece.Joint.Y) / size)
                { Name = piece.Name });
        }
        return cut;
    }

    static SKSurface Surface(int width, int height) =>
        SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
}
