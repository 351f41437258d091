using System.Globalization;
using Duzoru.Config;
using Engine;

namespace LumoCommon.View;

/// <summary>
/// Counts what is typed against an upper and a lower limit. The field itself takes more than the limit allows, so that
/// the player sees by how much it's too long.
/// </summary>
public class TextCountInputField : Component
{
    const int Beyond = 100;
    const string Hint = "1文字以上{0}文字以内で入力してください";

    [Authored] protected TextInput? inputField;
    [Authored(Optional = true)] protected Text? countText;
    [Authored(Optional = true)] protected int maxCharacterLimit;
    [Authored(Optional = true)] protected int minCharacterLimit = 1;
    [Authored(Optional = true)] protected string countTextFormat = "{0}/{1}";

    /// <summary>The text is outside the limits, too short as well as too long.</summary>
    [Authored(Optional = true)] public Calls<string> onCharacterLimitOver = new();
    [Authored(Optional = true)] public Calls<string> onCharacterLimitUnder = new();

    public string? Text
    {
        get => inputField?.Value;
        set { if (inputField != null) inputField.Value = value ?? ""; }
    }

    public void SelectAll() => inputField?.SelectAll();
    public void ScrollToTop() => inputField?.ScrollToTop();

    /// <summary>0 for none.</summary>
    public int MinCharacterLimit => minCharacterLimit;
    public int MaxCharacterLimit => maxCharacterLimit;

    public Text? PlaceholderText => inputField?.Placeholder as Text;

    protected override void OnCreated()
    {
        inputField?.OnChange.Add(OnValueChanged);
        if (countTextFormat.Length == 0) countTextFormat = "{0}";
    }

    protected override void OnStarted()
    {
        if (inputField != null) OnValueChanged(inputField.Value);
    }

    public void OnValueChanged(string text)
    {
        var count = inputField!.Value.Length;
        ShowCount(count);
        (IsOutside(count) ? onCharacterLimitOver : onCharacterLimitUnder).Invoke(text, this);
    }

    public void ShowCount(int count)
    {
        object shown = IsOutside(count) ? $"<color={TextColorConfig.GetHtmlColor(TextColorConfig.TextColor.Red)}>{count}</color>" : count;
        countText?.Content = string.Format(CultureInfo.InvariantCulture, countTextFormat, shown, maxCharacterLimit);
    }

    /// <summary>Leaves the field's own limit and its hint as they are.</summary>
    public void SetLimits(int least, int most) => (minCharacterLimit, maxCharacterLimit) = (least, most);

    public void SetMaxCharacterLimit(int count)
    {
        maxCharacterLimit = count;
        if (inputField == null) return;
        inputField.Limit = count + Beyond;
        if (PlaceholderText is { } hint) hint.Content = string.Format(CultureInfo.InvariantCulture, Hint, count);
    }

    protected bool IsOutside(int count) =>
        maxCharacterLimit >= 1 && count > maxCharacterLimit || minCharacterLimit > 0 && count < minCharacterLimit;
}
