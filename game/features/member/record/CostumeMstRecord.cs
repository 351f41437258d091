/*
 * Holds the master data of a costume: its name, its asset bundle and its resources, with separate
 * names for left and right.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class CostumeMstRecord : CachedRecordBase
{
    public int costumeMstId { get; set; }
    public string? name { get; set; }
    public string? leftResourceName { get; set; }
    public string? rightResourceName { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
    public DateTime createdTime { get; set; }
}
