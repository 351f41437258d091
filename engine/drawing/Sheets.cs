using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The pixels of all textures at one scale. Small ones share sheets, because whatever lies on one sheet can be drawn
/// in one go.
/// </summary>
/// <param name="scale">Pixels for a unit of the canvas.</param>
sealed class Sheets(float scale)
{
    // a sheet goes to the graphics card as a whole whenever a picture joins it, and stays while any of them is shown
    const int SheetSize = 512, LargestShared = 240;

    // more than the one pixel that smooths the edges, so that neighbours don't shine through in halved copies of the sheet,
    // and so that pictures begin with a whole pixel there too
    const int Gap = 8;

    const float LeastBackgroundHeight = 1000;

    // half a dozen large cards at the scale of 1
    const long PassedBytes = 20 << 20;

    // a sheet also goes when its textures do
    readonly List<WeakReference<Sheet>> made = [];
    Sheet? open;
    int x, y, row;

    public float Scale => scale;

    /// <summary>Counts the frames that were drawn.</summary>
    public long Frame { get; set; }

    public Patch Find(Texture texture) => texture.Patch is { } patch && patch.LiesIn(this) ? patch : texture.Patch = Load(texture);

    /// <summary>Counts a picture as drawn in this frame, though it may lie out of sight. False if it has no pixels here.</summary>
    public bool Keep(Texture texture)
    {
        if (texture.Patch is not { } patch || !patch.LiesIn(this)) return false;
        patch.Sheet.LastDrawn = Frame;
        return true;
    }

    /// <summary>On a sheet of its own.</summary>
    /// <param name="repeats">It begins again beyond its edges.</param>
    public Patch FindTile(Texture texture, bool repeats = true)
    {
        if (texture.Tile is { } tile && tile.LiesIn(this) && (tile.Sheet.Repeats || !repeats)) return tile;
        return texture.Tile = LoadTile(texture, repeats);
    }

    /// <summary>Frees what hasn't been drawn since a frame, but for the latest few. Whatever is shown again is then made anew.</summary>
    public void ReleaseUnseenSince(long frame, long spareBytes) => ReleaseOldest(sheet => sheet.LastDrawn < frame, spareBytes);

    /// <summary>Within a scene: a player may leaf through hundreds of large cards without ever leaving it.</summary>
    public void ReleasePassed() =>
        ReleaseOldest(sheet => sheet.LastDrawn < Frame - 1 && !sheet.IsExpected, (long)(PassedBytes * scale * scale));

    /// <summary>When another scale takes over: textures that aren't shown again would hold on to these for ever.</summary>
    public void ReleaseAll()
    {
        foreach (var sheet in Living) sheet.Release();
    }

    void ReleaseOldest(Func<Sheet, bool> mayGo, long spareBytes)
    {
        var spared = 0L;
        foreach (var sheet in Living.Where(sheet => sheet != open && mayGo(sheet)).OrderByDescending(static sheet => sheet.LastDrawn))
            if ((spared += sheet.Bytes) > spareBytes) sheet.Release();
        made.RemoveAll(static known => !known.TryGetTarget(out var sheet) || sheet.IsReleased);
    }

    IEnumerable<Sheet> Living => made.Select(static known => known.TryGetTarget(out var sheet) ? sheet : null).OfType<Sheet>();

    Sheet NewSheet(int width, int height, bool repeats = false, SKImage? whole = null)
    {
        var sheet = new Sheet(width, height, repeats, whole) { LastDrawn = Frame };
        made.Add(new(sheet));
        return sheet;
    }

    Patch Load(Texture texture)
    {
        var image = texture.Draw(scale);
        var pixels = PixelsPerUnit(texture, image);
        texture.Solid = Pixels.OpaquePart(image, pixels, texture.Size);
        var isShared = image.Width <= LargestShared && image.Height <= LargestShared;
        // a copy with a rim takes longer than a frame, and there are no edges to smooth on these
        if (!isShared && (IsBackground(texture) || Pixels.HasClearEdges(image)))
            return new Patch(this, NewSheet(image.Width, image.Height, whole: image), Vector2.Zero, pixels, Rim: false);
        using (image) return isShared ? Share(image, pixels) : WithRim(image, pixels);
    }

    static bool IsBackground(Texture texture) => texture.Size is { X: >= Canvas.Width, Y: >= LeastBackgroundHeight };

    Patch WithRim(SKImage image, Vector2 pixels)
    {
        var own = NewSheet(image.Width + Gap * 2, image.Height + Gap * 2);
        own.Add(image, Gap, Gap);
        return new Patch(this, own, new Vector2(Gap), pixels, Rim: true);
    }

    Patch LoadTile(Texture texture, bool repeats)
    {
        var image = texture.Draw(scale);
        var perUnit = PixelsPerUnit(texture, image);
        var size = texture.Size * perUnit;
        var isWhole = size == new Vector2(image.Width, image.Height);
        // to stretch a large one takes longer than a frame
        if (isWhole || !repeats)
            return new Patch(this, NewSheet(image.Width, image.Height, repeats: isWhole, image), Vector2.Zero, perUnit, Rim: false);
        // whole pixels, or a part of one would show at each seam
        var pixels = Vector2.Max(Vector2.One, Vector2.Round(size));
        var tile = NewSheet((int)pixels.X, (int)pixels.Y, repeats: true);
        using (image) tile.Add(image, size);
        return new Patch(this, tile, Vector2.Zero, pixels / texture.Size, Rim: false);
    }

    /// <summary>A picture drawn at our scale is rounded up to whole pixels; others keep the pixels that they came with.</summary>
    Vector2 PixelsPerUnit(Texture texture, SKImage image)
    {
        return new Vector2(Along(image.Width, texture.Size.X), Along(image.Height, texture.Size.Y));
        float Along(int pixels, float units) => pixels - units * scale is >= 0 and < 1 ? scale : pixels / units;
    }

    /// <summary>Row by row, each as high as its highest picture.</summary>
    Patch Share(SKImage image, Vector2 pixels)
    {
        var (width, height) = (Room(image.Width), Room(image.Height));
        if (x + width > SheetSize) (x, y, row) = (Gap, y + row, 0);
        if (open == null || y + height > SheetSize) (open, x, y, row) = (NewSheet(SheetSize, SheetSize), Gap, Gap, 0);
        var patch = new Patch(this, open, new Vector2(x, y), pixels, Rim: true);
        open.Add(image, x, y);
        x += width;
        row = Math.Max(row, height);
        return patch;

        static int Room(int size) => (size + Gap * 2 - 1) / Gap * Gap;
    }
}
