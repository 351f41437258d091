/*
 * Describes one thing that a shop item contains: objectType tells which kind of id objectId holds.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class ItemShopDetailMstRecord : CachedRecordBase
{
    public enum ObjectType
    {
        /// <summary>
        /// The numbers start at 1, so a row left at the default 0 matches none of the kinds.
        /// </summary>
        Item = 1,
        Card = 2,
        Money = 3,
    }

    public int itemShopDetailMstId { get; set; }
    public int itemShopMstId { get; set; }
    public ObjectType objectType { get; set; }
    public int objectId { get; set; }
    public int quantity { get; set; }
    public bool isDeleted { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
