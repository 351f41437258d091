/*
 * Keeps the footer's two quest badges and its new chat messages as one settings object, always
 * stored together.
 */
using Duzoru.Net.Http.Chat;
using LumoCommon.Core.Local;

namespace Duzoru.Data.Footer;

public class FooterBadgeValue : StoredValueBase
{
    public bool isQuestFriendBadge { get; set; }
    public bool isQuestGuildBadge { get; set; }
    public NewMessageList[]? newMessageList { get; set; }
}
