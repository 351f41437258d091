/*
 * The popup in which a player reports a message and gives a reason. Show runs Initialize before
 * the base class shows anything, so the question and the ids are in place by then. Afterwards the
 * input field's callbacks switch the send button on and off, and that button does the sending with
 * the ids it was given.
 */
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Chat;

/// <summary>Asks for the reason why somebody's message is reported.</summary>
public sealed class ReportMessagePopup : PopupView
{
    public sealed record InitData(int roomId, int messageId, string? userName);

    public const int ReportCharacterMin = 4, ReportCharacterLimit = 100;
    public const string reportMessagePopupName = "ReportMessagePopup";
    public const string emptyCommentErrorMessage = "通報理由を入力してください";
    /// <summary>
    /// The minimum fills the first slot and the maximum the second.
    /// </summary>
    public const string lengthCommentErrorMessage = "通報理由は、\n{0}文字以上、{1}文字以内で\n記入してください";
    public const string successMessage = "通報が完了しました\n発言が不適切と判断された場合、\n該当のチャットは削除されます";
    public const string sendMessageQuestion = "{0}さんの\nコメントを通報しますか？";

    [Authored] TextCountInputField reportMessageInputField = null!;
    [Authored] Text reportMessageConfirmText = null!;
    [Authored] SendReportMessageButton sendReportMessageButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type, or null, leaves the popup unshown and raises no error.
        if (data is not InitData message) return;
        Initialize(message.roomId, message.messageId, message.userName);
        base.Show(container, data, action);
    }

    /// <summary>
    /// The ids go to the button because it reports to the handler without asking the popup again.
    /// </summary>
    public void Initialize(int roomId, int messageId, string? userName)
    {
        reportMessageInputField.SetLimits(ReportCharacterMin, ReportCharacterLimit);
        reportMessageInputField.onCharacterLimitOver.Add(_ => OnReportMessageInputFieldOverLimit());
        reportMessageInputField.onCharacterLimitUnder.Add(_ => OnReportMessageInputFieldUnderLimit());
        reportMessageConfirmText.Content = sendMessageQuestion.Filled(userName.Literal());
        sendReportMessageButton.SetRoomId(roomId);
        sendReportMessageButton.SetMessageId(messageId);
    }

    /// <summary>
    /// This and the next method undo each other, so whichever was called last decides whether the
    /// report can be sent.
    /// </summary>
    public void OnReportMessageInputFieldOverLimit() => sendReportMessageButton.Get<Button>()!.Interactable = false;
    public void OnReportMessageInputFieldUnderLimit() => sendReportMessageButton.Get<Button>()!.Interactable = true;
}
