/*
 * Fills one row of the list of direct rooms: the coach through the base class's Fill, then the
 * latest message, its time, the badge and the button that opens the room. Texts are set alike in
 * both modes, and the mode goes only to the faces.
 */
using Duzoru.View.Common;
using Engine;
using static Duzoru.View.Chat.DirectChatTopPartsView;

namespace Duzoru.View.Chat;

public sealed class DirectChatTopListItemPartsView : ChatCoachRow
{
    [Authored] CoachFaces faces = null!;
    [Authored] Text latestMessageValueText = null!;
    [Authored] Text latestCreatedTimeValueText = null!;
    [Authored] ChatOpenDirectChatButtonView openDirectChatButton = null!;
    [Authored] Node noticeNewMessageImage = null!;

    /// <summary>
    /// Sets each part on every call, the badge's off state too, so a row filled again keeps nothing
    /// of its former item.
    /// </summary>
    public void SetView(ItemData item, UserViewMode mode)
    {
        Fill(item.currentJobRoleType, item.userName, item.userLevel, item.gvgTotalPower, item.favoriteMemberName, item.userId,
            item.lastAccessTimeString, item.cardMstModel);
        latestMessageValueText.SetLine(item.latestMessage);
        latestCreatedTimeValueText.Content = item.latestCreatedTimeString;
        noticeNewMessageImage.Active = item.hasNewMessageBadge;
        openDirectChatButton.SetRoomId(item.roomId);
        SetAvatar(item.favoriteMemberMstId, item.costumeMstId);
        faces.Show(isBrief: mode == UserViewMode.LatestMessage);
    }

    public void SetAvatar(int favoriteMemberMstId, int costumeMstId) => faces.SetAvatar(favoriteMemberMstId, costumeMstId);
    public void AvatarSetActive(bool isActive) => faces.AvatarSetActive(isActive);
}
