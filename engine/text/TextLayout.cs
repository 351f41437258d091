using System.Numerics;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>Text set into lines, measured once and drawn many times. Places run from the upper left, y downwards.</summary>
sealed partial class TextLayout : IDisposable
{
    /// <summary>A line's height as a part of its largest letter size.</summary>
    public const float LineHeight = 1.3f;

    /// <summary>How far below a line's middle its letters stand, as a part of their size.</summary>
    const float BaselineBelowMiddle = 0.37f;

    readonly record struct Letter(int Index, int Length, Rune Rune, TextStyle Style, SKTypeface Face, ushort Glyph, float Width);

    readonly record struct Piece(SKTextBlob Blob, float X, Color? Color);

    sealed record Line(float Top, float Height, float Width, List<Piece> Pieces, int From, int To, float[] Edges);

    readonly List<Line> lines = [];

    /// <param name="room">Width and height. Words are split only where whole ones would need more lines than it holds.</param>
    public TextLayout(IEnumerable<TextSpan> spans, Vector2 room, bool wrap, float spacing, float emptySize, bool fillsLines = false)
    {
        var letters = Measure(spans);
        var top = 0f;
        var width = wrap ? room.X : float.PositiveInfinity;
        // the air above the first line and below the last may lie outside
        var most = room.Y > 0 ? (room.Y / emptySize + LineHeight - 1) / (LineHeight * spacing) + 0.1f : float.PositiveInfinity;
        var breaks = Break(letters, width, fillsLines ? Splits.Anywhere : Splits.OnlyTooLong);
        IsSqueezed = !fillsLines && breaks.Count > most;
        if (IsSqueezed) breaks = Break(letters, width, Splits.ToSaveLines);
        if (!fillsLines) SplitWord = FirstSplit(letters, breaks);
        foreach (var (from, to) in breaks) top += AddLine(letters, from, to, top, emptySize) * spacing;
        Size = new Vector2(lines.Max(static line => line.Width), lines[^1].Top + lines[^1].Height);
    }

    public Vector2 Size { get; }
    public int LineCount => lines.Count;

    /// <summary>With more room the lines would end elsewhere.</summary>
    public bool IsSqueezed { get; }

    /// <summary>What stands around the first line's end that lies within a word: "おめで/とう".</summary>
    public string? SplitWord { get; }

    static List<Letter> Measure(IEnumerable<TextSpan> spans)
    {
        var letters = new List<Letter>();
        var index = 0;
        Span<float> width = stackalloc float[1];
        foreach (var (text, style) in spans)
            foreach (var rune in text.EnumerateRunes())
            {
                var face = Fonts.For(rune.Value, style.Bold);
                var font = Fonts.Get(face, style.Size, style.Italic);
                var glyph = font.GetGlyph(rune.Value);
                width.Clear();
                if (!Rune.IsControl(rune)) font.GetGlyphWidths([glyph], width, []);
                letters.Add(new Letter(index, rune.Utf16SequenceLength, rune, style, face, glyph, width[0]));
                index += rune.Utf16SequenceLength;
            }
        return letters;
    }

    float AddLine(List<Letter> letters, int from, int to, float top, float emptySize)
    {
        var size = emptySize;
        for (var i = from; i < to; i++) size = i == from ? letters[i].Style.Size : MathF.Max(size, letters[i].Style.Size);
        var height = size * LineHeight;
        var baseline = top + height / 2 + size * BaselineBelowMiddle;

        var edges = new float[to - from + 1];
        for (var i = from; i < to; i++) edges[i - from + 1] = edges[i - from] + letters[i].Width;

        var pieces = new List<Piece>();
        for (var i = from; i < to;)
        {
            var end = i + 1;
            while (end < to && letters[end].Style == letters[i].Style && letters[end].Face == letters[i].Face) end++;
            if (SetPiece(letters, i, end, edges, from, baseline) is { } piece) pieces.Add(piece);
            i = end;
        }

        var visible = to;
        while (visible > from && Rune.IsWhiteSpace(letters[visible - 1].Rune)) visible--;
        lines.Add(new Line(top, height, edges[visible - from], pieces, IndexAt(letters, from), IndexAt(letters, to), edges));
        return height;
    }

    static Piece? SetPiece(List<Letter> letters, int from, int to, float[] edges, int lineStart, float baseline)
    {
        using var builder = new SKTextBlobBuilder();
        var glyphs = new ushort[to - from];
        var positions = new float[to - from];
        for (var i = from; i < to; i++)
        {
            glyphs[i - from] = letters[i].Glyph;
            positions[i - from] = edges[i - lineStart] - edges[from - lineStart];
        }
        var style = letters[from].Style;
        builder.AddHorizontalRun(glyphs, Fonts.Get(letters[from].Face, style.Size, style.Italic), positions, baseline);
        return builder.Build() is { } blob ? new Piece(blob, edges[from - lineStart], style.Color) : null;
    }

    static int IndexAt(List<Letter> letters, int at) =>
        at < letters.Count ? letters[at].Index : letters.Count == 0 ? 0 : letters[^1].Index + letters[^1].Length;

    /// <param name="align">0 left, 0.5 centred, 1 right.</param>
    /// <param name="width">Of the rectangle that the lines are aligned in.</param>
    public void Draw(SKCanvas canvas, SKPaint paint, Color color, float align, float width, bool ownColors = true)
    {
        foreach (var line in lines)
            foreach (var piece in line.Pieces)
            {
                var tint = ownColors && piece.Color is { } own ? own.WithAlpha(own.A * color.A) : color;
                paint.ColorF = tint.ToSkia();
                canvas.DrawText(piece.Blob, (width - line.Width) * align + piece.X, 0, paint);
            }
    }

    /// <summary>Where the caret stands before a character, from the upper left of the text; aligned as drawn.</summary>
    public Rect Caret(int index, float align, float width)
    {
        var line = lines.FindLast(candidate => candidate.From <= index) ?? lines[0];
        var edge = line.Edges[Math.Clamp(index - line.From, 0, line.Edges.Length - 1)];
        return new Rect((width - line.Width) * align + edge, line.Top, 0, line.Height);
    }

    /// <summary>The rectangles that cover a range of characters, one a line.</summary>
    public IEnumerable<Rect> Around(int from, int to, float align, float width)
    {
        foreach (var line in lines)
        {
            var first = Math.Max(from, line.From) - line.From;
            var last = Math.Min(to, line.To) - line.From;
            if (first >= last || last >= line.Edges.Length) continue;
            var left = (width - line.Width) * align + line.Edges[first];
            yield return new Rect(left, line.Top, line.Edges[last] - line.Edges[first], line.Height);
        }
    }

    /// <summary>The character whose edge lies nearest to a point.</summary>
    public int IndexAt(Vector2 point, float align, float width)
    {
        var line = lines.Find(candidate => point.Y < candidate.Top + candidate.Height) ?? lines[^1];
        var x = point.X - (width - line.Width) * align;
        var nearest = 0;
        for (var i = 1; i < line.Edges.Length; i++)
            if (MathF.Abs(line.Edges[i] - x) < MathF.Abs(line.Edges[nearest] - x)) nearest = i;
        return line.From + nearest;
    }

    public void Dispose()
    {
        foreach (var line in lines)
            foreach (var piece in line.Pieces) piece.Blob.Dispose();
    }
}
