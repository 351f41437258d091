/*
 * Stacks text, boxes and pictures into one column and gives each its rectangle, with y running
 * downwards from 0. Text of one style gathers until the style changes and then becomes a span;
 * EndText lays out the waiting spans as one piece. Space, Indent, AddBox and Add call it first,
 * while Take and SkipTo don't, so text must be ended before those two. The last text reaches Items
 * only through a closing EndText.
 */
using System.Numerics;
using System.Text;

namespace Engine;

/// <summary>Sets the pieces of a page below each other in a column.</summary>
sealed class PageFlow(float x, float width)
{
    readonly List<(TextSpan Span, string? Link)> spans = [];
    readonly StringBuilder gathered = new();
    PageStyle style = new();
    /// <summary>
    /// gap is room asked for but not yet used. It joins Y only when something is placed, so room
    /// wished for at the very end adds no height.
    /// </summary>
    float align, gap;

    public List<PageItem> Items { get; } = [];
    public float X { get; private set; } = x;
    public float Width { get; private set; } = width;
    public float Y { get; private set; }

    /// <summary>Room before what comes next; of several wishes the largest counts.</summary>
    public void Space(float height)
    {
        EndText();
        if (Y > 0) gap = MathF.Max(gap, height);
    }

    public void Indent(float by)
    {
        // Text gathered so far must be wrapped at the old width before the edges move. A negative
        // step undoes an earlier one.
        EndText();
        (X, Width) = (X + by, Width - by);
    }

    public void AddText(string text, PageStyle with)
    {
        if (!with.AsWritten) text = Collapse(text);
        // White space between blocks collapses to nothing and must leave here, before it changes
        // the style and align that SetText will use.
        if (text.Length == 0) return;
        if (with != style) EndSpan();
        (style, align) = (with, with.Align);
        gathered.Append(text);
    }

    public void BreakLine(PageStyle with)
    {
        if (with != style) EndSpan();
        style = with;
        gathered.Append('\n');
    }

    public void EndText()
    {
        EndSpan();
        if (spans.Count == 0) return;
        if (spans[^1].Span is { Text: var last } && last.TrimEnd(' ', '\n') is var trimmed && trimmed != last)
            spans[^1] = (spans[^1].Span with { Text = trimmed }, spans[^1].Link);
        if (spans.Any(static span => span.Span.Text.Length > 0)) SetText();
        spans.Clear();
    }

    public void AddBox(float height, Color color, float corner = 0)
    {
        EndText();
        Items.Add(new PageBox(Place(height), color, corner));
    }

    public void Add(float height, Func<Rect, PageItem> make)
    {
        EndText();
        Items.Add(make(Place(height)));
    }

    /// <summary>Takes over what another column holds, which stands beside this one.</summary>
    public void Take(PageFlow other, float down) =>
        Items.AddRange(other.Items.Select(item => item with { Place = item.Place with { Y = item.Place.Y + down } }));

    public void SkipTo(float y) => (Y, gap) = (y, 0);

    Rect Place(float height)
    {
        // With Y at 100, wishes of 16 and 10 and a height of 50, top is 116 and Y ends at 166.
        var top = Y + gap;
        (Y, gap) = (top + height, 0);
        return new Rect(X, top, Width, height);
    }

    void SetText()
    {
        var layout = new TextLayout(spans.Select(static span => span.Span), new Vector2(Width, 0), wrap: true, spacing: 1.1f, style.Size);
        Items.Add(new PageText(Place(layout.Size.Y), layout, align, FindLinks(layout)));
    }

    List<(Rect Place, string Link)> FindLinks(TextLayout layout)
    {
        var links = new List<(Rect Place, string Link)>();
        // index counts letters across the spans in the order the layout got them: after "See ", a
        // linked "here" runs from 4 to 8.
        var index = 0;
        foreach (var (span, link) in spans)
        {
            if (link != null)
                foreach (var place in layout.Around(index, index + span.Text.Length, align, Width)) links.Add((place, link));
            index += span.Text.Length;
        }
        return links;
    }

    void EndSpan()
    {
        if (gathered.Length == 0) return;
        spans.Add((new TextSpan(gathered.ToString(), style.ForText()), style.Link));
        gathered.Clear();
    }

    /// <summary>White space is one space; none at the beginning of a line, and none where Japanese text was only wrapped.</summary>
    string Collapse(string text)
    {
        var collapsed = new StringBuilder();
        // The letter before this text may already lie in a finished span. With none there, the
        // start counts as a new line, so leading space is dropped.
        var last = gathered.Length > 0 ? gathered[^1] : spans.Count > 0 && spans[^1].Span.Text.Length > 0 ? spans[^1].Span.Text[^1] : '\n';
        for (var i = 0; i < text.Length; i++)
        {
            if (!char.IsWhiteSpace(text[i]) || text[i] == '\u3000')
            {
                collapsed.Append(last = text[i]);
                continue;
            }
            var wrapped = false;
            for (; i < text.Length && char.IsWhiteSpace(text[i]); i++) wrapped |= text[i] == '\n';
            var next = i < text.Length ? text[i] : ' ';
            // The outer loop steps on again, so i goes back to the last white space; otherwise
            // next would be skipped.
            i--;
            if (last is not (' ' or '\n') && !(wrapped && IsJapanese(last) && IsJapanese(next))) collapsed.Append(last = ' ');
        }
        return collapsed.ToString();
    }

    static bool IsJapanese(char character) => character >= '\u2e80';
}
