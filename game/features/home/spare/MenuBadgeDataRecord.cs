/*
 * Pairs a kind of menu badge with its unread count.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.MyPage;

public class MenuBadgeDataRecord : RecordBase
{
    public int badgeType { get; set; }
    public int unreadNum { get; set; }
}
