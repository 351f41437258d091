/*
 * Fills a message popup from one of two records, whose actions take either nothing or the object's
 * id, and hands the actions to SetActions. Show sets the text before the base opens the popup, and
 * FitLines shrinks the letters afterwards. Any other data returns before base.Show, so WasShown
 * stays off and PopupList.Open removes the popup and reports failure.
 */
using Engine;

namespace Duzoru.View.Common.Popup;

/// <summary>Says something to the player: "CommonOKPopup", "CommonConfirmPopup" and their kin.</summary>
public class GeneralPopupView : AnsweredPopupView
{
    /// <param name="lineSpacing">0 leaves the template's.</param>
    public record InitData(string description, float lineSpacing, Action? okAct, Action? cancelAct)
    {
        public InitData(string description, Action? okAct, Action? cancelAct) : this(description, 0, okAct, cancelAct) { }
    }

    public sealed record InitDataId(string description, int objectId, Action<int>? okAct, Action<int>? cancelAct);

    const float SmallestLetters = 22;

    [Authored] Text descriptionText = null!;

    public void SettingDescriptionRichText(bool isSupportRichText) => descriptionText.Markup = isSupportRichText;

    /// <summary>The words bring their own line ends: smaller letters rather than others.</summary>
    void FitLines()
    {
        var room = descriptionText.Node.Area!.Size.X;
        var longest = descriptionText.Content.Split('\n').Max(descriptionText.WidthOf);
        // Letters of 30 whose longest line measures 750 in a room of 600 become 24. At 900 they
        // would become 20, so SmallestLetters holds them at 22 and the line still runs over.
        if (longest > room) descriptionText.Size = MathF.Max(SmallestLetters, descriptionText.Size * room / longest);
    }

    public override void Show<T>(Node container, T data, Action? action)
    {
        switch (data)
        {
            case InitData general:
                descriptionText.Content = general.description;
                if (general.lineSpacing > 0) descriptionText.LineSpacing = general.lineSpacing;
                SetActions(general.okAct, general.cancelAct);
                break;
            case InitDataId about:
                descriptionText.Content = about.description;
                SetActions(about.objectId, about.okAct, about.cancelAct);
                break;
            default: return;
        }
        base.Show(container, data, action);
        FitLines();
    }
}
