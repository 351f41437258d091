/*
 * Holds the items of the page now shown, draws those in sight and turns taps into links. The
 * node's y runs upwards and the page's downwards, so Draw and OnPointerClick both convert, and
 * must agree on corner and margin. Text layouts belong to it from Show on and are disposed when
 * the next flow comes or the component is destroyed; pictures are left to PageView.
 */
using SkiaSharp;

namespace Engine;

/// <summary>What a page is drawn on: as high as the page, moved behind the view's window.</summary>
sealed class PagePaper : Graphic, ITapHandler
{
    static readonly SKPaint paint = new() { IsAntialias = true };

    IReadOnlyList<PageItem> items = [];

    public Action<string>? Follow { get; set; }

    public void Show(PageFlow flow)
    {
        foreach (var old in items.OfType<PageText>()) old.Layout.Dispose();
        items = flow.Items;
        Node.Area!.SizeDelta = Node.Area.SizeDelta with { Y = flow.Y + PageView.Margin * 2 };
        Node.Touch();
    }

    public void OnPointerClick(Pointer pointer)
    {
        var point = pointer.On(Node);
        var x = point.X - Node.Area!.Rect.X - PageView.Margin;
        // With Rect.Top at 0 and the margin of 24, a tap at -100 lies 76 down the page.
        var y = Node.Area.Rect.Top - point.Y - PageView.Margin;
        foreach (var item in items)
            if (item.LinkAt(x, y) is { } link)
            {
                Follow?.Invoke(link);
                return;
            }
    }

    protected internal override void Draw(Painter painter)
    {
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Translate(Node.Area!.Rect.X + PageView.Margin, Node.Area.Rect.Top - PageView.Margin);
        canvas.Scale(1, -1);
        // Taken after the flip, so the bounds are in page coordinates and compare directly with
        // each item's place.
        var seen = canvas.LocalClipBounds;
        foreach (var item in items)
            if (item.Place.Y < seen.Bottom && item.Place.Top > seen.Top) item.Draw(canvas, paint, Tint.A * painter.Alpha);
        canvas.Restore();
    }

    protected internal override void OnDestroyed()
    {
        foreach (var text in items.OfType<PageText>()) text.Layout.Dispose();
    }
}
