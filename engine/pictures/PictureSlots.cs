using System.Text.RegularExpressions;
using SkiaSharp;

namespace Engine;

// The named values that a drawing leaves open: "$hair" is the value itself, "$hair.dark" a shade of that colour.
internal sealed partial class PictureSlots
{
    private readonly Dictionary<string, string> values;

    public PictureSlots() => values = [];
    public PictureSlots(PictureSlots outer) => values = new(outer.values);

    public string this[string name] { set => values[name] = value; }

    public string Fill(string text, Func<string, Exception> wrong) => !text.Contains('$') ? text : Slot().Replace(text, match =>
    {
        var name = match.Groups["name"].Value;
        if (!values.TryGetValue(name, out var value))
            throw wrong($"nothing gives ${name} a value");
        var shade = match.Groups["shade"].Value;
        if (shade == "")
            return value;
        return SKColor.TryParse(value, out var colour) ? Shade(colour, shade) : throw wrong($"${name} is \"{value}\", not a colour");
    });

    // Lights are mixed in. Shadows are multiplied, with a rosy violet, greens with blue: plain darkening turns
    // yellow hair olive and green cloth grey.
    private static string Shade(SKColor colour, string shade)
    {
        var green = colour.Green > colour.Red && colour.Green > colour.Blue;
        return shade switch
        {
            "pale" => Text(colour, (r, g, b) => (r * 0.32f + 173, g * 0.32f + 170, b * 0.32f + 165)),
            "light" => Text(colour, (r, g, b) => (r * 0.66f + 87, g * 0.66f + 83, b * 0.66f + 75)),
            "dark" => Text(colour, (r, g, b) => green ? (r * 0.72f, g * 0.82f, b * 0.88f) : (r * 0.88f, g * 0.75f, b * 0.85f)),
            "deep" => Text(colour, (r, g, b) => green ? (r * 0.44f, g * 0.58f, b * 0.68f) : (r * 0.66f, g * 0.46f, b * 0.62f)),
            _ => Text(colour,
                (r, g, b) => green ? (r * 0.22f + 10, g * 0.34f + 8, b * 0.42f + 18) : (r * 0.40f + 12, g * 0.24f + 6, b * 0.38f + 18)),
        };
    }

    private static string Text(SKColor colour, Func<float, float, float, (float R, float G, float B)> change)
    {
        var (r, g, b) = change(colour.Red, colour.Green, colour.Blue);
        return $"#{(byte)r:x2}{(byte)g:x2}{(byte)b:x2}";
    }

    [GeneratedRegex(@"\$(?<name>[A-Za-z]+)(\.(?<shade>pale|light|dark|deep|line))?")]
    private static partial Regex Slot();
}
