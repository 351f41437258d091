/*
 * Stores one caution message per product, with productId as the SQLite primary key.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Shop;

public class CrystalBonusItemDataRecord : CachedRecordBase
{
    [PrimaryKey] public string? productId { get; set; }
    public string? cautionMessage { get; set; }
}
