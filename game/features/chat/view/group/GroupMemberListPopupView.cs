/*
 * Lists a group's members with their cards, page by page, and counts them against the room's
 * maximum. Show pairs the data and keeps it in members, and Shown reports the popup to the
 * controller and sets up the pages. RemoveMember then takes one entry out and renews the count and
 * the page.
 */
using Duzoru.Controller.Chat;
using Duzoru.Model.Card;
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Engine;
using Zephan.Chat;

namespace Duzoru.View.Chat;

public sealed record GroupMemberListData(ChatControllerExtension controller, List<ChatUserInfo> groupMemberList,
    List<CardMstModel?> joinedMemberCardMstModelList, int pageCount, int maxChatRoomJoinUserNum, int joinedMemberNum, int masterUserId);

/// <summary>Who is in a group. Its owner can send the others away.</summary>
public sealed class GroupMemberListPopupView : PopupView, IReads<GroupMemberListData>, IChatPaged
{
    List<(ChatUserInfo Member, CardMstModel? Card)> members = [];
    GroupMemberListData group = null!;

    [Authored] Text memberCountText = null!;
    [Authored] public ChatPages Pages { get; private set; } = null!;

    public static string GetLoginTimeString(DateTime loginTime) => SpanWords.Ago.Since(loginTime);

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not GroupMemberListData given) return;
        group = given;
        // Paired by position, so both lists must be in the same order. The result is a new list,
        // and removing from it leaves the caller's lists as they were.
        members = [.. given.groupMemberList.Zip(given.joinedMemberCardMstModelList)];
        base.Show(container, data, action + Shown);
        Count();
    }

    public void RemoveMember(int userId)
    {
        // Changes only what the popup shows; telling the server is left to the caller. An id that
        // isn't in the list removes nothing.
        members.RemoveAll(entry => entry.Member.userId == userId);
        Count();
        // Sets the page that is already current, so the player stays where she was.
        this.CurrentPageNum = Pages.Page;
    }

    void Count() => memberCountText.Content = ChatPages.Against(members.Count, group.maxChatRoomJoinUserNum);

    void Shown()
    {
        group.controller.OnShowGroupMemberListPopupView(this);
        Pages.Set<(ChatUserInfo, CardMstModel?), GroupMemberItemPartsView>(members, group.pageCount, (row, entry) =>
        {
            var (member, card) = entry;
            // A member whose favourite isn't found gets an empty name, and the row is still shown.
            var favourite = QiraMemberMstModelRepository.Instance.GetByQiraMemberId(member.favoriteQiraMember1)?.Name ?? "";
            row.Init(member.currentJobRoleType, member.name, member.level, member.gvgTotalPower, favourite, member.userId,
                GetLoginTimeString(member.lastAccessTime), card, member.userId == group.masterUserId, group.masterUserId);
        });
    }
}
