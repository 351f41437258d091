/*
 * Reads single columns of a skill's master row, and lets the repository delete the skill rows from
 * the local database.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Skill;

public sealed partial class SkillMstModel
{
    public int SkillMstId => skillMstRecord.skillMstId;
    public int AttackEffect => skillMstRecord.attackEffect;
    public int MaxLevel => skillMstRecord.maxLevel;
    public int RangeType => skillMstRecord.rangeType;
}

public sealed partial class SkillMstModelRepository
{
    public void DebugDeleteSkillMstRecord() => Rdb.Instance.DeleteAll<SkillMstRecord>();
}
