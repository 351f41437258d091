using Duzoru.Data.Mst;
using Duzoru.Model.Skill;

namespace Duzoru.Model.Card;

// Whoever treats the four places alike takes a CardSkill; whoever means one of them finds it by name below.
public sealed partial class CardModel
{
    public CardSkill FrontSkill => new(frontSkillMstRecord, data.frontSkillLevel, data.frontSkillMaxLevel, data.frontSkillExpPercent);
    public CardSkill BackSkill => new(backSkillMstRecord, data.backSkillLevel, data.backSkillMaxLevel, data.backSkillExpPercent);
    public CardSkill AutoSkill => new(autoSkillMstRecord, data.autoSkillLevel, data.autoSkillMaxLevel, data.autoSkillExpPercent);
    public CardSkill QuestSkill => new(questSkillMstRecord, data.questSkillLevel, data.questSkillMaxLevel, data.questSkillExpPercent);

    /// <summary>In the order of <see cref="SkillCategory"/>.</summary>
    public CardSkill[] Skills => [FrontSkill, BackSkill, AutoSkill, QuestSkill];

    public CardSkill GetSkill(SkillCategory category) => category switch
    {
        SkillCategory.Front => FrontSkill,
        SkillCategory.Back => BackSkill,
        SkillCategory.Auto => AutoSkill,
        _ => QuestSkill,
    };

    public int FrontSkillMstId => CardMst.front;
    public SkillMstRecord? FrontSkillMst => FrontSkill.Mst;
    public string FrontSkillName => FrontSkill.Name;
    public string FrontSkillDescription => FrontSkill.Description;
    public int FrontRoleType => FrontSkill.RoleType;
    public int FrontSkillSp => FrontSkill.Sp;
    public int FrontSkillLevel => FrontSkill.Level;
    public int FrontSkillMaxLevel => FrontSkill.MaxLevel;
    public int FrontSkillExpPercent => FrontSkill.ExpPercent;
    public bool HasFrontSkillCard() => FrontSkill.Exists;
    public bool IsMaxFrontSkillLevel() => FrontSkill.IsMaxLevel;

    public int BackSkillMstId => CardMst.back;
    public SkillMstRecord? BackSkillMst => BackSkill.Mst;
    public string BackSkillName => BackSkill.Name;
    public string BackSkillDescription => BackSkill.Description;
    public int BackRoleType => BackSkill.RoleType;
    public int BackSkillSp => BackSkill.Sp;
    public int BackSkillLevel => BackSkill.Level;
    public int BackSkillMaxLevel => BackSkill.MaxLevel;
    public int BackSkillExpPercent => BackSkill.ExpPercent;
    public bool HasBackSkillCard() => BackSkill.Exists;
    public bool IsMaxBackSkillLevel() => BackSkill.IsMaxLevel;

    public int AutoSkillMstId => CardMst.auto;
    public SkillMstRecord? AutoSkillMst => AutoSkill.Mst;
    public string AutoSkillName => AutoSkill.Name;
    public string AutoSkillDescription => AutoSkill.Description;
    public int AutoRoleType => AutoSkill.RoleType;
    public int AutoSkillSp => AutoSkill.Sp;
    public int AutoSkillLevel => AutoSkill.Level;
    public int AutoSkillMaxLevel => AutoSkill.MaxLevel;
    public int AutoSkillExpPercent => AutoSkill.ExpPercent;
    public bool HasAutoSkillCard() => AutoSkill.Exists;
    public bool IsMaxAutoSkillLevel() => AutoSkill.IsMaxLevel;

    public int QuestSkillMstId => CardMst.quest;
    public SkillMstRecord? QuestSkillMst => QuestSkill.Mst;
    public string QuestSkillName => QuestSkill.Name;
    public string QuestSkillDescription => QuestSkill.Description;
    public int QuestRoleType => QuestSkill.RoleType;
    public int QuestSkillSp => QuestSkill.Sp;
    public int QuestSkillLevel => QuestSkill.Level;
    public int QuestSkillMaxLevel => QuestSkill.MaxLevel;
    public int QuestSkillExpPercent => QuestSkill.ExpPercent;
    public bool HasQuestSkillCard() => QuestSkill.Exists;
    public bool IsMaxQuestSkillLevel() => QuestSkill.IsMaxLevel;
}
