/*
 * Lets the player pick friends for a group, page by page. Show keeps the given data, and Shown
 * reports the popup to the controller and fills the pages. A press on a row changes
 * selectedUserIdList, after which UpdateSelection renews the count and redraws the rows.
 * GroupChatSettingCreateButtonView finally sends the chosen ids to the scene.
 */
using Duzoru.Controller.Chat;
using Duzoru.EventHandler.Chat;
using Duzoru.Model.Card;
using Duzoru.Model.RelationShip;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Chat;

/// <param name="joinedMemberNum">Those who are in the room already, the player among them.</param>
public sealed record GroupChatSettingData(ChatControllerExtension controller, List<FriendModel> allAdditiveFriendModelList,
    List<CardMstModel?> allAdditiveFriendCardMstModelList, int pageCount, int maxChatRoomJoinUserNum, int joinedMemberNum);

/// <summary>Where friends are chosen for a group. It takes more than fit: the server leaves the rest out.</summary>
public sealed class GroupChatSettingPopupView : PopupView, IReads<GroupChatSettingData>, IChatPaged
{
    public enum SelectButtonMode { DisabledSelectButton = 0, EnabledSelectButton = 1, DeselectButton = 2 }

    /// <summary>
    /// The only record of the choice. It holds user ids rather than rows, so it doesn't depend on
    /// which page is drawn.
    /// </summary>
    readonly List<int> selectedUserIdList = [];
    GroupChatSettingData setting = null!;

    [Authored] Text memberCountText = null!;
    [Authored] public ChatPages Pages { get; private set; } = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not GroupChatSettingData given) return;
        // Must come before base.Show and UpdateSelection, since Shown and the count both read it.
        setting = given;
        base.Show(container, data, action + Shown);
        UpdateSelection();
    }

    public void OnClickSelectButton(GroupChatSettingMemberItemPartsView row)
    {
        // A friend is entered once however often the row is pressed, so the count stays right and
        // a single Remove is enough.
        if (!selectedUserIdList.Contains(row.GetUserId)) selectedUserIdList.Add(row.GetUserId);
        UpdateSelection();
    }

    public void OnClickDeselectButton(GroupChatSettingMemberItemPartsView row)
    {
        selectedUserIdList.Remove(row.GetUserId);
        UpdateSelection();
    }

    /// <summary>
    /// A copy, so the receiver can't change the popup's selection.
    /// </summary>
    public List<int> GetSelectedUserIdList() => [.. selectedUserIdList];

    void Shown()
    {
        setting.controller.OnShowGroupChatSettingPopup(this);
        // Friends and cards are paired by position, so both lists must be in the same order. A
        // friend without a card needs a null in her place, or the later cards shift; friends
        // beyond the shorter list are dropped.
        var candidates = setting.allAdditiveFriendModelList.Zip(setting.allAdditiveFriendCardMstModelList).ToList();
        Pages.Set<(FriendModel, CardMstModel?), GroupChatSettingMemberItemPartsView>(candidates, setting.pageCount, (row, candidate) =>
        {
            var (friend, card) = candidate;
            row.Init(friend.CurrentJobRoleType, friend.UserName, friend.UserLevel, friend.TotalPower, friend.QiraMemberName,
                friend.TargetUserId, friend.GetLoginTimeString(), friend.Relationship, card);
            // Read from the list at each drawing, so a friend chosen on one page still shows as
            // chosen when the player comes back to it.
            var isSelected = selectedUserIdList.Contains(friend.TargetUserId);
            row.SetSelectButton(isSelected ? SelectButtonMode.DeselectButton : SelectButtonMode.EnabledSelectButton);
        });
    }

    void UpdateSelection()
    {
        // With 2 friends chosen and 1 member already in the room, 3 is set against the maximum.
        // The count isn't capped.
        memberCountText.Content = ChatPages.Against(selectedUserIdList.Count + setting.joinedMemberNum, setting.maxChatRoomJoinUserNum);
        Pages.Redraw();
    }
}

public sealed class GroupChatSettingCreateButtonView : BaseButton<IGroupChatSettingCreateEventHandler>
{
    [Authored] GroupChatSettingPopupView parent = null!;

    public override void Execute(IGroupChatSettingCreateEventHandler controller) =>
        controller.OnCreateGroupChat(parent.GetSelectedUserIdList());
}
