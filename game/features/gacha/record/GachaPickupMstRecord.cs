/*
 * Describes an object that a series puts forward, with its background picture, its priority and
 * its period. GachaPickupDataRecord names such a row by gachaPickupMstId.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class GachaPickupMstRecord : CachedRecordBase
{
    public int gachaPickupMstId { get; set; }
    public int gachaSeriesMstId { get; set; }
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int priority { get; set; }
    public string? pickupBgResourceName { get; set; }
    public string? pickupBgAssetBundleName { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public DateTime createdTime { get; set; }
}
