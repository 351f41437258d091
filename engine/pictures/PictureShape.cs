/*
 * Reads a picture's measures from the attributes of its svg tag. Read does the work and checks the
 * ranges; Of serves callers that hold only text, and copies the attributes that Read looks at onto
 * a bare element first. An absent border or pivot gets a default, while a malformed one throws.
 */
using System.Globalization;
using System.Numerics;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

// Size, nine-slice borders and pivot of a picture, in units of the canvas. The pivot is a fraction from the lower left.
public sealed record PictureShape(
    float Width, float Height,
    float Left = 0, float Bottom = 0, float Right = 0, float Top = 0,
    float PivotX = 0.5f, float PivotY = 0.5f)
{
    public Vector2 Size => new(Width, Height);

    // Of a picture that came as text.
    public static PictureShape Of(string svg)
    {
        // only its first tag tells anything
        using var reader = XmlReader.Create(new StringReader(svg));
        reader.MoveToContent();
        string[] names = ["viewBox", "data-border", "data-pivot"];
        var given = names.Where(name => reader[name] != null).Select(name => new XAttribute(name, reader[name]!));
        return Read(new XElement("svg", given), "");
    }

    internal static PictureShape Read(XElement svg, string file)
    {
        var size = Numbers(svg, "viewBox", 4, file) ?? throw Wrong(svg, file, "a picture needs a viewBox of four numbers");
        var border = Numbers(svg, "data-border", 4, file) ?? [0, 0, 0, 0];
        var pivot = Numbers(svg, "data-pivot", 2, file) ?? [0.5f, 0.5f];
        if (size[2] <= 0 || size[3] <= 0)
            throw Wrong(svg, file, "the viewBox is empty");
        // The order is left, bottom, right, top. Borders may meet but not overlap: in a viewBox of
        // 0 0 96 48, a left of 40 goes with a right of 56, but 57 throws.
        if (border[0] + border[2] > size[2] || border[1] + border[3] > size[3])
            throw Wrong(svg, file, "data-border is larger than the picture");
        return new(size[2], size[3], border[0], border[1], border[2], border[3], pivot[0], pivot[1]);
    }

    /// <summary>
    /// Null means only that the attribute is absent, so defaults never hide a bad value. Spaces and
    /// commas both separate: "0,0 96,48" gives four numbers, and an empty attribute gives none and
    /// throws.
    /// </summary>
    private static float[]? Numbers(XElement svg, string attribute, int count, string file)
    {
        if (svg.Attribute(attribute) is not { } found)
            return null;
        var words = found.Value.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
            if (!float.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                throw Wrong(svg, file, $"{attribute}: \"{words[i]}\" is no number");
        return numbers.Length == count ? numbers : throw Wrong(svg, file, $"{attribute} takes {count} numbers");
    }

    private static PictureException Wrong(XElement svg, string file, string problem) =>
        new(file, ((IXmlLineInfo)svg).LineNumber, problem);
}
