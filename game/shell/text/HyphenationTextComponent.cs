using System.Text;
using Engine;

namespace Duzoru.View.Common;

/// <summary>
/// Stands beside a <see cref="Text"/> and breaks its lines by Japanese rules: no line begins with a closing bracket, a
/// small kana or a full stop, and none ends with an opening bracket. Words stay whole as long as the box has room for them.
/// </summary>
public sealed class HyphenationTextComponent : Component
{
    const string SPACE_CHAR = " ";

    Text? _uiText;

    /// <summary>As it was given, so that it can be set again in another width. Nothing before that.</summary>
    string? originalText;

    public Text uiText => _uiText ??= Get<Text>() ?? throw new InvalidOperationException($"{Path} needs a Text beside it");

    public void SetText(string? str)
    {
        originalText = str ?? "";
        UpdateText(originalText);
    }

    /// <summary>Shows a text for now: the next change of the width brings back what was set.</summary>
    public void UpdateText(string? str) => uiText.Content = GetFormatedText(str);

    public string GetText() => originalText ?? "";

    public string GetFormatedText(string? msg)
    {
        if (string.IsNullOrEmpty(msg)) return "";
        uiText.Wrap = false;
        var whole = BreakLines(msg, splitsWords: false);
        if (uiText.SizeOf(whole).Y <= Node.Area!.Size.Y) return whole;
        // words are split only in paragraphs that get shorter by it
        return string.Join('\n', msg.Split('\n').Select(paragraph =>
            new[] { BreakLines(paragraph, splitsWords: false), BreakLines(paragraph, splitsWords: true) }
                .MinBy(static lines => lines.Count(static letter => letter == '\n'))));
    }

    string BreakLines(string text, bool splitsWords)
    {
        var room = Node.Area!.Size.X + 0.01f;
        var lines = new StringBuilder();
        // the last place where this line could end between two words, and what stands behind it
        var (line, pause, rest, at) = (0f, 0, 0f, 0);
        foreach (var word in GetWordList(text))
        {
            var width = GetTextWidth(word) + (word == SPACE_CHAR ? GetSpaceWidth() : 0);
            if (word == "\n") (line, pause) = (0, 0);
            else
            {
                if (!splitsWords && line > 0 && LineBreaks.IsPause(text, at)) (pause, rest) = (lines.Length, 0);
                line += width;
                rest += width;
                if (line > room)
                {
                    if (pause == 0 || rest > room) (pause, rest) = (lines.Length, width);
                    lines.Insert(pause, '\n');
                    (line, pause) = (rest, 0);
                }
            }
            lines.Append(word);
            at += word.Length;
        }
        return lines.ToString();
    }

    public List<string> GetWordList(string tmpText) => JapaneseWords.Split(tmpText, uiText.Markup);

    public float GetTextWidth(string message) => uiText.WidthOf(uiText.Markup ? JapaneseWords.Strip(message) : message);

    public float GetSpaceWidth() => GetTextWidth(SPACE_CHAR);

    public static bool IsLatin(char letter) => JapaneseWords.IsLatin(letter);
    public static bool CheckHyphenationFront(char letter) => JapaneseWords.CheckHyphenationFront(letter);
    public static bool CheckHyphenationBack(char letter) => JapaneseWords.CheckHyphenationBack(letter);

    protected override void OnResized()
    {
        if (originalText != null) UpdateText(originalText);
    }
}
