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
    const int SheetSize = 1024, LargestShared = 256;

    // more than the one pixel that smooths the edges, so that neighbours don't shine through in reduced copies
    const int Gap = 8;

    Sheet? open;
    int x, y, row;

    public float Scale => scale;

    public Patch Find(Texture texture) => texture.Patch is { } patch && patch.Owner == this ? patch : texture.Patch = Load(texture);

    Patch Load(Texture texture)
    {
        var image = texture.Draw(scale);
        var pixels = new Vector2(PerUnit(image.Width, texture.Size.X), PerUnit(image.Height, texture.Size.Y));
        if (texture.Repeats)
        {
            var own = new Sheet(image.Width, image.Height, repeats: true);
            own.Add(image, 0, 0);
            return new Patch(this, own, Vector2.Zero, pixels, Rim: false);
        }
        if (image.Width > LargestShared || image.Height > LargestShared)
        {
            var own = new Sheet(image.Width + 2, image.Height + 2);
            own.Add(image, 1, 1);
            return new Patch(this, own, Vector2.One, pixels, Rim: true);
        }
        var (sheet, corner) = Share(image);
        return new Patch(this, sheet, corner, pixels, Rim: true);
    }

    /// <summary>A picture drawn at our scale is rounded up to whole pixels; others keep the pixels that they came with.</summary>
    float PerUnit(int pixels, float units) => pixels - units * scale is >= 0 and < 1 ? scale : pixels / units;

    /// <summary>Row by row, each as high as its highest picture.</summary>
    (Sheet, Vector2) Share(SKImage image)
    {
        if (x + image.Width + Gap > SheetSize) (x, y, row) = (0, y + row, 0);
        if (open == null || y + image.Height + Gap > SheetSize) (open, x, y, row) = (new Sheet(SheetSize, SheetSize), 0, 0, 0);
        var corner = (X: x + Gap / 2, Y: y + Gap / 2);
        open.Add(image, corner.X, corner.Y);
        x += image.Width + Gap;
        row = Math.Max(row, image.Height + Gap);
        return (open, new Vector2(corner.X, corner.Y));
    }
}
