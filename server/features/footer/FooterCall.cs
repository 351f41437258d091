using Duzoru.Data.Footer;
using Server.Chat;
using Server.Quest;

namespace Server.Footer;

static class FooterCall
{
    /// Clients ask this again and again: it tells them which chat rooms have something new, and whose quests they could join.
    [Answers("/api/footer/get_footer_badge_list")]
    static object Badges(Call call)
    {
        var badges = new FooterBadgeValue { newMessageList = new Chats(call).Newest };
        (badges.isQuestFriendBadge, badges.isQuestGuildBadge) = QuestRoomCalls.Badges(call);
        return new { footerBadge = badges };
    }
}
