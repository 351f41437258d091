/*
 * Reads one element of a film into a layer, and tells through At how it stands at a given time.
 * FilmScreen asks At for each drawing, skips the layer at alpha 0, and mixes both ends of Place,
 * Scale and Turn by the part. An unknown element or a malformed place throws, which fails the
 * whole film.
 */
using System.Numerics;
using System.Xml.Linq;

namespace Engine;

/// <param name="Picture">Its name; nothing for a layer of text.</param>
public sealed record FilmLayer(string? Picture, string Text, float TextSize, Color Color,
    float From, float To, float Fade, (Vector2 From, Vector2 To) Place, (float From, float To) Scale, (float From, float To) Turn)
{
    internal static FilmLayer Read(XElement element, float length)
    {
        if (element.Name.LocalName is not ("picture" or "text"))
            throw new FormatException($"A film shows <picture> and <text>, no <{element.Name}>.");
        var place = Range("place", "0 0");
        var scale = Range("scale", "1");
        var turn = Range("turn", "0");
        return new FilmLayer(
            Picture: element.Attribute("name")?.Value,
            Text: element.Value.Trim().Replace("\\n", "\n", StringComparison.Ordinal),
            TextSize: Number("size", 32),
            Color: element.Attribute("color") is { } color ? Color.Parse(color.Value) : Color.White,
            From: Number("from", 0),
            To: Number("to", length),
            Fade: Number("fade", 0.4f),
            Place: (Point(place.From), Point(place.To)),
            Scale: (Curve.Number(scale.From), Curve.Number(scale.To)),
            Turn: (Curve.Number(turn.From), Curve.Number(turn.To)));

        float Number(string name, float otherwise) => element.Attribute(name) is { } given ? Curve.Number(given.Value) : otherwise;

        (string From, string To) Range(string name, string otherwise)
        {
            // "1 > 1.2" gives "1" and "1.2"; without ">" the first part is also the last, so both
            // ends are equal and the layer keeps still.
            var parts = (element.Attribute(name)?.Value ?? otherwise).Split('>', StringSplitOptions.TrimEntries);
            return (parts[0], parts[^1]);
        }
    }

    /// <summary>How much of it is seen at a time, and how far it has come on its way, 0 to 1.</summary>
    internal (float Alpha, float Part) At(float time)
    {
        if (time < From || time > To) return (0, 0);
        // The nearer end decides. From 0 to 6 with a fade of 0.6, alpha is 0.5 at 0.3 and again at
        // 5.7. A layer shorter than two fades doesn't become fully opaque.
        var alpha = Fade <= 0 ? 1 : Math.Clamp(MathF.Min(time - From, To - time) / Fade, 0, 1);
        // The lower bound avoids dividing by zero when From equals To.
        return (alpha, (time - From) / MathF.Max(To - From, 0.001f));
    }

    static Vector2 Point(string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var x, var y]
            ? new Vector2(Curve.Number(x), Curve.Number(y))
            : throw new FormatException($"\"{text}\" is no place.");
}
