/*
 * Forwards figures of a card's four skills, front, back, auto and quest, under flat names. The ids
 * are read from CardMst, while names, roles, costs and progress come from the skill objects.
 * Nothing is stored here, so a read shows whatever those sources hold at that moment.
 */
namespace Duzoru.Model.Card;

public sealed partial class CardModel
{
    public int FrontSkillMstId => CardMst.front;
    public string FrontSkillName => FrontSkill.Name;
    public string FrontSkillDescription => FrontSkill.Description;
    public int FrontRoleType => FrontSkill.RoleType;
    public int FrontSkillSp => FrontSkill.Sp;
    /// <summary>
    /// A whole percentage: the detail popup divides the same ExpPercent by 100f for its gauge, so
    /// 45 fills it to 0.45.
    /// </summary>
    public int FrontSkillExpPercent => FrontSkill.ExpPercent;
    /// <summary>
    /// A card may lack a skill. The detail popup tests the same Exists and puts a hyphen where the
    /// level would stand.
    /// </summary>
    public bool HasFrontSkillCard() => FrontSkill.Exists;
    public bool IsMaxFrontSkillLevel() => FrontSkill.IsMaxLevel;

    public int BackSkillMstId => CardMst.back;
    public string BackSkillName => BackSkill.Name;
    public string BackSkillDescription => BackSkill.Description;
    public int BackRoleType => BackSkill.RoleType;
    public int BackSkillSp => BackSkill.Sp;
    public int BackSkillExpPercent => BackSkill.ExpPercent;
    public bool HasBackSkillCard() => BackSkill.Exists;
    public bool IsMaxBackSkillLevel() => BackSkill.IsMaxLevel;

    public int AutoSkillMstId => CardMst.auto;
    public string AutoSkillName => AutoSkill.Name;
    public string AutoSkillDescription => AutoSkill.Description;
    public int AutoRoleType => AutoSkill.RoleType;
    public int AutoSkillSp => AutoSkill.Sp;
    public int AutoSkillExpPercent => AutoSkill.ExpPercent;
    public bool HasAutoSkillCard() => AutoSkill.Exists;
    public bool IsMaxAutoSkillLevel() => AutoSkill.IsMaxLevel;

    public int QuestSkillMstId => CardMst.quest;
    public string QuestSkillName => QuestSkill.Name;
    public string QuestSkillDescription => QuestSkill.Description;
    public int QuestRoleType => QuestSkill.RoleType;
    public int QuestSkillSp => QuestSkill.Sp;
    public int QuestSkillExpPercent => QuestSkill.ExpPercent;
    public bool HasQuestSkillCard() => QuestSkill.Exists;
    public bool IsMaxQuestSkillLevel() => QuestSkill.IsMaxLevel;
}
