using System.Xml;

namespace Engine;

/// <param name="At">Kept with each one, since a copy with changes mixes lines of several files.</param>
public readonly record struct ElementAttribute(string Name, string Value, FileLine At);

/// <summary>An element of a content file. Never changed once read, so that copies with changes can share its parts.</summary>
public sealed class Element(
    string name, FileLine at, IReadOnlyList<ElementAttribute> attributes, IReadOnlyList<Element> children, string text = "")
{
    public string Name { get; } = name;
    public FileLine At { get; } = at;
    public IReadOnlyList<ElementAttribute> Attributes { get; } = attributes;
    public IReadOnlyList<Element> Children { get; } = children;

    /// <summary>The text within it, without the blanks and line breaks around it.</summary>
    public string Text { get; } = text;

    public bool IsEmpty => Attributes.Count == 0 && Children.Count == 0 && Text == "";

    /// <summary>Capitalised elements are components, all others belong to the format or are fields.</summary>
    public bool IsComponent => char.IsUpper(Name[0]);

    public string? this[string attribute]
    {
        get
        {
            foreach (var own in Attributes)
                if (own.Name == attribute) return own.Value;
            return null;
        }
    }

    public IEnumerable<Element> All(string name) => Children.Where(child => child.Name == name);

    /// <param name="shownAs">What messages call the file.</param>
    public static Element Read(string path, string shownAs)
    {
        using var reader = XmlReader.Create(path, new XmlReaderSettings { IgnoreComments = true, IgnoreProcessingInstructions = true });
        try
        {
            reader.MoveToContent();
            return Read(reader, shownAs);
        }
        catch (XmlException exception)
        {
            throw new ContentException(new Problem(new FileLine(shownAs, exception.LineNumber), exception.Message));
        }
    }

    static Element Read(XmlReader reader, string file)
    {
        var name = reader.Name;
        var at = Line();
        var attributes = new List<ElementAttribute>(reader.AttributeCount);
        while (reader.MoveToNextAttribute()) attributes.Add(new ElementAttribute(reader.Name, reader.Value, Line()));
        reader.MoveToElement();

        var children = new List<Element>();
        var text = "";
        if (!reader.IsEmptyElement)
        {
            while (reader.Read() && reader.NodeType != XmlNodeType.EndElement)
            {
                if (reader.NodeType == XmlNodeType.Element) children.Add(Read(reader, file));
                else if (reader.NodeType is XmlNodeType.Text or XmlNodeType.CDATA) text += reader.Value;
            }
        }
        return new Element(name, at, attributes, children, text.Trim());

        FileLine Line() => new(file, ((IXmlLineInfo)reader).LineNumber);
    }
}
