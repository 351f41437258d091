/*
 * Accepts the player's possible answers in two shapes and passes them to the buttons through
 * SetActions. Show picks the shape by the type of data, and only then calls the base.
 */
using Engine;

namespace Duzoru.View.Common.Popup;

/// <summary>Asks for consent to words that stand on the template.</summary>
public sealed class DisclaimerPopupView : AnsweredPopupView
{
    public sealed record InitData(Action? okAct, Action? cancelAct);

    /// <summary>
    /// The id is bound into both actions: with objectId 7, agreeing calls okAct(7).
    /// </summary>
    public sealed record InitDataId(int objectId, Action<int>? okAct, Action<int>? cancelAct);

    [Authored] Text descriptionText = null!;

    public void SettingDescriptionRichText(bool isSupportRichText) => descriptionText.Markup = isSupportRichText;

    public override void Show<T>(Node container, T data, Action? action)
    {
        switch (data)
        {
            case InitData answers: SetActions(answers.okAct, answers.cancelAct); break;
            case InitDataId about: SetActions(about.objectId, about.okAct, about.cancelAct); break;
            // Other data ends here, before the base is called.
            default: return;
        }
        base.Show(container, data, action);
    }
}
