using System.Globalization;
using System.Xml.Linq;

namespace Engine;

// A part on a sheet: where it stands there, and the corner of the window through which it shows its drawing,
// so that parts of one figure fall into place. All from the top left, y downwards, as in the drawing.
public sealed record PictureCell(string Name, float X, float Y, float Width, float Height, float FromX, float FromY)
{
    internal static IReadOnlyList<PictureCell> Read(XElement sheet) =>
        [.. sheet.Elements().Where(cell => cell.Name.LocalName == "svg" && cell.Attribute("id") is not null).Select(Cell)];

    private static PictureCell Cell(XElement cell)
    {
        float Number(string attribute) => float.Parse(cell.Attribute(attribute)!.Value, CultureInfo.InvariantCulture);
        var window = cell.Attribute("viewBox")!.Value.Split(' ');
        return new(cell.Attribute("id")!.Value, Number("x"), Number("y"), Number("width"), Number("height"),
            float.Parse(window[0], CultureInfo.InvariantCulture), float.Parse(window[1], CultureInfo.InvariantCulture));
    }
}
