using System.Globalization;
using System.Text;

namespace App.Steps;

/// <summary>One line of a file of steps: words with blanks between them, or "in quotes".</summary>
sealed record Step(int Line, string Text, string[] Words)
{
    public string Name => Words[0];

    /// <summary>The player does something, and doesn't only watch.</summary>
    public bool Acts => Name is not ("wait" or "expect" or "advance" or "shot" or "time");

    public static Step Of(string text, int line = 0) => new(line, text.Trim(), Split(text.Split("  #")[0]));

    public static float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw new StepFailed($"\"{text}\" is no number");

    /// <summary>Empty lines and those that begin with # are skipped; so is the rest of a line after two blanks and a #.</summary>
    public static IEnumerable<Step> Read(string file) => File.ReadLines(file)
        .Select(static (text, at) => Of(text, at + 1))
        .Where(static step => step.Words.Length > 0 && !step.Name.StartsWith('#'));

    /// <summary>Those of a first line such as <c># ./play --show Gallery</c>.</summary>
    public static string[] OptionsOf(string file) =>
        Split(File.ReadLines(file).FirstOrDefault("")) is ["#", "./play", .. var options] ? options : [];

    static string[] Split(string text)
    {
        var words = new List<string>();
        var word = new StringBuilder();
        var (quoted, begun) = (false, false);
        foreach (var letter in text)
        {
            if (letter == '"') (quoted, begun) = (!quoted, true);
            else if (quoted || !char.IsWhiteSpace(letter)) (_, begun) = (word.Append(letter), true);
            else Finish();
        }
        Finish();
        return [.. words];

        void Finish()
        {
            if (begun) words.Add(word.ToString());
            word.Clear();
            begun = false;
        }
    }
}
