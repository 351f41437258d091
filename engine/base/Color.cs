/*
 * Holds a colour as four floats and turns it into hex text, back again, and into Skia's form.
 * Parse relies on TryParse, which splits the digits into bytes that FromBytes scales to 0 to 1;
 * ToString goes the other way through Byte. Parts outside 0 to 1 are kept in calculations and
 * clamped only when written as text.
 */
using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>Red, green, blue and opacity from 0 to 1, not multiplied with the opacity.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>
    /// Beyond 0 to 1, t isn't clamped and the result runs past the two colours.
    /// </summary>
    public static Color Lerp(Color from, Color to, float t) =>
        new(from.R + (to.R - from.R) * t, from.G + (to.G - from.G) * t, from.B + (to.B - from.B) * t, from.A + (to.A - from.A) * t);

    /// <summary>Reads "#rgb", "#rrggbb" or "#rrggbbaa".</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        // Stays white when the text is refused.
        color = White;
        if (text.Length is not (4 or 7 or 9) || text[0] != '#') return false;
        if (!uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits)) return false;
        // A single digit counts as doubled, hence 17: in #f80 the 8 gives 136, which is hex 88.
        color = text.Length switch
        {
            4 => FromBytes((bits >> 8 & 15) * 17, (bits >> 4 & 15) * 17, (bits & 15) * 17, 255),
            7 => FromBytes(bits >> 16 & 255, bits >> 8 & 255, bits & 255, 255),
            _ => FromBytes(bits >> 24 & 255, bits >> 16 & 255, bits >> 8 & 255, bits & 255),
        };
        return true;
    }

    public static Color Parse(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"\"{text}\" is no colour; write #rrggbb or #rrggbbaa");

    /// <summary>
    /// Opacity is left out only from 1 up; 0.999 still adds ff.
    /// </summary>
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"#{Byte(R):x2}{Byte(G):x2}{Byte(B):x2}")
            + (A < 1 ? Byte(A).ToString("x2", CultureInfo.InvariantCulture) : "");

    public SKColorF ToSkia() => new(R, G, B, A);

    static Color FromBytes(uint r, uint g, uint b, uint a) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    static int Byte(float part) => (int)MathF.Round(Math.Clamp(part, 0, 1) * 255);
}
