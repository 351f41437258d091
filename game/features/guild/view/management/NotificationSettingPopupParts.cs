/*
 * Edits the guild's battle call and keeps the save button in step with the field. OnStarted reads
 * the stored comment, prepares the field and fills both it and the button. From then on each end
 * of an edit hands the button the text to send, and the limit callbacks switch the button off and
 * on.
 */
using Duzoru.Config;
using Duzoru.Model.Guild;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>Edits the guild's battle call. An empty field keeps the one that it has.</summary>
public sealed class NotificationSettingPopupParts : PopupView
{
    /// <summary>
    /// The comment as it was when the popup started, or an empty text if no guild data or comment
    /// was stored. Later edits leave it alone.
    /// </summary>
    string standing = "";

    [Authored] FilteredInputField notificationCommentInputField = null!;
    [Authored] GuildNotificationSettingButton guildNotificationSettingButton = null!;

    public void OnNotificationCommentInputFieldOverLimit() => guildNotificationSettingButton.Get<Button>()!.Interactable = false;
    public void OnNotificationCommentInputFieldUnderLimit() => guildNotificationSettingButton.Get<Button>()!.Interactable = true;

    public void OnEndEditComment()
    {
        // Only a null or zero-length text falls back to the standing comment. Spaces have a
        // length, so they count as typed.
        guildNotificationSettingButton.SetData(notificationCommentInputField.Text is { Length: > 0 } typed ? typed : standing);
        notificationCommentInputField.UpdatePlaceholder();
    }

    protected override void OnStarted()
    {
        var field = notificationCommentInputField;
        standing = GuildDataModelRepository.Instance.GetGuildDataModelFromKvs()?.GvgPushCallComment ?? "";
        field.Prepare(LoadedConfig.MaxGvgPushCallCommentLength, ended: OnEndEditComment);
        field.onCharacterLimitOver.Add(_ => OnNotificationCommentInputFieldOverLimit());
        field.onCharacterLimitUnder.Add(_ => OnNotificationCommentInputFieldUnderLimit());
        field.SetPlaceholder(field.Text = standing);
        // Called once by hand, so that a tap before any edit already sends the standing comment.
        OnEndEditComment();
    }
}
