/*
 * Draws the finished pieces of a page and tells which link a tap hits. Places are in page
 * coordinates with y downwards, so a rectangle's Top is its lower edge. PagePaper passes one paint
 * to item after item, so a colour left by the one before must be replaced before drawing.
 */
using SkiaSharp;

namespace Engine;

/// <summary>A piece of a page, set in its place: from the page's upper left, y downwards.</summary>
abstract record PageItem(Rect Place)
{
    public abstract void Draw(SKCanvas canvas, SKPaint paint, float alpha);

    /// <summary>Where a tap at this point of the page leads.</summary>
    public virtual string? LinkAt(float x, float y) => null;
}

sealed record PageBox(Rect Place, Color Color, float Corner = 0) : PageItem(Place)
{
    public override void Draw(SKCanvas canvas, SKPaint paint, float alpha)
    {
        // The colour's own alpha and the page's multiply: 0.5 and 0.5 give 0.25.
        paint.ColorF = Color.WithAlpha(Color.A * alpha).ToSkia();
        canvas.DrawRoundRect(Place.X, Place.Y, Place.Width, Place.Height, Corner, Corner, paint);
    }
}

/// <param name="Links">Where linked letters stand, relative to the text.</param>
sealed record PageText(Rect Place, TextLayout Layout, float Align, IReadOnlyList<(Rect Place, string Link)> Links) : PageItem(Place)
{
    public override void Draw(SKCanvas canvas, SKPaint paint, float alpha)
    {
        canvas.Save();
        // Layout and link places are relative to the text, so the canvas moves to its corner;
        // Restore undoes this for the next item.
        canvas.Translate(Place.X, Place.Y);
        Layout.Draw(canvas, paint, Color.White.WithAlpha(alpha), Align, Place.Width);
        paint.ColorF = PageStyle.Pink.WithAlpha(alpha * 0.6f).ToSkia();
        // The underline starts a tenth of the height above the lower edge: 3 for a height of 30.
        foreach (var (place, _) in Links) canvas.DrawRect(place.X, place.Top - place.Height * 0.1f, place.Width, 1.5f, paint);
        canvas.Restore();
    }

    public override string? LinkAt(float x, float y)
    {
        // fingers are thicker than letters
        foreach (var (place, link) in Links)
            if (place.Grow(8).Contains(new(x - Place.X, y - Place.Y))) return link;
        return null;
    }
}

sealed record PagePicture(Rect Place, SKImage? Image, string? Link) : PageItem(Place)
{
    public override void Draw(SKCanvas canvas, SKPaint paint, float alpha)
    {
        // Without an image a plain box fills the same place, and LinkAt works as it does with one.
        if (Image == null)
        {
            new PageBox(Place, PageStyle.Head, 18).Draw(canvas, paint, alpha);
            return;
        }
        paint.ColorF = Color.White.WithAlpha(alpha).ToSkia();
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        canvas.DrawImage(Image, SKRect.Create(Place.X, Place.Y, Place.Width, Place.Height), smooth, paint);
    }

    public override string? LinkAt(float x, float y) => Link != null && Place.Contains(new(x, y)) ? Link : null;
}
