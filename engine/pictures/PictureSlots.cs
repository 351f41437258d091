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

    // Shadows lean towards violet and lights towards yellow, as under stage lamps: grey shades look dirty.
    private static string Shade(SKColor colour, string shade)
    {
        var (tint, share, strength) = shade switch
        {
            "pale" => (new SKColor(0xff, 0xfa, 0xf2), 0.68f, 1f),
            "light" => (new SKColor(0xff, 0xf4, 0xdc), 0.34f, 1f),
            "dark" => (new SKColor(0x5a, 0x20, 0x78), 0.14f, 0.86f),
            "deep" => (new SKColor(0x4a, 0x1c, 0x62), 0.28f, 0.66f),
            _ => (new SKColor(0x3a, 0x16, 0x46), 0.42f, 0.46f),
        };
        byte Mix(byte from, byte to) => (byte)Math.Round(from * strength * (1 - share) + to * share);
        return $"#{Mix(colour.Red, tint.Red):x2}{Mix(colour.Green, tint.Green):x2}{Mix(colour.Blue, tint.Blue):x2}";
    }

    [GeneratedRegex(@"\$(?<name>[A-Za-z]+)(\.(?<shade>pale|light|dark|deep|line))?")]
    private static partial Regex Slot();
}
