/*
 * Looks at one text for flaws in its wording and then in its place on the screen. At yields
 * findings as they are asked for: those about wording carry no place, and at most one about room
 * comes last, either too big for its box or cut off. Wording that also occurs in the typed string
 * is let pass. InkOf measures what is really covered, and CutBy names what cuts it.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Engine;

public sealed partial class Frowns
{
    /// <summary>
    /// Matches {0}, {1:N2} and {0,5}, but neither {} nor {name}.
    /// </summary>
    [GeneratedRegex(@"\{\d+([,:][^{}]*)?\}")]
    private static partial Regex Slot { get; }

    IEnumerable<Frown> At(Text text, Clip? clip, string typed)
    {
        var (node, words) = (text.Node, text.PlainContent);
        if (string.IsNullOrWhiteSpace(words) || node.FindUp<TextInput>() != null) yield break;

        if (Slot.Match(words) is { Success: true, Value: var slot } && !typed.Contains(slot, StringComparison.Ordinal))
            yield return new(node, $"{slot} isn't filled in \"{words}\"", default);
        foreach (var rune in words.EnumerateRunes().Distinct())
            if (!Rune.IsControl(rune) && Fonts.Lack(rune.Value) && !typed.Contains(rune.ToString(), StringComparison.Ordinal))
                yield return new(node, $"the game's font has no {rune} (U+{rune.Value:X4})", default);

        // The slash marks the break and is taken out for the search: "exam/ple" is looked for as
        // "example".
        if (text.Layout.SplitWord is { } split
            && !typed.Contains(split.Replace("/", "", StringComparison.Ordinal), StringComparison.Ordinal))
            yield return new(node, $"a line ends within a word, {split}", default);

        if (text.LineCount > 1 && !words.Contains('\n') && !typed.Contains(words, StringComparison.Ordinal) && IsLabel(node))
            yield return new(node, $"a button's label takes {text.LineCount} lines, \"{words}\"", default);

        // An overflow that is meant ends the check for cut edges too.
        if (Meant.Says(node, static meant => meant.Overflow)) yield break;
        var (box, ink) = (node.Area!.Rect, InkOf(text));
        var place = PlaceOf(node, ink);
        // a box without size is only a point that the text is placed by
        if (box.Width > 0 && ink.Width > box.Width + Slack || box.Height > 0 && ink.Height > box.Height + Slack)
            yield return new(node, $"\"{words}\" needs {SizeOf(ink)}, its box is {SizeOf(box)}", place);
        else if (CutBy(node, clip, place) is { } edge)
            yield return new(node, $"\"{words}\" is cut off by {edge}", place);
    }

    /// <summary>A card or a row of a list can be pressed too, but has more to say.</summary>
    static bool IsLabel(Node node) => node.FindUp<Button>() is { } button && button.Node.FindAllDown<Text>().Count == 1;

    /// <summary>Without the air above the first line and below the last.</summary>
    static Rect InkOf(Text text)
    {
        var (size, corner) = (text.Layout.Size, text.Corner);
        // Half of it comes off at each end: if LineHeight were 1.25, a size of 24 would have 6
        // units of air, 3 above and 3 below.
        var air = text.Size * (TextLayout.LineHeight - 1);
        // Text wider than its box makes the difference negative, so it sticks out on the side or
        // sides that Across leaves it.
        var left = corner.X + (text.Node.Area!.Size.X - size.X) * text.Across;
        return new Rect(left, corner.Y - size.Y + air / 2, size.X, size.Y - air);
    }

    /// <summary>What is wholly hidden isn't cut, and what a list cuts can be scrolled to.</summary>
    string? CutBy(Node node, Clip? clip, Rect place)
    {
        var list = node.FindUp<ScrollView>();
        // Goes outwards from the innermost clip. Within a list it stops at the first clip that
        // isn't below the list's content, so the list's own edge doesn't count, nor does the
        // screen's further down.
        for (; clip != null && (list == null || IsBelow(clip.Node, list.Content)); clip = clip.Outer)
        {
            if (!PlaceOf(clip.Node).Overlaps(place)) return null;
            if (!Holds(PlaceOf(clip.Node), place)) return clip.Node.Path;
        }
        var isCut = list == null && Screen.Overlaps(place) && !Holds(Screen, place);
        return isCut && !Meant.Says(node, static meant => meant.OffScreen) ? "the screen's edge" : null;
    }
}
