using System.Xml;
using System.Xml.Linq;

namespace Engine;

// Finds what is wrong in the drawings before a player does.
internal sealed class PictureCheck(PictureSources sources)
{
    public IEnumerable<PictureException> Run() => sources.Drawings().SelectMany(Faults).DistinctBy(fault => fault.Message);

    private PictureException[] Faults(string drawing)
    {
        try
        {
            return [.. Names(drawing).Select(Fault).OfType<PictureException>()];
        }
        catch (PictureException fault)
        {
            return [fault];
        }
    }

    // One name for each row that an argument can take, the other arguments standing at their first row.
    private IEnumerable<string> Names(string drawing)
    {
        if (IsPart(drawing))
            return [];
        var values = Values(drawing);
        if (values.Length == 0 || values.Any(rows => rows.Length == 0))
            return [drawing];
        var firsts = values.Select(rows => rows[0]).ToArray();
        return values.SelectMany((rows, place) => rows.Select(row =>
            $"{drawing}/{string.Join('/', [.. firsts[..place], row, .. firsts[(place + 1)..]])}"));
    }

    private string[][] Values(string drawing)
    {
        // words such as a member's name come with a recipe: no picture's name could hold them
        var takes = sources.Read(drawing + ".svg")!.Elements().Where(element => element.Name.LocalName == "takes")
            .TakeWhile(take =>
                take.Attribute("from") != null || take.Attribute("default") is not { } word || PictureSources.IsName(word.Value));
        return [.. takes.Select(take => take.Attribute("from") is { } table ? sources.Rows(table.Value).Keys.ToArray()
            : take.Attribute("default") is { } value ? [value.Value] : [])];
    }

    // parts have slots that only their holder fills; they are tried inside the drawings that hold them
    private static bool IsPart(string drawing) => drawing.Contains("parts/", StringComparison.Ordinal);

    private PictureException? Fault(string name)
    {
        try
        {
            var (svg, _) = new PictureComposer(sources).Compose(name);
            return PictureDrawing.Draw(svg.ToString(SaveOptions.DisableFormatting), 0.1f) is { } image
                ? Blank(name, image)
                : Broken(name, "can't be drawn");
        }
        catch (PictureException fault)
        {
            return fault;
        }
    }

    private PictureException? Blank(string name, SkiaSharp.SKImage image)
    {
        using (image)
        using (var pixels = image.PeekPixels())
            return pixels.GetPixelSpan().IndexOfAnyExcept((byte)0) >= 0 ? null : Broken(name, "is drawn as nothing");
    }

    private PictureException Broken(string name, string problem)
    {
        var (file, svg, _) = sources.Find(name)!.Value;
        return new(file, ((IXmlLineInfo)svg).LineNumber, $"{name} {problem}");
    }
}
