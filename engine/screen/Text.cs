/*
 * Shows a string at the middle height of its object's rectangle, in the tint faded by the
 * painter's alpha. Content and Size touch the node only when the value differs, and Draw makes its
 * font and paint anew from the fields at each call.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Where text stands in its rectangle.</summary>
public enum TextAlign { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

/// <summary>Shows text in the object's rectangle.</summary>
public sealed class Text : Graphic
{
    string content = "";
    float size = 24;

    [Authored(Optional = true)]
    public string Content
    {
        get => content;
        set { if (content != value) { content = value ?? ""; Node?.Touch(); } }
    }

    [Authored(Optional = true)]
    public float Size
    {
        get => size;
        set { if (size != value) { size = value; Node?.Touch(); } }
    }

    [Authored(Optional = true)] public TextAlign Align { get; set; } = TextAlign.Center;
    [Authored(Optional = true)] public bool Bold { get; set; }

    protected internal override void Draw(Painter painter)
    {
        var place = Node.Area!.Rect;
        using var font = new SKFont(SKFontManager.Default.MatchFamily("Noto Sans CJK JP", Bold ? SKFontStyle.Bold : SKFontStyle.Normal), size);
        using var paint = new SKPaint { ColorF = Tint.WithAlpha(Tint.A * painter.Alpha).ToSkia(), IsAntialias = true };
        // The order of the enum counts: its remainder by 3 is the column, 0 left, 1 middle, 2
        // right. Right is 5, so 60 units of text in 100 start at 40 * 2 / 2 = 40.
        var x = place.X + (place.Width - font.MeasureText(content)) * ((int)Align % 3) / 2;
        painter.Canvas.Save();
        painter.Canvas.Translate(x, place.Center.Y - size * 0.35f);
        // Units grow upwards here but downwards in Skia's glyphs. Flipped after the move, the text
        // mirrors about its own baseline.
        painter.Canvas.Scale(1, -1);
        painter.Canvas.DrawText(content, 0, 0, SKTextAlign.Left, font, paint);
        painter.Canvas.Restore();
    }
}
