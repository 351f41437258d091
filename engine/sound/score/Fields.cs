using System.Globalization;

namespace Engine.Music;

/// <summary>The `name=number` words of a line. Whoever reads them says which names there are; a leftover is a mistake.</summary>
internal sealed class Fields
{
    readonly SoundLine line;
    readonly Dictionary<string, float> numbers = [];
    readonly HashSet<string> known = [];

    public Fields(SoundLine line, IEnumerable<string> words)
    {
        this.line = line;
        foreach (var word in words)
        {
            var split = word.Split('=', 2);
            if (split.Length < 2) throw line.Error($"\"{word}\" should read name=number");
            numbers[split[0]] = Parse(line, split[1]);
        }
    }

    public float Number(string name, float otherwise)
    {
        known.Add(name);
        return numbers.GetValueOrDefault(name, otherwise);
    }

    public void Done()
    {
        foreach (var name in numbers.Keys.Where(name => !known.Contains(name)))
            throw line.Error($"\"{line.Word}\" knows no \"{name}\", only {string.Join(", ", known.Order())}");
    }

    public static float Parse(SoundLine line, string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
            ? number
            : throw line.Error($"\"{text}\" is no number");
}
