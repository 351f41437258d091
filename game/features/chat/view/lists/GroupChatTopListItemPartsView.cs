/*
 * Shows one group in its row and gives the button that opens the room its id.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Chat;

public sealed class GroupChatTopListItemPartsView : Component
{
    [Authored] Text groupNameText = null!;
    [Authored] Text groupLatestMessageText = null!;
    [Authored] Text updatedTimeText = null!;
    [Authored] Node noticeNewMessageImage = null!;
    [Authored] Node ownerImage = null!;
    [Authored] ChatOpenGroupChatButtonView groupChatOpenButton = null!;
    [Authored] Image emblem = null!;
    [Authored] Sprite[] emblems = [];

    public void SetView(GroupChatTopPartsView.ItemData item)
    {
        groupNameText.SetLine(item.roomName);
        groupLatestMessageText.SetLine(item.latestMessage);
        updatedTimeText.Content = item.updatedTimeText;
        ownerImage.Active = item.isMaster;
        noticeNewMessageImage.Active = item.hasNewMessageBadge;
        // The emblem follows from the id, so a room keeps it through every redraw: with 5 emblems,
        // room 12 gets the one at index 2. At least one emblem must be authored, as the remainder
        // by 0 throws.
        emblem.Sprite = emblems[item.roomId % emblems.Length];
        groupChatOpenButton.SetRoomId(item.roomId);
    }
}
