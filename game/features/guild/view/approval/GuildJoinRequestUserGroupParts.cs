/*
 * Fills the list of join requests, sent invitations or found players. The three Create methods set
 * the text for an empty list or the paging, then go through Show, which creates the rows, names
 * them and gives them the current view mode. The button that turns the rows round appears only
 * when there are some. ShowNotice and the Clear methods empty the list again.
 */
using Duzoru.Config;
using Duzoru.Data.Guild;
using Duzoru.Model.Guild;
using Duzoru.Net.Http.Guild;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The list of one of the three tabs, with the button that turns its rows round.</summary>
public sealed class GuildJoinRequestUserGroupParts : Component
{
    public const int MaxViewCount = 20, MinPageNo = 1;

    /// <summary>
    /// Remembers how the rows are turned, so that rows made later start the same way.
    /// </summary>
    bool isAvatarView;

    [Authored] RowList list = null!;
    [Authored] Node attensionMessageWindow = null!;
    [Authored] InvitationViewChangeButton viewChangeButton = null!;

    /// <summary>Only a search has pages.</summary>
    [Authored(Optional = true)] PagingPartsView? pagingPartsView;

    /// <summary>
    /// Searched afresh on each use, so it reflects the rows present at that moment.
    /// </summary>
    List<GuildJoinRequestUserParts> Rows => [.. list.Node.FindAllDown<GuildJoinRequestUserParts>()];

    /// <param name="guildDataModel">A guild that was full when this was read can only reject.</param>
    public void CreateGuildJoinRequestList(GuildJoinRequestData[] entries, GuildDataModel? guildDataModel)
    {
        // A new list of requests starts unturned; the search below leaves the mode alone, so it
        // carries over from page to page.
        isAvatarView = false;
        SetAttenssionMessage("加入申請はありません。");
        Show(entries, list.Place, (row, entry) =>
        {
            row.SetGuildJoinRequestList(entry, GuildJoinManagementMenuType.JoinRequest);
            // An unknown guild makes the comparison false, just like a full one.
            row.SetApplyButton(guildDataModel?.JoinMember < LoadedConfig.MaxGuildDataNum);
        });
    }

    public void CreateGuildInvitationList(GuildInvitationData[] entries)
    {
        isAvatarView = false;
        SetAttenssionMessage("勧誘しているメンバーはいません");
        Show(entries, list.Place, static (row, entry) => row.SetGuildInvitationList(entry, GuildJoinManagementMenuType.InvitationList));
    }

    /// <summary>Who was here last comes first.</summary>
    public void CreateUserSearchResultList(GuildInvitationData[] entries, int nowPage)
    {
        // Page 2 skips the first 20 players. Entries without player data have no access time and
        // sort last.
        var page = entries.OrderByDescending(static entry => entry.userData?.lastAccessTime).Skip((nowPage - MinPageNo) * MaxViewCount);
        // Rounds up: 40 entries make 2 pages, 41 make 3, and none make 0.
        PagingSetData((entries.Length + MaxViewCount - 1) / MaxViewCount);
        pagingPartsView?.UpdatePageIndex(nowPage);
        // Only the rows of this page reach Show, and the last page may be shorter.
        Show(page.Take(MaxViewCount).ToArray(), null, static (row, entry) =>
            row.SetGuildInvitationList(entry, GuildJoinManagementMenuType.UserSearch));
        list.SlideIn();
    }

    /// <summary>In place of the rows.</summary>
    public void ShowNotice(string message)
    {
        ClearPrefabList();
        SetAttenssionMessage(message);
        // Comes after the clearing, which hides this window.
        SetAttenssionWindow(true);
        // Leaves a single page, so no page of an earlier search can still be chosen.
        PagingSetData(MinPageNo);
    }

    public void ClearPrefabList()
    {
        ClearViewObject();
        SettingViewChangeButton(false);
    }

    public void ClearViewObject()
    {
        // Showing an empty array removes the rows; the entry type does not matter here.
        list.Show<int, Node>([], static (_, _) => { });
        SetAttenssionWindow(false);
    }

    public void OnClickViewChangeButton()
    {
        // Each row flips itself, so the field has to flip along with them to stay in step.
        isAvatarView = !isAvatarView;
        Rows.ForEach(static row => row.ViewChange());
    }

    public void SetAttenssionMessage(string message) => list.EmptyText = message;
    public void SetAttenssionWindow(bool isView) => attensionMessageWindow.Active = isView;
    public void SettingViewChangeButton(bool isView) => viewChangeButton.Node.Active = isView;
    /// <summary>
    /// Does nothing on the tabs without paging.
    /// </summary>
    public void PagingSetData(int page) => pagingPartsView?.SetData(page, isSkipButton: false, MinPageNo, isInputText: false);
    public void DisableAvatar() => Rows.ForEach(static row => row.DisableAvatar());

    /// <summary>
    /// Without this the button would have no list to turn.
    /// </summary>
    protected override void OnCreated() => viewChangeButton.SetData(this);

    /// <summary>
    /// A null place is what the search passes, and it slides the list in afterwards.
    /// </summary>
    void Show<TEntry>(TEntry[] entries, ListPlace? place, Action<GuildJoinRequestUserParts, TEntry> fill)
    {
        SettingViewChangeButton(entries.Length > 0);
        list.Show<TEntry, GuildJoinRequestUserParts>(entries, (row, entry) =>
        {
            // Names count from 1 within the array passed in, so they start again at Coach1 on each
            // search page.
            row.Node.Name = $"Coach{Array.IndexOf(entries, entry) + 1}";
            fill(row, entry);
            // Set after fill, so the list's mode has the last word.
            row.isViewGuildInfo = isAvatarView;
        }, place);
    }
}
