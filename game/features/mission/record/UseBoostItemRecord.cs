/*
 * Describes one boost: its effect and strength, the item behind it and its period.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Item;

public class UseBoostItemRecord : RecordBase
{
    public int effectType { get; set; }
    public int effectValue { get; set; }
    public int effectItemMstId { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
}
