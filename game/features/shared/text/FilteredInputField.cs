using Engine;
using LumoCommon.View;

namespace Duzoru.View.Common;

/// <summary>A field for words that others will read: it counts them against its limits and has them judged.</summary>
public sealed class FilteredInputField : TextCountInputField
{
    bool isJudging;

    /// <summary>Can only be pressed while the text is within the limits.</summary>
    [Authored(Optional = true)] Button? submitButton;

    public bool IsWithinLimits => IsWithin(Text ?? "");

    /// <summary>
    /// Hands on the text as typed if it's within the limits and passes the filter; of the filter's refusal the player is told.
    /// A second tap while the first is being judged does nothing.
    /// </summary>
    public void Submit(Action<string> accepted)
    {
        if (isJudging || Text is not { } text || !IsWithin(text)) return;
        isJudging = true;
        TypedText.Check(text, () =>
        {
            isJudging = false;
            if (this.IsAlive()) accepted(text);
        }, () => isJudging = false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        onCharacterLimitOver.Add(_ => submitButton?.Interactable = false);
        onCharacterLimitUnder.Add(_ => submitButton?.Interactable = true);
    }

    public bool IsWithin(string text) => text.Length >= minCharacterLimit && (maxCharacterLimit < 1 || text.Length <= maxCharacterLimit);
}
