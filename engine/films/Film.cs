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
