/*
 * Gives one object its rate within a table; rows with the same gachaRateId make up that table,
 * which GachaMstRecord names.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class GachaRateMstRecord : CachedRecordBase
{
    public int gachaRateMstId { get; set; }
    public int gachaRateId { get; set; }
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int objectLevel { get; set; }
    public int rate { get; set; }
    public DateTime createdTime { get; set; }
}
