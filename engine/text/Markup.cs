/*
 * Splits tagged text into spans that each have a single style. Read walks from one '<' to the next
 * and lets TryTag decide whether a tag stands there; TryTag works out the style that follows and
 * keeps the styles to return to on a stack that lives for one Read. Bracket characters from
 * LiteralText are turned back into '<' only once a stretch is cut out, so they can't open a tag.
 */
using System.Globalization;

namespace Engine;

/// <summary>How a stretch of text looks; no colour means the component's own.</summary>
readonly record struct TextStyle(float Size, bool Bold, bool Italic, Color? Color = null);

readonly record struct TextSpan(string Text, TextStyle Style);

/// <summary>Reads the tags <c>color</c>, <c>size</c>, <c>b</c> and <c>i</c>. What isn't one of them stands as it's written.</summary>
static class Markup
{
    /// <summary>
    /// Asked only when Color.TryParse refuses the value. Case doesn't matter here, though it does
    /// for the names of tags.
    /// </summary>
    static readonly Dictionary<string, Color> names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = Color.White, ["black"] = Color.Black, ["red"] = Color.Parse("#ff0000"), ["green"] = Color.Parse("#008000"),
        ["blue"] = Color.Parse("#0000ff"), ["yellow"] = Color.Parse("#ffff00"), ["orange"] = Color.Parse("#ffa500"),
        ["cyan"] = Color.Parse("#00ffff"), ["magenta"] = Color.Parse("#ff00ff"), ["purple"] = Color.Parse("#800080"),
        ["grey"] = Color.Parse("#808080"), ["silver"] = Color.Parse("#c0c0c0"),
    };

    public static List<TextSpan> Read(string text, TextStyle style)
    {
        var spans = new List<TextSpan>();
        var open = new Stack<(string Tag, TextStyle Before)>();
        // Text before from is already in spans or was a tag; at is where the search goes on.
        var (from, at) = (0, 0);
        while ((at = text.IndexOf('<', at)) >= 0)
        {
            var end = text.IndexOf('>', at);
            if (end < 0) break;
            // A refused '<' stays in the pending text and the search moves on by one character, so
            // in "1 < 2 <b>x</b>" the real tag is still found.
            if (!TryTag(text.AsSpan(at + 1, end - at - 1), style, open, out var next)) { at++; continue; }
            if (at > from) spans.Add(new TextSpan(LiteralText.Restore(text[from..at]), style));
            style = next;
            from = at = end + 1;
        }
        // A tag left open holds to the end of the text.
        if (from < text.Length) spans.Add(new TextSpan(LiteralText.Restore(text[from..]), style));
        return spans;
    }

    /// <summary>The text without its tags.</summary>
    public static string Strip(string text) => string.Concat(Read(text, default).Select(static span => span.Text));

    /// <summary>
    /// When it returns false, next equals now and the stack is unchanged.
    /// </summary>
    static bool TryTag(ReadOnlySpan<char> tag, TextStyle now, Stack<(string Tag, TextStyle Before)> open, out TextStyle next)
    {
        next = now;
        if (tag.StartsWith("/"))
        {
            // Only the innermost open tag can be closed: in "<b><i>x</b>" the "</b>" is shown as
            // text, and both styles stay on.
            if (!open.TryPeek(out var last) || !tag[1..].SequenceEqual(last.Tag)) return false;
            next = open.Pop().Before;
            return true;
        }

        var equals = tag.IndexOf('=');
        var name = equals < 0 ? tag : tag[..equals];
        var value = equals < 0 ? "" : tag[(equals + 1)..].Trim("\"' ");
        switch (name)
        {
            case "b" when equals < 0: next = now with { Bold = true }; break;
            case "i" when equals < 0: next = now with { Italic = true }; break;
            // The size replaces the current one and isn't a factor; zero, negative or unreadable
            // values leave the tag as plain text.
            case "size" when float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var size) && size > 0:
                next = now with { Size = size };
                break;
            case "color" when Color.TryParse(value, out var color) || names.TryGetValue(value.ToString(), out color):
                next = now with { Color = color };
                break;
            default: return false;
        }
        // Stores the whole style from before the tag, so closing it needs no knowledge of what it
        // changed.
        open.Push((name.ToString(), now));
        return true;
    }
}
