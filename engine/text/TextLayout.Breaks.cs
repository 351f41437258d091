using System.Text;
using static Engine.LineBreaks;

namespace Engine;

sealed partial class TextLayout
{
    /// <summary>No line ends at a pause before this part of its width.</summary>
    const float LeastFilled = 0.55f;

    /// <summary>Lines end between clauses or words rather than within one, as long as that takes no more of them.</summary>
    static List<(int From, int To)> BreakGently(List<Letter> letters, float width)
    {
        var full = Break(letters, width, Pause.None);
        var wraps = full.Exists(line => line.To < letters.Count && letters[line.To].Rune.Value != '\n');
        if (!wraps) return full;
        foreach (var pause in (ReadOnlySpan<Pause>)[Pause.Clause, Pause.Word])
            if (Break(letters, width, pause) is var gentle && gentle.Count == full.Count) return gentle;
        return full;
    }

    static List<(int From, int To)> Break(List<Letter> letters, float width, Pause wanted)
    {
        var lines = new List<(int From, int To)>();
        for (var from = 0; from <= letters.Count;)
        {
            var (to, next) = EndOfLine(letters, from, width, wanted);
            lines.Add((from, to));
            from = next;
        }
        return lines;
    }

    /// <returns>Where the line ends, and where the next one begins: beyond the last letter when there is none.</returns>
    static (int To, int Next) EndOfLine(List<Letter> letters, int from, float width, Pause wanted)
    {
        var x = 0f;
        var (cut, best) = (from, Pause.None);
        for (var i = from; i < letters.Count; i++)
        {
            var rune = letters[i].Rune;
            if (rune.Value == '\n') return (i, i + 1);
            if (i > from && Between(letters[i - 1].Rune, rune))
            {
                var pause = x < width * LeastFilled ? Pause.None : PauseBetween(letters[i - 1].Rune, rune);
                if (pause > wanted) pause = wanted;
                if (pause >= best) (cut, best) = (i, pause);
            }
            x += letters[i].Width;
            if (x > width + 0.01f && !Rune.IsWhiteSpace(rune) && i > from) return cut > from ? (cut, cut) : (i, i);
        }
        return (letters.Count, letters.Count + 1);
    }
}
