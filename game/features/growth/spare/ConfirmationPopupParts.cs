/*
 * Shows a one-text warning, which starts with a default that callers may replace.
 */
using Duzoru.View.Common;
using Engine;

/// <summary>Warns before valuable cards are used up.</summary>
public sealed class ConfirmationPopupParts : PopupView
{
    [Authored] Text popUpValueText = null!;

    /// <summary>
    /// Overwrites a text that was set before this runs.
    /// </summary>
    protected override void OnStarted() => SetPopUpValueText("★5以上のカードが素材に含まれています");

    public void SetPopUpValueText(string? text)
    {
        if (text == null) Log.Error($"{Path}: 文言が存在しない");
        else popUpValueText.Content = text;
    }
}
