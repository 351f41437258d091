using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>The typefaces of the game. A Japanese face comes first: others draw shared kanji in Chinese shapes.</summary>
static class Fonts
{
    static readonly string[] families = ["Noto Sans CJK JP", "Noto Sans JP", "IPAexGothic", "IPAGothic"];

    static readonly Lazy<SKTypeface> regular = new(() => Find(SKFontStyle.Normal));
    static readonly Lazy<SKTypeface> bold = new(() => Find(SKFontStyle.Bold));
    static readonly ConcurrentDictionary<(int Character, bool Bold), SKTypeface> substitutes = new();
    static readonly ConcurrentDictionary<(SKTypeface Face, float Size, bool Italic), SKFont> fonts = new();

    // Each size that a text passes while it grows or shrinks holds 50 KB of hints, which the library doesn't count against its
    // own limit. Left alone, it keeps 2,048 of them.
    const int SizesKept = 192;

    static Fonts() => SKGraphics.SetFontCacheCountLimit(SizesKept);

    public static SKFont Get(SKTypeface face, float size, bool italic) =>
        fonts.GetOrAdd((face, size, italic), static key => new SKFont(key.Face, key.Size)
        {
            Edging = SKFontEdging.Antialias,
            Subpixel = true,
            // the faces have no slanted cut
            SkewX = key.Italic ? -0.22f : 0,
        });

    /// <summary>The game's face, or another one for the rare character that it lacks.</summary>
    public static SKTypeface For(int character, bool isBold)
    {
        var face = (isBold ? bold : regular).Value;
        if (Get(face, 20, false).GetGlyph(character) != 0) return face;
        return substitutes.GetOrAdd((character, isBold), static key =>
            SKFontManager.Default.MatchCharacter(key.Character) ?? (key.Bold ? bold : regular).Value);
    }

    /// <summary>Whether a character would hang on what other faces the machine has. Unknown where the game's own face is missing.</summary>
    public static bool Lack(int character) =>
        regular.Value.FamilyName == families[0] && Get(regular.Value, 20, false).GetGlyph(character) == 0;

    static SKTypeface Find(SKFontStyle style)
    {
        foreach (var family in families)
            if (SKFontManager.Default.MatchFamily(family, style) is { } face && face.FamilyName == family) return face;
        Log.Warning("No Japanese font is installed (Debian: fonts-noto-cjk); texts may miss characters");
        return SKFontManager.Default.MatchCharacter('あ') ?? SKTypeface.Default;
    }
}
