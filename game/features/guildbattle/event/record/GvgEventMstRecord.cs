/*
 * Defines the rows for bonus events and for what each series brings in them; gvgEventMstId ties
 * the two together.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

[Dump]
public class GvgEventMstRecord : CachedRecordBase
{
    public int gvgEventMstId { get; set; }
    public string? name { get; set; }
    public int announceMstId { get; set; }
    public float maxRatio { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public DateTime createdTime { get; set; }
}

public class GvgEventCardBonusMstRecord : CachedRecordBase
{
    public int gvgEventCardBonusMstId { get; set; }
    public int gvgEventMstId { get; set; }
    public int seriesMstId { get; set; }
    /// <summary>
    /// The digit is the limit break count that GetGvgEventCardBonusRatio picks by. A fraction: 0.1
    /// is a tenth more.
    /// </summary>
    public float ratio0 { get; set; }
    public float ratio1 { get; set; }
    public float ratio2 { get; set; }
    public float ratio3 { get; set; }
    public float ratio4 { get; set; }
    public DateTime createdTime { get; set; }
}
