/*
 * Wraps skill rows for reading and finds them by skillMstId, the number held in the front, back,
 * auto and quest columns of CardMstRecord.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Skill;

/// <summary>The places for skills on a card. The first three are for guild battles.</summary>
public enum SkillCategory { Front = 1, Back = 2, Auto = 3, Quest = 4 }

public sealed partial class SkillMstModel(SkillMstRecord skillMstRecord)
{
    /// <summary>
    /// The cast checks nothing: a category of 5 would become a SkillCategory without a name, not an
    /// error.
    /// </summary>
    public SkillCategory Category => (SkillCategory)skillMstRecord.category;
    /// <summary>
    /// Stays a plain number; CardMstModel.GetRoleLabel(int) takes the same numbering.
    /// </summary>
    public int RoleType => skillMstRecord.roleType;
    public string? Name => skillMstRecord.name;
    public string? Description => skillMstRecord.description;
    public int Sp => skillMstRecord.sp;
}

public sealed class SkillMstModelFactory() : ModelFactory<SkillMstModelFactory, SkillMstRecord, SkillMstModel>(static row => new(row));

public sealed partial class SkillMstModelRepository() : MstModelRepository<SkillMstModelRepository, SkillMstRecord, SkillMstModel>(
    static row => SkillMstModelFactory.Instance.Create(row), static row => row.skillMstId)
{
    public SkillMstModel? GetBySkillId(int skillMstId) => Find(skillMstId);
}
