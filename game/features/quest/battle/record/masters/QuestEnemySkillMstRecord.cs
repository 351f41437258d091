/*
 * Master row of an enemy's skill, with its motion and effects. QuestEnemySkillMstModel reads it.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Mst;

public class QuestEnemySkillMstRecord : CachedRecordBase
{
    [PrimaryKey] public int questEnemySkillMstId { get; set; }
    public int questEnemySkillConditionMstId { get; set; }
    public int skillMstId { get; set; }
    public int priority { get; set; }
    public int probability { get; set; }
    public int limitSkillCount { get; set; }
    public int motionId { get; set; }
    /// <summary>
    /// Entries here run event key, bone, effect; those of hitEffectName run type, event key,
    /// effect.
    /// </summary>
    public string? actionEffectName { get; set; } // parsed by the battle, as is hitEffectName
    public string? hitEffectName { get; set; }
    public int effectAttributeEnableFlag { get; set; }
}
