using System.Globalization;
using AngleSharp.Dom;
using AngleSharp.Html.Parser;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Reads a page and sets it in the game's own look: headings, paragraphs, lists, tables, pictures and links. Whatever else
/// a page holds is left out, its text excepted; scripts never run.
/// </summary>
sealed class PageReader(Uri address, Func<Uri, SKImage?> picture)
{
    const int Deepest = 60;

    static readonly HashSet<string> hidden =
        ["script", "style", "head", "title", "noscript", "template", "iframe", "object", "svg", "input", "select", "textarea",
            "video", "audio", "canvas"];

    static readonly HashSet<string> blocks =
        ["div", "section", "article", "header", "footer", "main", "nav", "aside", "form", "figure", "figcaption", "address", "details",
            "summary", "dl", "dt", "fieldset", "center"];

    public static IDocument Parse(string html) => new HtmlParser().ParseDocument(html);

    public PageFlow Set(IDocument page, float width)
    {
        var flow = new PageFlow(0, width);
        if (page.Body is { } body) Walk(body, flow, new PageStyle(), 0);
        flow.EndText();
        return flow;
    }

    void Walk(INode node, PageFlow flow, PageStyle style, int depth)
    {
        if (depth > Deepest) return;
        foreach (var child in node.ChildNodes)
        {
            if (child is IText text) flow.AddText(text.Data, style);
            else if (child is IElement element && !hidden.Contains(element.LocalName))
                Walk(element, flow, Restyle(element, style), depth + 1);
        }
    }

    void Walk(IElement element, PageFlow flow, PageStyle style, int depth)
    {
        switch (element.LocalName)
        {
            case "br": flow.BreakLine(style); break;
            case "hr": Rule(flow); break;
            case "img": Picture(element, flow, style); break;
            case "table": Table(element, flow, style, depth); break;
            case "h1" or "h2" or "h3" or "h4" or "h5" or "h6": Heading(element, flow, style, depth); break;
            case "ul" or "ol": List(element, flow, style, depth); break;
            case "p" or "pre" or "blockquote" or "dd":
                Block(element, flow, style, depth, space: 16, indent: element.LocalName is "blockquote" or "dd" ? 28 : 0);
                break;
            case var name when blocks.Contains(name): Block(element, flow, style, depth, space: 0, indent: 0); break;
            default: Walk((INode)element, flow, style, depth); break;
        }
    }

    void Block(IElement element, PageFlow flow, PageStyle style, int depth, float space, float indent)
    {
        flow.Space(space);
        flow.Indent(indent);
        Walk((INode)element, flow, style, depth);
        flow.Indent(-indent);
        flow.Space(space);
    }

    void Heading(IElement element, PageFlow flow, PageStyle style, int depth)
    {
        var level = element.LocalName[1] - '0';
        flow.Space(level == 1 ? 28 : 22);
        Walk((INode)element, flow, style with { Bold = true, Size = level switch { 1 => 34, 2 => 29, _ => 25 } }, depth);
        flow.Space(6);
        if (level <= 2) flow.AddBox(level == 1 ? 4 : 2, level == 1 ? PageStyle.Pink : PageStyle.Line, 2);
        flow.Space(14);
    }

    void List(IElement element, PageFlow flow, PageStyle style, int depth)
    {
        const float indent = 34;
        var number = 0;
        flow.Space(10);
        foreach (var item in element.Children)
        {
            if (item.LocalName != "li") continue;
            flow.Space(8);
            var marker = new PageFlow(flow.X, indent);
            var sign = element.LocalName == "ol" ? $"{(++number).ToString(CultureInfo.InvariantCulture)}." : "●";
            var signSize = element.LocalName == "ol" ? style.Size : style.Size * 0.6f;
            marker.AddText(sign, style with { Color = PageStyle.Pink, Bold = true, Link = null, Size = signSize });
            marker.EndText();

            flow.Indent(indent);
            var before = flow.Items.Count;
            Walk((INode)item, flow, Restyle(item, style), depth + 1);
            flow.Indent(-indent);
            if (flow.Items.Count > before)
                flow.Take(marker, flow.Items[before].Place.Y + (element.LocalName == "ol" ? 0 : style.Size * 0.25f));
        }
        flow.Space(12);
    }

