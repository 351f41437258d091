using System.Globalization;
using System.Xml.Linq;

namespace Server.Download;

/// The size that a picture is sent in, and the part of it that the picture fills. A drawing knows no pixels, so a small copy
/// costs nothing but spares the client drawing a large one.
sealed record Frame(int Width, int Height, int FillHeight = 0)
{
    static readonly XNamespace Svg = "http://www.w3.org/2000/svg";

    public string Put(string drawing)
    {
        var inner = XElement.Parse(drawing);
        inner.SetAttributeValue("width", Width);
        inner.SetAttributeValue("height", FillHeight > 0 ? FillHeight : Height);
        return new XElement(Svg + "svg",
            new XAttribute("viewBox", string.Create(CultureInfo.InvariantCulture, $"0 0 {Width} {Height}")),
            new XAttribute("width", Width), new XAttribute("height", Height), inner).ToString(SaveOptions.DisableFormatting);
    }
}
