/*
 * Describes one article of the item shop: its looks, its price, how often it may be bought and the
 * time it is on sale.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class ItemShopMstRecord : CachedRecordBase
{
    public int itemShopMstId { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }
    public string? assetBundleName { get; set; }
    public string? resourceName { get; set; }
    public int saleType { get; set; } // 1 Normal, 2 Special
    public int normalItemShopMstId { get; set; }
    public int priority { get; set; }
    public int paymentType { get; set; } // 0 None, 1 Coin, 2 Money
    /// <summary>
    /// Counted in what paymentType names: 100 means coins with type 1 and money with type 2.
    /// </summary>
    public int price { get; set; }
    public int countLimitType { get; set; } // 0 None, 1 All, 2 Daily
    /// <summary>
    /// Read it together with countLimitType, which says over what span it counts.
    /// </summary>
    public int limitNumber { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public bool isHidden { get; set; }
    public bool isDeleted { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