    void Table(IElement table, PageFlow flow, PageStyle style, int depth)
    {
        const float padding = 12;
        var rows = table.QuerySelectorAll("tr").Where(row => row.Closest("table") == table)
            .Select(row => row.Children.Where(static cell => cell.LocalName is "td" or "th").ToList())
            .Where(static row => row.Count > 0).ToList();
        if (rows.Count == 0) return;

        flow.Space(14);
        flow.EndText();
        var widths = Widths(rows, flow.Width);
        var y = flow.Y + (flow.Y > 0 ? 14 : 0);
        foreach (var row in rows)
        {
            var x = flow.X;
            var cells = new List<(PageFlow Text, IElement Cell, Rect Place)>();
            for (var i = 0; i < row.Count; i++)
            {
                // a cell across several columns takes what is left when it is the row's last
                var width = i == row.Count - 1 ? flow.X + flow.Width - x : widths[i];
                var text = new PageFlow(x + padding, width - padding * 2);
                var isHead = row[i].LocalName == "th";
                Walk((INode)row[i], text, Restyle(row[i], style with { Size = 21, Bold = isHead }), depth + 1);
                text.EndText();
                cells.Add((text, row[i], new Rect(x, y, width, text.Y + padding * 2)));
                x += width;
            }
            var height = cells.Max(static cell => cell.Place.Height);
            foreach (var (text, cell, place) in cells)
            {
                if (cell.LocalName == "th") flow.Items.Add(new PageBox(place with { Height = height }, PageStyle.Head));
                flow.Take(text, y + padding);
            }
            y += height;
            flow.Items.Add(new PageBox(new Rect(flow.X, y - 1, flow.Width, 2), PageStyle.Line));
        }
        flow.SkipTo(y);
        flow.Space(16);
    }

    /// <summary>Columns share the width by how much their longest cells have to say.</summary>
    static float[] Widths(List<List<IElement>> rows, float width)
    {
        var columns = rows.Max(static row => row.Count);
        var wishes = Enumerable.Range(0, columns).Select(column =>
            rows.Where(row => column < row.Count)
                .Max(row => MathF.Sqrt(Math.Clamp(row[column].TextContent.Trim().Length, 3, 60)))).ToArray();
        return [.. wishes.Select(wish => width * wish / wishes.Sum())];
    }

    static void Rule(PageFlow flow)
    {
        flow.Space(16);
        flow.AddBox(2, PageStyle.Line, 1);
        flow.Space(16);
    }

    void Picture(IElement element, PageFlow flow, PageStyle style)
    {
        if (!Uri.TryCreate(address, element.GetAttribute("src"), out var source)) return;
        var image = picture(source);
        var size = (Width: Number("width", image?.Width ?? 200), Height: Number("height", image?.Height ?? 120));
        var scale = MathF.Min(1, flow.Width / size.Width);
        flow.Space(10);
        flow.Add(size.Height * scale, place => new PagePicture(
            place with { X = place.X + (place.Width - size.Width * scale) * style.Align, Width = size.Width * scale }, image, style.Link));
        flow.Space(10);

        float Number(string name, float otherwise) =>
            float.TryParse(element.GetAttribute(name), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number > 0
                ? number
                : otherwise;
    }

    PageStyle Restyle(IElement element, PageStyle style)
    {
        style = element.LocalName switch
        {
            "b" or "strong" or "dt" => style with { Bold = true },
            "i" or "em" or "cite" => style with { Italic = true },
            "small" => style with { Size = style.Size * 0.8f },
            "big" => style with { Size = style.Size * 1.2f },
            "pre" => style with { AsWritten = true },
            "center" => style with { Align = 0.5f },
            "a" when element.GetAttribute("href") is { Length: > 0 } link => style with { Link = link.Trim(), Color = PageStyle.Pink },
            _ => style,
        };
        if (element.GetAttribute("align") is { } align) style = style with { Align = ReadAlign(align) };
        if (element.GetAttribute("color") is { } color && Color.TryParse(color, out var read)) style = style with { Color = read };
        foreach (var part in (element.GetAttribute("style") ?? "").Split(';'))
            if (part.Split(':', 2) is [var name, var value])
                style = name.Trim().ToLowerInvariant() switch
                {
                    "color" when Color.TryParse(value.Trim(), out var tint) => style with { Color = tint },
                    "font-weight" when value.Trim() is "bold" or "700" => style with { Bold = true },
                    "text-align" => style with { Align = ReadAlign(value) },
                    _ => style,
                };
        return style;
    }

    static float ReadAlign(string text) => text.Trim().ToLowerInvariant() switch { "center" => 0.5f, "right" => 1, _ => 0 };
}
