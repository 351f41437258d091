using System.Globalization;
using Engine;

namespace Duzoru.View.Common;

public static class TextFitting
{
    const string More = "…";

    /// <summary>Anything smaller is hard to read.</summary>
    const float SmallestLetters = 17;

    /// <summary>
    /// Shows what a player has written letter for letter in one line. What is a little too long for it is set smaller, and cut
    /// off if even that doesn't help.
    /// </summary>
    public static void SetLine(this Text text, string? words)
    {
        var line = words.Literal().ReplaceLineEndings(" ");
        var room = text.Node.Area!.Size.X;
        text.Wrap = false;
        // no letter is much wider than it is high, which spares measuring most lines
        if (room > 0 && line.Length * text.Size > room && text.WidthOf(line) is var width && width > room)
        {
            var size = MathF.Floor(text.Size * room / width);
            if (size >= SmallestLetters)
            {
                text.Content = string.Create(CultureInfo.InvariantCulture, $"<size={size}>{line}</size>");
                return;
            }
            var kept = Math.Min((int)(line.Length * room / width) + 1, line.Length);
            while (kept > 0 && (char.IsHighSurrogate(line[kept - 1]) || text.WidthOf(line[..kept] + More) > room)) kept--;
            line = line[..kept] + More;
        }
        text.Content = line;
    }
}
