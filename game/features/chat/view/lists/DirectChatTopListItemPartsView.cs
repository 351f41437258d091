using Duzoru.View.Avatar;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using static Duzoru.View.Chat.DirectChatTopPartsView;

namespace Duzoru.View.Chat;

public sealed class DirectChatTopListItemPartsView : ChatCoachRow
{
    (int Member, int Costume) worn;

    [Authored] Node card = null!;
    [Authored] SkeletonMeshGraphic avatar = null!;
    [Authored] ViewChanger userViewModeChanger = null!;
    [Authored] Text latestMessageValueText = null!;
    [Authored] Text latestCreatedTimeValueText = null!;
    [Authored] ChatOpenDirectChatButtonView openDirectChatButton = null!;
    [Authored] Node noticeNewMessageImage = null!;

    public void SetView(ItemData item, UserViewMode mode)
    {
        Fill(item.currentJobRoleType, item.userName, item.userLevel, item.gvgTotalPower, item.favoriteMemberName, item.userId,
            item.lastAccessTimeString, item.cardMstModel);
        latestMessageValueText.SetLine(item.latestMessage);
        latestCreatedTimeValueText.Content = item.latestCreatedTimeString;
        noticeNewMessageImage.Active = item.hasNewMessageBadge;
        openDirectChatButton.SetRoomId(item.roomId);
        userViewModeChanger.Current = (int)mode;
        card.Active = mode == UserViewMode.LatestMessage;
        AvatarSetActive(mode == UserViewMode.UserStatus);
        if (mode == UserViewMode.UserStatus) SetAvatar(item.favoriteMemberMstId, item.costumeMstId);
    }

    /// <summary>Whether she is seen is the look's matter alone, however late she is ready.</summary>
    public void SetAvatar(int favoriteMemberMstId, int costumeMstId)
    {
        if (worn == (favoriteMemberMstId, costumeMstId)) return;
        worn = (favoriteMemberMstId, costumeMstId);
        avatar.Setup(favoriteMemberMstId, costumeMstId, null);
    }

    public void AvatarSetActive(bool isActive) => avatar.Node.Parent!.Active = isActive;
}
