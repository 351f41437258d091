/*
 * Stores the battle's siege as one value: a guild, the hit points and the time span.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleSiegeValue : StoredValueBase
{
    public int guildDataId { get; set; }
    public int hp { get; set; }
    public int maxHp { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
}
