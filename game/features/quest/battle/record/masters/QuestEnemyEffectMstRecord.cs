/*
 * Master row that ties an effect name to a skill, a kind and a target.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestEnemyEffectMstRecord : CachedRecordBase
{
    public int questEnemyEffectMstId { get; set; }
    public int kind { get; set; }
    public int target { get; set; }
    public int skillMstId { get; set; }
    public string? effectName { get; set; }
}
