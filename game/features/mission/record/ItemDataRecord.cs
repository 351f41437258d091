/*
 * Holds one stored row of a user's items, keyed by itemDataId, with itemMstId naming the item and
 * num its count.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Item;

public class ItemDataRecord : RecordBase
{
    [PrimaryKey] public int itemDataId { get; set; }
    public int userId { get; set; }
    public int itemMstId { get; set; }
    public int num { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
