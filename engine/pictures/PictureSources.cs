using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

// The files under content/pictures, each read once: drawings (.svg) and tables of values (.xml).
internal sealed partial class PictureSources(PictureFiles source)
{
    private readonly ConcurrentDictionary<string, XElement?> files = [];
    private readonly ConcurrentDictionary<string, IReadOnlyDictionary<string, XElement>> tables = [];

    // "member/19/smile" is the drawing member/19/smile.svg or, failing that, member.svg with the arguments 19 and smile.
    public (string File, XElement Svg, string[] Arguments)? Find(string name)
    {
        if (!IsName(name))
            return null;
        var words = name.Split('/');
        for (var count = words.Length; count > 0; count--)
        {
            var file = string.Join('/', words[..count]) + ".svg";
            if (Read(file) is { } svg)
                return (file, svg, words[count..]);
        }
        return null;
    }

    // The rows of a table by their ids, in the order of the file.
    public IReadOnlyDictionary<string, XElement> Rows(string table) => tables.GetOrAdd(table, _ =>
    {
        var rows = new OrderedDictionary<string, XElement>();
        foreach (var row in Read(table + ".xml")?.Elements() ?? [])
            if (row.Attribute("id")?.Value is not { } id || !rows.TryAdd(id, row))
                throw new PictureException(table + ".xml", ((IXmlLineInfo)row).LineNumber, "each row needs an id of its own");
        return rows;
    });

    public IEnumerable<string> Drawings() =>
        source.All().Where(file => file.EndsWith(".svg", StringComparison.Ordinal))
            .Select(file => file[..^4])
            .Order(StringComparer.Ordinal);

    public XElement? Read(string file) => files.GetOrAdd(file, Load);

    private XElement? Load(string file)
    {
        if (source.Read(file) is not { } content)
            return null;
        try
        {
            return XDocument.Load(new MemoryStream(content), LoadOptions.SetLineInfo).Root;
        }
        catch (XmlException error)
        {
            throw new PictureException(file, error.LineNumber, error.Message);
        }
    }

    public static bool IsName(string text) => PlainName().IsMatch(text);

    // names also come from servers: nothing that could lead out of the folder
    [GeneratedRegex("^[A-Za-z0-9_-]+(/[A-Za-z0-9_-]+)*$")]
    private static partial Regex PlainName();
}
