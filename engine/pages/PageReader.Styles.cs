/*
 * Works out the style for an element's content from the one around it. Each change copies the
 * record, so the caller's style stays as it was and siblings don't affect each other. The tag
 * comes first, then the align and color attributes, then the style declarations from left to
 * right; where two set the same thing, the later wins.
 */
using AngleSharp.Dom;

namespace Engine;

// What an element and its attributes change about the text within.
sealed partial class PageReader
{
    PageStyle Restyle(IElement element, PageStyle style)
    {
        // Sizes multiply when nested: small within small turns 24 into 19.2 and then 15.36.
        style = element.LocalName switch
        {
            "b" or "strong" or "dt" => style with { Bold = true },
            "i" or "em" or "cite" => style with { Italic = true },
            "small" => style with { Size = style.Size * 0.8f },
            "big" => style with { Size = style.Size * 1.2f },
            "pre" => style with { AsWritten = true },
            "center" => style with { Align = 0.5f },
            "a" when element.GetAttribute("href") is { Length: > 0 } link => style with { Link = link.Trim(), Color = PageStyle.Pink },
            _ => style,
        };
        if (element.GetAttribute("align") is { } align) style = style with { Align = ReadAlign(align) };
        if (element.GetAttribute("color") is { } color && Color.TryParse(color, out var read)) style = style with { Color = read };
        // The empty part after a closing semicolon has no colon and is passed over.
        foreach (var part in (element.GetAttribute("style") ?? "").Split(';'))
            if (part.Split(':', 2) is [var name, var value])
                style = name.Trim().ToLowerInvariant() switch
                {
                    "color" when Color.TryParse(value.Trim(), out var tint) => style with { Color = tint },
                    "font-weight" when value.Trim() is "bold" or "700" => style with { Bold = true },
                    "text-align" => style with { Align = ReadAlign(value) },
                    _ => style,
                };
        return style;
    }

    /// <summary>
    /// Words other than these two, such as "justify", give 0 and so stand left.
    /// </summary>
    static float ReadAlign(string text) => text.Trim().ToLowerInvariant() switch { "center" => 0.5f, "right" => 1, _ => 0 };
}
