/*
 * Fills a popup with a description and button actions, then lets the base class show it. Show
 * chooses by the type of the data: InitData brings plain actions and an optional quiz result,
 * InitDataId brings actions that take an object's id.
 */
using Duzoru.View.Common.Popup;
using Engine;

namespace Duzoru.View.DataDownload;

/// <summary>Tells that the download has ended, and how many of the quiz's questions were answered well.</summary>
public sealed class DataDownloadCompletePopupView : AnsweredPopupView
{
    /// <param name="lineSpacing">0 leaves the template's.</param>
    public sealed record InitData(string description, float lineSpacing, Action? okAct, Action? cancelAct)
    {
        public InitData(string description, Action? okAct, Action? cancelAct) : this(description, 0, okAct, cancelAct) { }

        public string? quizCorrectCountString { get; init; }
    }

    public sealed record InitDataId(string description, int objectId, Action<int>? okAct, Action<int>? cancelAct);

    [Authored] Text descriptionText = null!;
    [Authored(Optional = true)] Text? dataDownloadConfirmPopupQuizCorrectCountText;

    public void SettingDescriptionRichText(bool isSupportRichText) => descriptionText.Markup = isSupportRichText;

    public override void Show<T>(Node container, T data, Action? action)
    {
        switch (data)
        {
            case InitData told:
                descriptionText.Content = told.description;
                // The template may lack this text, hence the null check. Without a quiz result it
                // repeats the description.
                dataDownloadConfirmPopupQuizCorrectCountText?.Content = told.quizCorrectCountString ?? told.description;
                // The short constructor passes 0, which keeps the spacing that the text already
                // has.
                if (told.lineSpacing > 0) descriptionText.LineSpacing = told.lineSpacing;
                SetActions(told.okAct, told.cancelAct);
                break;
            case InitDataId about:
                descriptionText.Content = about.description;
                SetActions(about.objectId, about.okAct, about.cancelAct);
                break;
            // Data of another type, or null, end here: the base is not called.
            default: return;
        }
        // Comes last, so that texts and actions are set before the base takes over.
        base.Show(container, data, action);
    }
}
