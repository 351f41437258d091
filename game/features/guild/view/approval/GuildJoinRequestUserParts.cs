/*
 * Fills one row about a coach who asks to join, turned up in a search or has been invited, and
 * arms the buttons that answer her. Join requests and invitations each have an entry method that
 * unpacks its record into SetUserData, which writes both faces of the row and lets the menu type
 * decide which buttons are seen. The buttons get the coach's id and name along with this row,
 * whether they are seen or not. Which face is showing is kept by the base class; SetUserData
 * leaves it alone, so a row that is filled again keeps its face until ViewChange turns it.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Data.Guild;
using Duzoru.Data.User;
using Duzoru.Model.Common;
using Duzoru.Model.QiraMember;
using Duzoru.Net.Http.Guild;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>A coach who has applied, could be invited or was. The row's second face tells of her guild and her favourite.</summary>
public sealed class GuildJoinRequestUserParts : GuildCoachRow
{
    const string NoGuild = "未所属";

    /// <summary>
    /// Looked up by the places that GuildMasks.Actions returns, so the order here must follow the
    /// order of the action types' bits.
    /// </summary>
    static readonly string[] actionNames = ["攻撃", "回復", "支援"];

    [Authored] Text gvgJoinValueText = null!, specialtyActionTypeText = null!;
    [Authored] Text affiliationGuildNameValueText = null!, favoriteQiraMember1ValueText = null!;
    [Authored] Node emptyText = null!;
    [Authored] Button userApplyButton = null!, userRejectButton = null!, userInvitationButton = null!, userDeletedButton = null!;

    public bool isViewGuildInfo { get => ShowsAvatar; set => ShowsAvatar = value; }

    /// <summary>
    /// A missing user record is replaced by a new one, so that SetUserData can read its fields
    /// without checking for null.
    /// </summary>
    public void SetGuildJoinRequestList(GuildJoinRequestData entry, GuildJoinManagementMenuType type) =>
        SetUserData(entry.userData ?? new(), entry.guildUserConfigData, entry.guildName, type, entry.totalPower);

    public void SetGuildInvitationList(GuildInvitationData entry, GuildJoinManagementMenuType type) =>
        SetUserData(entry.userData ?? new(), entry.guildUserConfigData, entry.guildName, type, entry.totalPower);

    public void SetUserData(UserDataRecord userData, GuildUserConfigValue? guildUserConfigData, string? guildName,
        GuildJoinManagementMenuType type, int totalPower)
    {
        Show(Coach.Of(userData) with { Figure = totalPower, Note = null });
        SetAvatar(userData.favoriteQiraMember1, userData.currentCostumeMstId);
        // Without config data the place becomes -1, for which ElementAtOrDefault gives null, as it
        // does for a type past the list's end. Both end up as "-".
        SetGvgJoinValueText(LoadedConfig.InvitationGvgJoinType.ElementAtOrDefault(guildUserConfigData?.invitationGvgJoinType ?? -1) ?? "-");
        SetAffiliationGuildNameValueText(string.IsNullOrEmpty(guildName) ? NoGuild : guildName);
        // An unknown favourite becomes an empty text, not null: Write only logs a null and would
        // leave the former coach's favourite standing.
        SetFavoriteQiraMember1ValueText(QiraMemberMstModelRepository.Instance.GetByQiraMemberId(userData.favoriteQiraMember1)?.Name ?? "");

        // Either the empty mark or the text is shown. Places 0 and 2, for example, read 攻撃/支援.
        var actions = GuildMasks.Actions(guildUserConfigData?.invitationActionType ?? 0);
        emptyText.Active = actions is [];
        specialtyActionTypeText.Node.Active = actions is not [];
        specialtyActionTypeText.Content = string.Join('/', actions.Select(actionNames.ElementAtOrDefault));

        // Each menu type has its own buttons: approval and rejection for join requests, invitation
        // for a search, deletion for invitations. With another type all four stay hidden.
        SetApplyButtonView(type == GuildJoinManagementMenuType.JoinRequest);
        userRejectButton.Node.Active = type == GuildJoinManagementMenuType.JoinRequest;
        userInvitationButton.Node.Active = type == GuildJoinManagementMenuType.UserSearch;
        userDeletedButton.Node.Active = type == GuildJoinManagementMenuType.InvitationList;
        foreach (var action in Enum.GetValues<GuildInvitationActionType>())
            SetButtonParamater(userData.userId, userData.name ?? "", action, this);
    }

    public void SetButtonParamater(int userId, string userName, GuildInvitationActionType actionType, GuildJoinRequestUserParts parts) =>
        ButtonFor(actionType)?.Get<GuildInvitationActionButton>()!.SetData(userId, userName, actionType, parts);

    /// <summary>
    /// An iterator, so calling it does nothing yet: the avatar is set when the caller takes the
    /// first step, and the second step ends it.
    /// </summary>
    public IEnumerator SetAvatar(UserDataRecord userData)
    {
        SetAvatar(userData.favoriteQiraMember1, userData.currentCostumeMstId);
        yield break;
    }

    [Spare]
    public void OnChangeButtonGroupParts(int n)
    {
        userDeletedButton.Node.Active = userApplyButton.Node.Active = n == 1;
        userInvitationButton.Node.Active = n == 2;
        userRejectButton.Node.Active = n == 3;
    }

    public void ViewChange() => isViewGuildInfo = !isViewGuildInfo;
    public void SetApplyButton(bool isEnable) => userApplyButton.Interactable = isEnable;
    public void SetApplyButtonView(bool isView) => userApplyButton.Node.Active = isView;
    [Spare] public void SetInvitationButton(bool enable) => userInvitationButton.Interactable = enable;
    public void SetAffiliationGuildNameValueText(string? text) => affiliationGuildNameValueText.Write(text);
    public void SetFavoriteQiraMember1ValueText(string? text) => favoriteQiraMember1ValueText.Write(text);
    public void SetGvgJoinValueText(string? text) => gvgJoinValueText.Write(text);

    /// <summary>
    /// An action without a button gives null, and SetButtonParamater then does nothing. That lets
    /// SetUserData loop over the whole enum.
    /// </summary>
    Button? ButtonFor(GuildInvitationActionType action) => action switch
    {
        GuildInvitationActionType.Invitation => userInvitationButton,
        GuildInvitationActionType.InvitationCancel => userDeletedButton,
        GuildInvitationActionType.JoinRequestApproval => userApplyButton,
        GuildInvitationActionType.JoinRequestReject => userRejectButton,
        _ => null,
    };
}
