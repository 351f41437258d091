/*
 * Stores one row per guild, keyed by guildDataId, with a counter flag's level and time span.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleCounterFlagRecord : RecordBase
{
    [PrimaryKey] public int guildDataId { get; set; }
    public int level { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
}
