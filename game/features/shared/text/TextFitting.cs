using Engine;

namespace Duzoru.View.Common;

public static class TextFitting
{
    const string More = "…";

    /// <summary>Shows what a player has written letter for letter in one line, and cuts off what is too long for it.</summary>
    public static void SetLine(this Text text, string? words)
    {
        var line = words.Literal().ReplaceLineEndings(" ");
        var room = text.Node.Area!.Size.X;
        text.Wrap = false;
        // no letter is much wider than it is high, which spares measuring most lines
        if (room > 0 && line.Length * text.Size > room && text.WidthOf(line) is var width && width > room)
        {
            var kept = Math.Min((int)(line.Length * room / width) + 1, line.Length);
            while (kept > 0 && (char.IsHighSurrogate(line[kept - 1]) || text.WidthOf(line[..kept] + More) > room)) kept--;
            line = line[..kept] + More;
        }
        text.Content = line;
    }
}
