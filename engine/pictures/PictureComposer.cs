using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

// Turns a picture's name into one plain SVG that stands alone. On top of SVG a drawing may use
//   <takes name="member" from="member/members" default="19"/>   an argument of the name; its row in the table fills slots
//   <part name="member/hair/front-$front" transform="…" hair="#b53"/>   another drawing, with values for its slots
//   $hair  $hair.pale .light .dark .deep .line                     the value of a slot, or a shade of its colour
// palette.xml fills slots for all. A part sees the slots of the drawing that holds it; a part named "none" is left out.
internal sealed partial class PictureComposer(PictureSources sources)
{
    private const int DeepestPart = 12;

    public (XElement Svg, PictureShape Shape) Compose(string name)
    {
        var (file, source, arguments) = sources.Find(name) ?? throw new FileNotFoundException($"no picture is named \"{name}\"");
        var slots = new PictureSlots();
        foreach (var colour in sources.Rows("palette"))
            slots[colour.Attribute("id")!.Value] = colour.Attribute("value")!.Value;
        var drawing = new Drawing(sources, file, slots, "", new Counter(), 0);
        drawing.Take(source, arguments, file, 0);
        var svg = drawing.Copy(source);
        var shape = PictureShape.Read(svg, file);
        svg.SetAttributeValue("width", shape.Width.ToString(CultureInfo.InvariantCulture));
        svg.SetAttributeValue("height", shape.Height.ToString(CultureInfo.InvariantCulture));
        return (svg, shape);
    }

    private sealed class Counter { public int Parts; }

    private sealed partial record Drawing(PictureSources Sources, string File, PictureSlots Slots, string Prefix, Counter Counter, int Depth)
    {
        public void Take(XElement svg, string[] arguments, string callerFile, int callerLine)
        {
            var takes = svg.Elements().Where(element => element.Name.LocalName == "takes").ToArray();
            if (arguments.Length > takes.Length)
                throw new PictureException(callerFile, callerLine, $"{File} takes {takes.Length} values, not {string.Join('/', arguments)}");
            for (var i = 0; i < takes.Length; i++)
            {
                var name = Value(takes[i], "name") ?? throw Wrong(takes[i], "takes needs a name");
                var value = i < arguments.Length ? arguments[i] : Value(takes[i], "default")
                    ?? throw new PictureException(callerFile, callerLine, $"{File} needs a value for {name}");
                Slots[name] = value;
                if (Value(takes[i], "from") is { } table)
                    FillFrom(table, value, callerFile, callerLine);
            }
        }

        private void FillFrom(string table, string id, string callerFile, int callerLine)
        {
            var row = Sources.Rows(table).FirstOrDefault(row => row.Attribute("id")?.Value == id)
                ?? throw new PictureException(callerFile, callerLine, $"{table}.xml has no row \"{id}\"");
            foreach (var attribute in row.Attributes().Where(attribute => attribute.Name != "id"))
                Slots[attribute.Name.LocalName] = Slots.Fill(attribute.Value, problem => new PictureException(table + ".xml", Line(row), problem));
        }

        public XElement Copy(XElement source)
        {
            var copy = new XElement(source.Name);
            foreach (var attribute in source.Attributes())
                copy.SetAttributeValue(attribute.Name, Own(attribute, Fill(source, attribute.Value)));
            copy.Add(Inside(source));
            return copy;
        }

        private IEnumerable<XNode> Inside(XElement source)
        {
            foreach (var node in source.Nodes())
                if (node is XText text)
                {
                    if (!string.IsNullOrWhiteSpace(text.Value))
                        yield return new XText(Fill(source, text.Value));
                }
                else if (node is XElement { Name.LocalName: "part" } part)
                {
                    if (Part(part) is { } drawn)
                        yield return drawn;
                }
                else if (node is XElement { Name.LocalName: not "takes" } element)
                    yield return Copy(element);
        }

        private XElement? Part(XElement part)
        {
            var name = Value(part, "name") ?? throw Wrong(part, "a part needs a name");
            if (name == "none" || name.EndsWith("/none", StringComparison.Ordinal))
                return null;
            if (Depth == DeepestPart)
                throw Wrong(part, $"\"{name}\" holds itself");
            var (file, svg, arguments) = Sources.Find(name) ?? throw Wrong(part, $"no picture is named \"{name}\"");
            var slots = new PictureSlots(Slots);
            foreach (var attribute in part.Attributes().Where(attribute => attribute.Name != "name" && !OfGroup(attribute)))
                slots[attribute.Name.LocalName] = Fill(part, attribute.Value);
            var inner = new Drawing(Sources, file, slots, $"p{++Counter.Parts}-", Counter, Depth + 1);
            inner.Take(svg, arguments, File, Line(part));
            var group = new XElement(part.Name.Namespace + "g", part.Attributes().Where(OfGroup)
                .Select(attribute => new XAttribute(attribute.Name, Own(attribute, Fill(part, attribute.Value)))));
            group.Add(inner.Inside(svg));
            return group;
        }

        private static bool OfGroup(XAttribute attribute) =>
            attribute.Name.LocalName is "transform" or "opacity" or "clip-path" or "mask" or "filter";

        // Two parts may both call a gradient "a": each part's ids get a prefix of their own.
        private string Own(XAttribute attribute, string value) => Prefix == "" ? value : attribute.Name.LocalName switch
        {
            "id" => Prefix + value,
            "href" when value.StartsWith('#') => "#" + Prefix + value[1..],
            _ => Reference().Replace(value, $"url(#{Prefix}"),
        };

        private string? Value(XElement element, string attribute) =>
            element.Attribute(attribute) is { } found ? Fill(element, found.Value) : null;

        private string Fill(XElement element, string text) => Slots.Fill(text, problem => Wrong(element, problem));

        private PictureException Wrong(XElement element, string problem) => new(File, Line(element), problem);

        private static int Line(XElement element) => ((IXmlLineInfo)element).LineNumber;
    }

    [GeneratedRegex(@"url\(#")]
    private static partial Regex Reference();
}
