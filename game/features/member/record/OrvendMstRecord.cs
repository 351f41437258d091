/*
 * Holds the master data of one award; the point and top records refer to it by orvendMstId.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

[Dump]
public class OrvendMstRecord : CachedRecordBase
{
    public int orvendMstId { get; set; }
    public string? name { get; set; }
    public int year { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public DateTime createdTime { get; set; }
}
