namespace Engine.Music;

/// <summary>A line of music: every bar is cut into as many equal steps as it has words.</summary>
internal sealed class Bars
{
    readonly List<(SoundLine Line, string[] Words)> bars = [];

    public int Count => bars.Count;

    public void Add(SoundLine line)
    {
        var text = line.Rest.Replace("[", " [ ", StringComparison.Ordinal).Replace("]", " ] ", StringComparison.Ordinal);
        foreach (var bar in text.Trim().Trim('|').Split('|'))
        {
            var words = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words is ["%"])
            {
                if (bars.Count == 0) throw line.Error("% repeats the bar before it, and there is none");
                words = bars[^1].Words;
            }
            if (words.Length == 0) throw line.Error("a bar is empty; a rest is a point");
            bars.Add((line, words));
        }
    }

    /// <summary>The words with their time and length in bars. The line starts again until it has filled `count` bars.</summary>
    public List<Step> Steps(int count)
    {
        var steps = new List<Step>();
        for (var bar = 0; bar < count; bar++)
        {
            var (line, words) = bars[bar % bars.Count];
            var at = 0;
            Cut(line, words, ref at, bar, 1, steps, inside: false);
        }
        return steps;
    }

    static void Cut(SoundLine line, string[] words, ref int at, double start, double length, List<Step> steps, bool inside)
    {
        var share = length / CountSteps(line, words, at, inside);
        for (; at < words.Length && words[at] != "]"; start += share)
        {
            var word = words[at++];
            if (word == "[")
            {
                Cut(line, words, ref at, start, share, steps, inside: true);
                at++;
            }
            else if (word != "-") steps.Add(new(line, word, start, share));
            else if (steps.Count > 0) steps[^1] = steps[^1] with { Length = steps[^1].Length + share };
        }
    }

    static int CountSteps(SoundLine line, string[] words, int at, bool inside)
    {
        int depth = 0, count = 0;
        for (; at < words.Length; at++)
        {
            if (words[at] == "]" && depth-- == 0) break;
            if (depth == 0 && words[at] != "]") count++;
            if (words[at] == "[") depth++;
        }
        if (inside != at < words.Length) throw line.Error("[ and ] don't match");
        return count > 0 ? count : throw line.Error("nothing stands between [ and ]");
    }
}

internal readonly record struct Step(SoundLine Line, string Word, double Start, double Length);
