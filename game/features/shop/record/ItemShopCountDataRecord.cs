/*
 * Keeps a SQLite row that counts one user's purchases of one shop item within one dailyKey.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Shop;

public class ItemShopCountDataRecord : RecordBase
{
    /// <summary>
    /// Identifies the row alone; user, item and dailyKey are plain columns to search by.
    /// </summary>
    [PrimaryKey] public int itemShopCountDataId { get; set; }
    public int userId { get; set; }
    public int itemShopMstId { get; set; }
    public string? dailyKey { get; set; } // the day or period that is counted
    public int purchaseCount { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
