using System.Globalization;
using System.Xml.Linq;

namespace Engine;

// Turns a picture's name into one plain SVG that stands alone. On top of SVG a drawing may use
//   <takes name="member" from="member/members" default="19"/>     an argument of the name; its row in that table fills slots
//   <part name="member/parts/front/$front" transform="…" hair="#b53"/>   another drawing, with values for its slots
//   $hair  $hair.pale .light .dark .deep .line                    the value of a slot, or a shade of its colour
// palette.xml fills slots for all. A part sees the slots of the drawing that holds it; a part named "none" is left out.
internal sealed class PictureComposer(PictureSources sources)
{
    public (XElement Svg, PictureShape Shape) Compose(string name) => Compose(new PictureRecipe(name));

    public (XElement Svg, PictureShape Shape) Compose(PictureRecipe recipe)
    {
        var (file, source, arguments) = sources.Find(recipe.Drawing)
            ?? throw new FileNotFoundException($"no picture is named \"{recipe.Drawing}\"");
        var slots = new PictureSlots();
        foreach (var (id, colour) in sources.Rows("palette"))
            slots[id] = colour.Attribute("value")?.Value ?? "";

        var builder = new PictureBuilder(sources, file, slots, new());
        builder.Take(source, arguments, problem => new PictureException(file, 1, problem));
        foreach (var (slot, value) in recipe.Values)
            slots[slot] = value;
        var svg = builder.Copy(source);
        if (recipe.Frame is { } frame)
            svg = Put(svg, frame);
        var shape = PictureShape.Read(svg, file);
        svg.SetAttributeValue("width", shape.Width.ToString(CultureInfo.InvariantCulture));
        svg.SetAttributeValue("height", shape.Height.ToString(CultureInfo.InvariantCulture));
        return (svg, shape);
    }

    private static XElement Put(XElement svg, PictureFrame frame)
    {
        svg.SetAttributeValue("width", frame.Width);
        svg.SetAttributeValue("height", frame.Filled);
        return new(svg.Name, new XAttribute("viewBox", $"0 0 {frame.Width} {frame.Height}"), svg);
    }
}
