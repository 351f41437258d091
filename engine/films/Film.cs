using System.Numerics;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// An animated picture with a tune, as text. It is data only: a film may come from a server, and can do nothing but be seen.
/// <code>
/// &lt;film length="12" sound="login/bgm_gvg bgm_gvg_001"&gt;
///   &lt;picture name="home/stage/night" from="0" to="6" place="0 0 > 0 80" scale="1 > 1.2" fade="0.6"/&gt;
///   &lt;text from="1" to="5" place="0 -420" size="40"&gt;森のまちに、よるがくる&lt;/text&gt;
/// &lt;/film&gt;
/// </code>
/// Times are seconds, places lie around the middle of the screen, y upwards; "a > b" goes from the one to the other. What
/// comes later lies on top.
/// </summary>
public sealed record Film(float Length, string? Sheet, string? Cue, IReadOnlyList<FilmLayer> Layers)
{
    const float Longest = 600;

    /// <summary>Throws a <see cref="FormatException"/> for anything that is no film.</summary>
    public static Film Read(string text)
    {
        XElement root;
        try { root = XElement.Parse(text, LoadOptions.SetLineInfo); }
        catch (XmlException exception) { throw new FormatException($"No film: {exception.Message}"); }
        if (root.Name != "film") throw new FormatException($"A film begins with <film>, not with <{root.Name}>.");
        var length = Curve.Number(root.Attribute("length")?.Value ?? "");
        if (length is not (> 0 and <= Longest)) throw new FormatException($"A film lasts between 0 and {Longest} seconds.");
        var sound = root.Attribute("sound")?.Value.Split(' ');
        return new Film(length, sound?[0], sound?.ElementAtOrDefault(1),
            [.. root.Elements().Select(element => FilmLayer.Read(element, length))]);
    }
}

/// <param name="Picture">Its name; nothing for a layer of text.</param>
public sealed record FilmLayer(string? Picture, string Text, float TextSize, Color Color,
    float From, float To, float Fade, (Vector2 From, Vector2 To) Place, (float From, float To) Scale, (float From, float To) Turn)
{
    internal static FilmLayer Read(XElement element, float length)
    {
        if (element.Name.LocalName is not ("picture" or "text"))
            throw new FormatException($"A film shows <picture> and <text>, no <{element.Name}>.");
        var (place, scale, turn) = (Range("place", "0 0"), Range("scale", "1"), Range("turn", "0"));
        return new FilmLayer(element.Attribute("name")?.Value, element.Value.Trim().Replace("\\n", "\n", StringComparison.Ordinal),
            Number("size", 32), element.Attribute("color") is { } color ? Color.Parse(color.Value) : Color.White,
            Number("from", 0), Number("to", length), Number("fade", 0.4f),
            (Point(place.From), Point(place.To)), (Curve.Number(scale.From), Curve.Number(scale.To)),
            (Curve.Number(turn.From), Curve.Number(turn.To)));

        float Number(string name, float otherwise) => element.Attribute(name) is { } given ? Curve.Number(given.Value) : otherwise;

        (string From, string To) Range(string name, string otherwise)
        {
            var parts = (element.Attribute(name)?.Value ?? otherwise).Split('>', StringSplitOptions.TrimEntries);
            return (parts[0], parts[^1]);
        }
    }

    /// <summary>How much of it is seen at a time, and how far it has come on its way, 0 to 1.</summary>
    internal (float Alpha, float Part) At(float time)
    {
        if (time < From || time > To) return (0, 0);
        var alpha = Fade <= 0 ? 1 : Math.Clamp(MathF.Min(time - From, To - time) / Fade, 0, 1);
        return (alpha, (time - From) / MathF.Max(To - From, 0.001f));
    }

    static Vector2 Point(string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var x, var y]
            ? new Vector2(Curve.Number(x), Curve.Number(y))
            : throw new FormatException($"\"{text}\" is no place.");
}
