/*
 * Runs a screen of three tabs: applications to the own guild, a search for players to invite, and
 * invitations already sent. Begin loads the own guild and then opens the tab kept in page;
 * OnClickTab records the tab and either asks the server for its list or shows the last search. The
 * lists stay in fields so that a tap on one coach can shorten and redraw them without another call
 * for the list. Tab and search result are also written into the scene's initial data, from which
 * Initialize takes them.
 */
using System.Collections;
using System.Globalization;
using Duzoru.Data.Guild;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.Guild;
using Duzoru.Net.Http.Guild;
using Duzoru.View.Guild;
using Engine;

namespace Duzoru.Controller.Guild;

/// <summary>Who comes into the own guild: those who have applied, those who could be invited, and those who were.</summary>
public sealed partial class InvitationApprovalManagementController : GuildSceneController, IGuildInvitationUserSearchEventHandler,
    IGuildSubMenuEventHandler, IPagingEventHandler, IGuildInvitationViewChangeEventHandler, IGuildInvitationSearchResetEventHandler
{
    /// <summary>
    /// Serves both as the tab opened by default and as the first page of search results, so a
    /// change made for one moves the other too.
    /// </summary>
    public const int FirstPageNum = 1;

    const int UserSearch = (int)GuildJoinManagementMenuType.UserSearch;

    /// <param name="page">The tab.</param>
    /// <param name="guildInvitationListInitial">What the last search found.</param>
    public sealed record InitialData(int page = FirstPageNum, GuildInvitationData[]? guildInvitationListInitial = null) : BaseInitialData;

    int page = FirstPageNum;
    GuildJoinRequestData[] guildJoinRequestList = [];
    GuildInvitationData[] guildInvitationList = [];

    /// <summary>Nothing before a search. It outlasts a visit to a profile and a search that fails, but no other tab.</summary>
    GuildInvitationData[]? guildUserSearchList;

    [Authored] SubMenuButtonGroupParts subMenuButtonGroupParts = null!;
    [Authored] GuildJoinRequestUserGroupParts approvalManagementUserGroupParts = null!, memberInvitationUserGroupParts = null!;
    [Authored] GuildJoinRequestUserGroupParts invitationInListUserGroupParts = null!;

    public override void Initialize(BaseInitialData data)
    {
        if (data is InitialData given) (page, guildUserSearchList) = given;
    }

    public override void PreTransitionSceneAction()
    {
        approvalManagementUserGroupParts.DisableAvatar();
        memberInvitationUserGroupParts.DisableAvatar();
        invitationInListUserGroupParts.DisableAvatar();
    }

    public void OnClickTab(int tabId)
    {
        subMenuButtonGroupParts.OnSetSubMenuButton(tabId);
        // Dropped before UpdateTabId, which writes the list into the initial data; the other way
        // round, the old result would be kept there.
        if (tabId != UserSearch) guildUserSearchList = null;
        UpdateTabId(tabId);
        switch ((GuildJoinManagementMenuType)tabId)
        {
            case GuildJoinManagementMenuType.JoinRequest: Run(SettingApprovalManagement()); break;
            case GuildJoinManagementMenuType.UserSearch: SettingUserSearch(); break;
            case GuildJoinManagementMenuType.InvitationList: Run(SettingInvitationUser()); break;
        }
    }

    public void UpdateTabId(int tabId) => UpdateCurrentInitialData(new InitialData(page = tabId, guildUserSearchList));

    public IEnumerator SettingApprovalManagement()
    {
        // Emptied before the call, so that old rows don't stand while it runs. If it fails, the
        // tab stays empty.
        approvalManagementUserGroupParts.ClearPrefabList();
        yield return GuildApi.GuildJoinRequestList(answer =>
        {
            guildJoinRequestList = answer.guildJoinRequestList ?? [];
            if (guildJoinRequestList.Length == 0) approvalManagementUserGroupParts.ShowNotice("加入申請はありません");
            else approvalManagementUserGroupParts.CreateGuildJoinRequestList(guildJoinRequestList, guildDataModel);
        }, OnShowErrorPopup);
    }

    public IEnumerator SettingInvitationUser()
    {
        invitationInListUserGroupParts.ClearPrefabList();
        yield return GuildInvitationApi.GuildInvitationList(answer =>
        {
            guildInvitationList = answer.guildInvitationList ?? [];
            invitationInListUserGroupParts.CreateGuildInvitationList(guildInvitationList);
        }, OnShowErrorPopup);
    }

    public void SettingUserSearch()
    {
        if (guildUserSearchList != null) ShowFound(guildUserSearchList);
        else memberInvitationUserGroupParts.ShowNotice("条件を指定し検索してください");
    }

    public void OnClickGuildUserSearch(string? keyword, int gvgJoinType, int[]? actionType)
    {
        // Without a keyword the conditions are searched; with one, they are ignored. A keyword
        // that isn't a number sends nothing and leaves the last result as it is.
        if (keyword == null) GuildInvitationApi.GuildInvitationSearch(gvgJoinType, actionType ?? [], Found, OnShowErrorPopup);
        else if (IdIn(keyword) is { } id) GuildInvitationApi.GuildInvitationSearch(id, Found, OnShowErrorPopup);

        void Found(GuildInvitationSearchRes answer) => ShowFound(answer.invitationSearchList ?? []);
    }

    public void ChangePage(int index)
    {
        // Only the search result is turned page by page, and the whole of it is already held here,
        // so no call is needed.
        if (page == UserSearch && guildUserSearchList != null)
            memberInvitationUserGroupParts.CreateUserSearchResultList(guildUserSearchList, index);
    }

    public void OnClickViewChange(GuildJoinRequestUserGroupParts targetParts) => targetParts.OnClickViewChangeButton();

    /// <summary>The popup resets itself.</summary>
    public void OnClickReset() { }

    /// <summary>
    /// Blanks around the number and a leading sign are accepted, as TryParse does by default: " 12
    /// " gives 12, while "12a" and 3000000000, which is too large for an int, give null.
    /// </summary>
    internal static int? IdIn(string? keyword) => int.TryParse(keyword, CultureInfo.InvariantCulture, out var id) ? id : null;

    protected override IEnumerator Begin() => WithOwnGuild(() =>
    {
        subMenuButtonGroupParts.SetTabId();
        OnClickTab(page);
    });

    void ShowFound(GuildInvitationData[] found)
    {
        // Stored first, because UpdateTabId copies the field into the initial data.
        guildUserSearchList = found;
        UpdateTabId(page);
        memberInvitationUserGroupParts.SetAttenssionMessage("条件に一致するメンバーは見つかりませんでした");
        memberInvitationUserGroupParts.CreateUserSearchResultList(found, FirstPageNum);
    }
}
