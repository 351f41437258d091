using Duzoru.Data.Footer;
using Duzoru.Net.Http.Chat;
using Server.Chat;
using Server.Quest;

namespace Server.Footer;

static class FooterCall
{
    /// Clients ask this again and again: it tells them which chat rooms have something new, and whose quests they could join.
    [Answers("/api/footer/get_footer_badge_list")]
    static object Badges(Call call)
    {
        var badges = new FooterBadgeValue { newMessageList = NewMessages(call) };
        (badges.isQuestFriendBadge, badges.isQuestGuildBadge) = QuestRoomCalls.Badges(call);
        return new { footerBadge = badges };
    }

    static NewMessageList[] NewMessages(Call call) =>
    [
        .. call.World.Shared<ChatRooms>().Of(call.UserId).Where(room => room.LastMessageId > 0)
            .Select(room => new NewMessageList { roomId = room.RoomId, roomType = room.RoomType, lastMessageId = room.LastMessageId }),
    ];
}
