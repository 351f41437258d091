using System.Runtime.InteropServices;
using static Engine.LineBreaks;

namespace Engine;

sealed partial class TextLayout
{
    /// <summary>What may split a word.</summary>
    enum Splits { OnlyTooLong, ToSaveLines, Anywhere }

    /// <summary>A line that ends at a pause before this part of its width looks torn off.</summary>
    const float LeastFilled = 0.55f;

    /// <summary>A last line of so few letters looks forgotten.</summary>
    const int FewLetters = 3;

    /// <summary>What a line costs. Ends are weighed against each other below this, and against a further line above it.</summary>
    const int LineCost = 1000;

    static List<(int From, int To)> Break(List<Letter> letters, float width, Splits splits)
    {
        var lines = new List<(int From, int To)>();
        for (var from = 0; from <= letters.Count;)
        {
            var end = letters.FindIndex(from, static letter => letter.Rune.Value == '\n');
            if (end < 0) end = letters.Count;
            var paragraph = CollectionsMarshal.AsSpan(letters)[from..end];
            var length = 0f;
            foreach (var letter in paragraph) length += letter.Width;
            if (length <= width) lines.Add((from, end));
            else AddLines(lines, paragraph, from, width, splits);
            from = end + 1;
        }
        return lines;
    }

    /// <summary>Weighs all ways to break a paragraph, from its end on.</summary>
    static void AddLines(List<(int From, int To)> lines, ReadOnlySpan<Letter> letters, int first, float width, Splits splits)
    {
        var text = TextOf(letters);
        var costs = new int[letters.Length + 1];
        for (var i = 1; i < letters.Length; i++) costs[i] = CostOfEnd(text, i, splits);

        var best = new (int Cost, int To)[letters.Length + 1];
        for (var from = letters.Length - 1; from >= 0; from--)
        {
            best[from].Cost = int.MaxValue;
            var x = 0f;
            for (var to = from + 1; to <= letters.Length; to++)
            {
                x += letters[to - 1].Width;
                var isFull = x > width + 0.01f && !char.IsWhiteSpace(text[to - 1]) && to > from + 1;
                // without any place to end, a line ends where it is full
                if (isFull && best[from].To > 0) break;
                if (isFull) to--;
                var mayEnd = isFull || to == letters.Length || Between(letters[to - 1].Rune, letters[to].Rune);
                var shortness = to < letters.Length ? x < width * LeastFilled ? 3 : 0 : from > 0 && to - from <= FewLetters ? 4 : 0;
                var cost = LineCost + costs[to] + best[to].Cost + (splits == Splits.Anywhere ? 0 : shortness);
                if (mayEnd && cost <= best[from].Cost) best[from] = (cost, to);
                if (isFull) break;
            }
        }
        for (var from = 0; from < letters.Length; from = best[from].To) lines.Add((first + from, first + best[from].To));
    }

    /// <summary>A character for each letter, also for those that take two.</summary>
    static char[] TextOf(ReadOnlySpan<Letter> letters)
    {
        var text = new char[letters.Length];
        for (var i = 0; i < text.Length; i++) text[i] = letters[i].Rune is { IsBmp: true } rune ? (char)rune.Value : '\uFFFD';
        return text;
    }

    static string? FirstSplit(List<Letter> letters, List<(int From, int To)> lines)
    {
        if (lines.Count < 2) return null;
        var text = TextOf(CollectionsMarshal.AsSpan(letters));
        foreach (var (from, to) in lines)
            if (to > from && to < text.Length && SplitsHiragana(text, to))
                return $"{text.AsSpan(Math.Max(from, to - 6)..to)}/{text.AsSpan(to..Math.Min(text.Length, to + 6))}";
        return null;
    }

    static int CostOfEnd(ReadOnlySpan<char> text, int at, Splits splits) => splits == Splits.Anywhere ? 0 : PauseAt(text, at) switch
    {
        Pause.Clause => 0,
        Pause.Word => 2,
        _ => splits == Splits.ToSaveLines ? 40 : 2 * LineCost,
    };
}
