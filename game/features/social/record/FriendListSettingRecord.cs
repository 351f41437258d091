/*
 * Holds how one list of friends is sorted; the list type is the primary key, so each type has at
 * most one row.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.RelationShip;

public class FriendListSettingRecord : ExcludeDeleteLocalUserRecord
{
    [PrimaryKey] public int friendListSettingType { get; set; }
    public int sortingType { get; set; }
    public int sortingOrderType { get; set; }
}
