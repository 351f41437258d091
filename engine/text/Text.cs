using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Where text stands in its rectangle.</summary>
public enum TextAlign { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

/// <summary>Shows text in the object's rectangle.</summary>
public sealed class Text : Graphic, IMeasured
{
    static readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    string content = "";
    float size = 24, lineSpacing = 1;
    bool bold, italic, markup = true, wrap = true, fillsLines;
    TextAlign align = TextAlign.Left;

    TextLayout? layout;
    Vector2 layoutRoom;
    Vector2? singleLine;

    /// <summary>Lines may end as they do in any file.</summary>
    [Authored(Optional = true)]
    public string Content
    {
        get => content;
        set => Change(ref content, value?.Replace("\r\n", "\n", StringComparison.Ordinal) ?? "");
    }
    [Authored(Optional = true)] public float Size { get => size; set => Change(ref size, value); }
    [Authored(Optional = true)] public bool Bold { get => bold; set => Change(ref bold, value); }
    [Authored(Optional = true)] public bool Italic { get => italic; set => Change(ref italic, value); }
    [Authored(Optional = true)] public TextAlign Align { get => align; set => Change(ref align, value); }

    /// <summary>Lines further apart or closer than the letters ask for.</summary>
    [Authored(Optional = true)] public float LineSpacing { get => lineSpacing; set => Change(ref lineSpacing, value); }

    /// <summary>Tags for colour, size, bold and italic are obeyed. For what players wrote, see <see cref="LiteralText"/>.</summary>
    [Authored(Optional = true)] public bool Markup { get => markup; set => Change(ref markup, value); }

    /// <summary>What a reader sees, without the tags.</summary>
    public string PlainContent => markup ? Engine.Markup.Strip(content) : LiteralText.Restore(content);

    /// <summary>Lines end at the rectangle's edge; otherwise only where the text says so.</summary>
    [Authored(Optional = true)] public bool Wrap { get => wrap; set => Change(ref wrap, value); }

    /// <summary>Lines take as many letters as fit, even where they could end at a pause.</summary>
    [Authored(Optional = true)] public bool FillsLines { get => fillsLines; set => Change(ref fillsLines, value); }

    /// <summary>The width of the text in a single line.</summary>
    public float PreferredWidth => Measure(float.PositiveInfinity).X;

    /// <summary>The height of the text in its rectangle.</summary>
    public float PreferredHeight => Layout.Size.Y;

    public int LineCount => Layout.LineCount;

    /// <summary>How much room the text takes when lines may be that long.</summary>
    public Vector2 Measure(float width)
    {
        if (layout is { IsSqueezed: false } && layoutRoom.X == width) return layout.Size;
        if (float.IsInfinity(width) && singleLine is { } known) return known;
        using var measured = Make(content, new Vector2(width, 0));
        if (float.IsInfinity(width)) singleLine = measured.Size;
        return measured.Size;
    }

    /// <summary>The width that another text would have here, in a single line.</summary>
    public float WidthOf(string text) => SizeOf(text).X;

    /// <summary>The room that another text would take here, with no more lines than it has itself.</summary>
    public Vector2 SizeOf(string text)
    {
        using var measured = Make(text, new Vector2(float.PositiveInfinity, 0));
        return measured.Size;
    }

    internal TextLayout Layout
    {
        get
        {
            var room = Node.Area!.Size;
            // only the height tells whether a word must be split
            if (layout != null && layoutRoom.X == room.X && (layoutRoom.Y == room.Y || layout.LineCount == 1)) return layout;
            layout?.Dispose();
            layoutRoom = room;
            return layout = Make(content, room);
        }
    }

    /// <summary>A line that doesn't wrap may be longer than its rectangle, and in sight when that has slid away.</summary>
    protected internal override Rect? Bounds
    {
        get
        {
            var place = Node.Area!.Rect;
            if (wrap || Layout.Size.X <= place.Width) return place;
            return new Rect(place.X + (place.Width - Layout.Size.X) * Across, place.Y, Layout.Size.X, place.Height);
        }
    }

    /// <summary>Whether any font of the machine has a letter. Others would be drawn as boxes.</summary>
    public static bool CanShow(char letter) => Fonts.Get(Fonts.For(letter, false), 20, false).GetGlyph(letter) != 0;

    internal float Across => (int)align % 3 / 2f;

    /// <summary>Where the text's upper left corner lies in the object's coordinates.</summary>
    internal Vector2 Corner
    {
        get
        {
            var place = Node.Area!.Rect;
            var down = (int)align / 3 / 2f;
            return new Vector2(place.X, place.Top - (place.Height - Layout.Size.Y) * down);
        }
    }

    TextLayout Make(string text, Vector2 room)
    {
        var style = new TextStyle(size, bold, italic);
        var spans = markup ? Engine.Markup.Read(text, style) : [new TextSpan(LiteralText.Restore(text), style)];
        return new TextLayout(spans, room, wrap && room.X > 0 && !float.IsInfinity(room.X), lineSpacing, size, fillsLines);
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        layout?.Dispose();
        layout = null;
        singleLine = null;
        Node?.LayoutChanged();
        Node?.Touch();
    }

    protected internal override void Draw(Painter painter)
    {
        if (content.Length == 0) return;
        var corner = Corner;
        var width = Node.Area!.Size.X;
        var extent = Layout.Size;
        // rims, shadows and slanted letters reach beyond the lines
        if (painter.IsCovered(new Rect(corner.X + (width - extent.X) * Across, corner.Y - extent.Y, extent.X, extent.Y).Grow(size / 2)))
            return;
        var canvas = painter.Canvas;
        var tint = Tint.WithAlpha(Tint.A * painter.Alpha);
        canvas.Save();
        canvas.Translate(corner.X, corner.Y);
        canvas.Scale(1, -1);
        if (Node.Get<Shadow>() is { IsRunning: true } shadow)
        {
            canvas.Translate(shadow.Offset.X, -shadow.Offset.Y);
            Layout.Draw(canvas, paint, Faded(shadow.Color, tint), Across, width, ownColors: false);
            canvas.Translate(-shadow.Offset.X, shadow.Offset.Y);
        }
        if (Node.Get<Outline>() is { IsRunning: true } outline)
        {
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = outline.Width * 2;
            Layout.Draw(canvas, paint, Faded(outline.Color, tint), Across, width, ownColors: false);
            paint.Style = SKPaintStyle.Fill;
        }
        Layout.Draw(canvas, paint, tint, Across, width);
        canvas.Restore();
    }

    static Color Faded(Color color, Color with) => color.WithAlpha(color.A * with.A);

    protected internal override void OnDestroyed() => layout?.Dispose();
}
