/*
 * Expands a drawing into a new SVG tree in which the slots are filled and the parts stand as
 * groups. Take has to run first, as it puts the drawing's arguments into the slots that the
 * copying then reads. Copying walks the source nodes and at each part hands over to a nested
 * builder with its own copy of the slots, so what a part sets doesn't reach its holder. The
 * builders of one picture share the counter, which keeps the prefixes of their ids apart.
 */
using System.Xml;
using System.Xml.Linq;

namespace Engine;

// Copies one drawing with its slots filled and its parts put in. Each part has a builder of its own.
internal sealed class PictureBuilder(
    PictureSources sources, string file, PictureSlots slots, PictureBuilder.Counter parts, string prefix = "", int depth = 0)
{
    /// <summary>
    /// The outermost drawing has depth 0, so parts may nest twelve deep; one more is taken for a
    /// loop, which would otherwise never end.
    /// </summary>
    private const int DeepestPart = 12;

    internal sealed class Counter { public int Count; }

    // Fills the slots of the arguments that the drawing takes; what is wrong with them is told at the caller's line.
    public void Take(XElement svg, string[] arguments, Func<string, PictureException> wrong)
    {
        var takes = svg.Elements().Where(element => element.Name.LocalName == "takes").ToArray();
        if (arguments.Length > takes.Length)
            throw wrong($"{file} takes {takes.Length} values, not {string.Join('/', arguments)}");
        // Arguments go by position. Slots are set in order, so a default may use what an earlier
        // takes has set.
        for (var i = 0; i < takes.Length; i++)
        {
            var name = Value(takes[i], "name") ?? throw Wrong(takes[i], "takes needs a name");
            var value = arguments.ElementAtOrDefault(i) ?? Value(takes[i], "default") ?? throw wrong($"{file} needs a value for {name}");
            slots[name] = value;
            if (Value(takes[i], "from") is { } table)
                FillFrom(table, sources.Rows(table).GetValueOrDefault(value) ?? throw wrong($"{table}.xml has no row \"{value}\""));
        }
    }

    private void FillFrom(string table, XElement row)
    {
        // A value may name slots that are already set, even by an earlier attribute of its row.
        // The id is left out: it is the argument just stored.
        foreach (var attribute in row.Attributes().Where(attribute => attribute.Name != "id"))
            slots[attribute.Name.LocalName] =
                slots.Fill(attribute.Value, problem => new PictureException(table + ".xml", Line(row), problem));
    }

    public XElement Copy(XElement source)
    {
        // Built anew, since the source tree is cached and serves later pictures too.
        var copy = new XElement(source.Name, source.Attributes().Select(attribute => Copy(source, attribute)));
        copy.Add(Inside(source));
        return copy;
    }

    private XAttribute Copy(XElement source, XAttribute attribute) =>
        new(attribute.Name, Own(attribute.Name, Fill(source, attribute.Value)));

    private IEnumerable<XNode> Inside(XElement source) => source.Nodes().Select(node => node switch
    {
        XText text when !string.IsNullOrWhiteSpace(text.Value) => new XText(Fill(source, text.Value)),
        XElement { Name.LocalName: "part" } part => Part(part),
        XElement { Name.LocalName: not "takes" } element => Copy(element),
        _ => (XNode?)null,
    }).OfType<XNode>();

    private XElement? Part(XElement part)
    {
        var name = Value(part, "name") ?? throw Wrong(part, "a part needs a name");
        if (name == "none" || name.EndsWith("/none", StringComparison.Ordinal))
            return null;
        if (depth == DeepestPart)
            throw Wrong(part, $"\"{name}\" holds itself");
        var found = sources.Find(name) ?? throw Wrong(part, $"no picture is named \"{name}\"");

        var given = new PictureSlots(slots);
        // Filled from the holder's slots, not the part's. Take comes afterwards, so a takes of the
        // same name overwrites what an attribute gave.
        foreach (var attribute in part.Attributes().Where(attribute => attribute.Name != "name" && !OfGroup(attribute)))
            given[attribute.Name.LocalName] = Fill(part, attribute.Value);
        var builder = new PictureBuilder(sources, found.File, given, parts, $"p{++parts.Count}-", depth + 1);
        builder.Take(found.Svg, found.Arguments, problem => Wrong(part, problem));

        // Copied by this builder and so with the holder's prefix: a clip-path here points at an id
        // of the holder. Of the part's own svg tag nothing is kept, only its children.
        var group = new XElement(part.Name.Namespace + "g", part.Attributes().Where(OfGroup).Select(attribute => Copy(part, attribute)));
        group.Add(builder.Inside(found.Svg));
        return group;
    }

    private static bool OfGroup(XAttribute attribute) =>
        attribute.Name.LocalName is "transform" or "opacity" or "clip-path" or "mask" or "filter";

    // Two parts may both call a gradient "a": each part's ids get a prefix of their own.
    private string Own(XName name, string value) => name.LocalName switch
    {
        "id" => prefix + value,
        "href" when value.StartsWith('#') => "#" + prefix + value[1..],
        _ => value.Replace("url(#", "url(#" + prefix, StringComparison.Ordinal),
    };

    private string? Value(XElement element, string attribute) =>
        element.Attribute(attribute) is { } found ? Fill(element, found.Value) : null;

    private string Fill(XElement element, string text) => slots.Fill(text, problem => Wrong(element, problem));

    private PictureException Wrong(XElement element, string problem) => new(file, Line(element), problem);

    /// <summary>
    /// Known only for elements that were loaded with line info, so faults are told with the source
    /// element, not its copy.
    /// </summary>
    private static int Line(XElement element) => ((IXmlLineInfo)element).LineNumber;
}
