/*
 * Tie a medal or a bonus item to a period; the two rows have the same columns and differ only by
 * type.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Gacha;

public class GachaMedalRecord : RecordBase
{
    public int itemMstId { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
}

public class GachaBonusItemRecord : RecordBase
{
    public int itemMstId { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
}
