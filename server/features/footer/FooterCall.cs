using Duzoru.Data.Footer;
using Duzoru.Net.Http.Chat;
using Server.Chat;

namespace Server.Footer;

static class FooterCall
{
    /// Clients ask this again and again: it tells them which rooms have something new.
    [Answers("/api/footer/get_footer_badge_list")]
    static object Badges(Call call) => new
    {
        footerBadge = new FooterBadgeValue
        {
            newMessageList = [.. call.World.Shared<ChatRooms>().Of(call.UserId).Where(r => r.LastMessageId > 0).Select(r => new NewMessageList
            {
                roomId = r.RoomId,
                roomType = r.RoomType,
                lastMessageId = r.LastMessageId,
            })],
        },
    };
}
