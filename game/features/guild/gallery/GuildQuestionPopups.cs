/*
 * Gives each guild question or notice its own popup type. The base holds the one label, and every
 * sealed type adds the method that writes it, either from a finished text or from names put into a
 * sentence. The distinct types let a caller choose by type what to write, as a popup does nothing
 * to fill itself.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>A popup of one sentence, which whoever opens it writes. The screens use the common popups instead.</summary>
public abstract class GuildSentencePopup : PopupView
{
    [Authored] protected Text valueText = null!;
}

public sealed class GuildJoinConfirmPopupParts : GuildSentencePopup
{
    [Authored] Node guildJoinButton = null!, guildJoinRequestButton = null!;

    public void SetGuildJoinConfirm(string? guildNameValueString, bool isJoin)
    {
        // The name is the whole text here; no question is built around it.
        valueText.WriteLines(guildNameValueString);
        // A null name leaves both buttons as they were. Otherwise exactly one is active: join for
        // true, request for false.
        if (guildNameValueString != null)
        {
            guildJoinButton.Active = isJoin;
            guildJoinRequestButton.Active = !isJoin;
        }
    }
}

public sealed class GuildJoinResultPopupParts : GuildSentencePopup
{
    public void SetGuildJoinResult(string? text) => valueText.WriteLines(text);
}

public sealed class GuildMemberListRemoveConfirmPopupParts : GuildSentencePopup
{
    public void SetGuildMemberListRemoveConfirmValueText(string? text) => valueText.WriteLines(text);
}

public sealed class GuildMemberListWithdrawaConfirmPopupParts : GuildSentencePopup
{
    public void SetGuildMemberListWithdrawaConfirmValueText(string? text) => valueText.WriteLines(text);
}

public sealed class RoleAppointmentConfirmPopUp : GuildSentencePopup
{
    /// <summary>
    /// Both names are needed: if either is null, WriteLines gets null instead of a sentence with a
    /// gap. Otherwise the user, the role and the question stand on three lines.
    /// </summary>
    public void SetRoleAppointmentConfirmValueText(string? userName, string? roleName) =>
        valueText.WriteLines(userName == null || roleName == null ? null : $"{userName}さんに\n【{roleName}】の権限を贈与します。\nよろしいですか？");
}

public sealed class RoleReleaseConfirmPopUp : GuildSentencePopup
{
    /// <summary>
    /// Named like the appointment's method, but this sentence asks about taking the role away.
    /// </summary>
    public void SetRoleAppointmentConfirmValueText(string? userName, string? roleName) =>
        valueText.WriteLines(userName == null || roleName == null ? null : $"{userName}さんの\n【{roleName}】の権限を解除します。\nよろしいですか？");
}

public sealed class GuildFavoriteQiraMemberSetConfirmPopupParts : GuildSentencePopup
{
    /// <summary>
    /// Passes a message of its own with the text, which the other popups here don't.
    /// </summary>
    public void SetGuildFavoriteQiraMemberSetConfirmValueText(string? guildFavoriteQiraMemberSetConfirmValueString) =>
        valueText.WriteLines(guildFavoriteQiraMemberSetConfirmValueString, "値が存在いない");
}
