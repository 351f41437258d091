namespace Server.Footer;

static class FooterCall
{
    [Answers("/api/footer/get_footer_badge_list")]
    static object Badges() => new
    {
        footerBadge = new { isQuestFriendBadge = false, isQuestGuildBadge = false, newMessageList = Array.Empty<object>() },
    };
}
