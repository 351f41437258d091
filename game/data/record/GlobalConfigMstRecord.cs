/*
 * Holds the timed switches as the server sends them; GlobalConfigMstModelRepository filters them
 * by startTime and endTime and lets updatedTime decide between equal keys.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class GlobalConfigMstRecord : CachedRecordBase
{
    public int globalConfigMstId { get; set; }
    public string? keyName { get; set; }
    public string? value { get; set; } // a number as text; "1" is on
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public DateTime updatedTime { get; set; }
}
