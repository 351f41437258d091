/*
 * Walks a parsed page and feeds a PageFlow, which Set returns with its text ended. Two Walk
 * methods call each other: the one for nodes goes through the children, adding text and restyling
 * elements, and the one for elements picks how a tag is set. A style is handed down and ends with
 * its element, while the flow is shared and changes as the walk goes on. Table cells and list
 * markers get flows of their own, whose items the shared one takes over.
 */
using System.Globalization;
using AngleSharp.Dom;
using AngleSharp.Html.Parser;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Reads a page and sets it in the game's own look: headings, paragraphs, lists, tables, pictures and links. Whatever else
/// a page holds is left out, its text excepted; scripts never run.
/// </summary>
sealed partial class PageReader(Uri address, Func<Uri, SKImage?> picture)
{
    /// <summary>
    /// Only the Walk over nodes checks the depth. Content nested deeper is dropped, which bounds
    /// the recursion.
    /// </summary>
    const int Deepest = 60;

    static readonly HashSet<string> hidden =
        ["script", "style", "head", "title", "noscript", "template", "iframe", "object", "svg", "input", "select", "textarea",
            "video", "audio", "canvas"];

    /// <summary>
    /// These start and end on a line of their own without extra room. Tags that are named nowhere,
    /// such as span, run on in the text around them.
    /// </summary>
    static readonly HashSet<string> blocks =
        ["div", "section", "article", "header", "footer", "main", "nav", "aside", "form", "figure", "figcaption", "address", "details",
            "summary", "dl", "dt", "fieldset", "center"];

    public static IDocument Parse(string html) => new HtmlParser().ParseDocument(html);

    /// <summary>
    /// The document is only read, so it can be set again for another width or once a picture has
    /// come.
    /// </summary>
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
            // The cast picks the Walk over children; without it this method would call itself
            // without end.
            default: Walk((INode)element, flow, style, depth); break;
        }
    }

    void Block(IElement element, PageFlow flow, PageStyle style, int depth, float space, float indent)
    {
        flow.Space(space);
        flow.Indent(indent);
        Walk((INode)element, flow, style, depth);
        // Indent ends the text before it moves the edges, so the block's last lines are still
        // wrapped at the narrower width.
        flow.Indent(-indent);
        flow.Space(space);
    }

    void Heading(IElement element, PageFlow flow, PageStyle style, int depth)
    {
        var level = element.LocalName[1] - '0';
        flow.Space(level == 1 ? 28 : 22);
        Walk((INode)element, flow, style with { Bold = true, Size = level switch { 1 => 34, 2 => 29, _ => 25 } }, depth);
        // Under h3 to h6 no line is drawn, so this 6 and the 14 below merge into 14.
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
            // The marker is a column of its own, made before the indent so that it stands in the
            // room left of the item.
            var marker = new PageFlow(flow.X, indent);
            var sign = element.LocalName == "ol" ? $"{(++number).ToString(CultureInfo.InvariantCulture)}." : "●";
            var signSize = element.LocalName == "ol" ? style.Size : style.Size * 0.6f;
            marker.AddText(sign, style with { Color = PageStyle.Pink, Bold = true, Link = null, Size = signSize });
            marker.EndText();

            flow.Indent(indent);
            var before = flow.Items.Count;
            Walk((INode)item, flow, Restyle(item, style), depth + 1);
            flow.Indent(-indent);
            // The item's first piece stands at index before, and the marker is set by its top; a
            // bullet is smaller and goes down a quarter of the size, 6 for 24. An item that set
            // nothing has no line to stand beside and gets no marker.
            if (flow.Items.Count > before)
                flow.Take(marker, flow.Items[before].Place.Y + (element.LocalName == "ol" ? 0 : style.Size * 0.25f));
        }
        flow.Space(12);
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
        // Attributes win over the image's own size, and 200 by 120 serves while there is neither.
        // A page that gives both sizes doesn't shift when the picture arrives.
        var size = (Width: Number("width", image?.Width ?? 200), Height: Number("height", image?.Height ?? 120));
        // Pictures shrink but never grow: 800 by 400 in a width of 600 becomes 600 by 300.
        var scale = MathF.Min(1, flow.Width / size.Width);
        flow.Space(10);
        flow.Add(size.Height * scale, place => new PagePicture(
            place with { X = place.X + (place.Width - size.Width * scale) * style.Align, Width = size.Width * scale }, image, style.Link));
        flow.Space(10);

        // Zero, negative numbers and text such as "50%" fall back, so no attribute can make the
        // scale divide by zero.
        float Number(string name, float otherwise) =>
            float.TryParse(element.GetAttribute(name), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number > 0
                ? number
                : otherwise;
    }
}
