using System.Text;
using Engine;

namespace Duzoru.View.Common;

/// <summary>
/// Stands beside a <see cref="Text"/> and breaks its lines by Japanese rules: no line begins with a closing bracket, a
/// small kana or a full stop, and none ends with an opening bracket.
/// </summary>
public sealed partial class HyphenationTextComponent : Component
{
    const string SPACE_CHAR = " ";

    Text? _uiText;

    /// <summary>As it was given, so that it can be set again in another width. Nothing before that.</summary>
    string? originalText;

    public Text uiText => _uiText ??= Get<Text>() ?? throw new InvalidOperationException($"{Path} needs a Text beside it");

    public Area uiTextRectTransform => Node.Area!;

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
        var (room, space) = (uiTextRectTransform.Size.X + 0.01f, GetSpaceWidth());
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

    public float GetTextWidth(string message) => uiText.WidthOf(uiText.Markup ? Tag().Replace(message, "") : message);

    public float GetSpaceWidth() => GetTextWidth(SPACE_CHAR);

    protected override void OnResized()
    {
        if (originalText != null) UpdateText(originalText);
    }
}
