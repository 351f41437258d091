/*
 * Takes a report on a message from the form to the confirmation: Ask opens the popup, Accepts
 * checks the reason, and Tell reports success. Each call is given the scene to act on, and only
 * the popup's handle is kept here.
 */
using Duzoru.Controller.Common;
using Duzoru.View.Chat;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.Chat;

/// <summary>Reporting somebody's message, in the chat popup and in the battles alike.</summary>
public static class ChatReports
{
    static readonly Popup<ReportMessagePopup.InitData> Popup = new(ReportMessagePopup.reportMessagePopupName);

    public static void Ask(BaseController scene, ReportMessagePopup template, ReportMessagePopup.InitData message)
    {
        // Open gets the handle and the data but not the template, so the scene is given the
        // template first.
        scene.OnSetFooterPopup([template]);
        scene.Open(Popup, message);
    }

    /// <summary>Whether the reason will do. If not, the player is told why.</summary>
    public static bool Accepts(BaseController scene, string? comment)
    {
        const int least = ReportMessagePopup.ReportCharacterMin, most = ReportMessagePopup.ReportCharacterLimit;
        if (comment is { Length: >= least and <= most }) return true;
        var fault = string.IsNullOrEmpty(comment)
            ? ReportMessagePopup.emptyCommentErrorMessage
            : ReportMessagePopup.lengthCommentErrorMessage.Filled(least, most);
        scene.OnShowOkPopup(fault, null, null);
        return false;
    }

    public static void Tell(BaseController scene, bool result)
    {
        // A failed report shows nothing here, and neither does a scene that is gone by the time
        // the result comes.
        if (result && scene.IsAlive()) scene.OnShowOkPopup(ReportMessagePopup.successMessage, null, null);
    }
}
