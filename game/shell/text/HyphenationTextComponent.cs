using System.Text;
using Engine;

namespace Duzoru.View.Common;

/// <summary>
/// Stands beside a <see cref="Text"/> and breaks its lines by Japanese rules: no line begins with a closing bracket, a
/// small kana or a full stop, and none ends with an opening bracket.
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
        var (room, space) = (Node.Area!.Size.X + 0.01f, GetSpaceWidth());
        var lines = new StringBuilder();
        var line = 0f;
        foreach (var word in GetWordList(msg))
        {
            if (word == "\n") line = 0;
            else
            {
                var width = GetTextWidth(word);
                line += word == SPACE_CHAR ? width + space : width;
                if (line > room)
                {
                    lines.Append('\n');
                    line = width;
                }
            }
            lines.Append(word);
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
