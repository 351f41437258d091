/*
 * Pairs the skill row of each of a card's four places with the level, maximum level and experience
 * percentage from the player's record. Nothing is kept here: each access builds a new CardSkill
 * from what the record holds at that moment. The single values further down are read through the
 * same four properties, so both ways give the same answer.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.Skill;

namespace Duzoru.Model.Card;

// Whoever treats the four places alike takes a CardSkill; whoever means one of them finds it by name below.
public sealed partial class CardModel
{
    /// <summary>
    /// The row may be null, and for a card without an owner the numbers come from the empty record.
    /// IsMaxStatus therefore asks whether a skill exists before it looks at its level.
    /// </summary>
    public CardSkill FrontSkill => new(frontSkillMstRecord, data.frontSkillLevel, data.frontSkillMaxLevel, data.frontSkillExpPercent);
    public CardSkill BackSkill => new(backSkillMstRecord, data.backSkillLevel, data.backSkillMaxLevel, data.backSkillExpPercent);
    public CardSkill AutoSkill => new(autoSkillMstRecord, data.autoSkillLevel, data.autoSkillMaxLevel, data.autoSkillExpPercent);
    public CardSkill QuestSkill => new(questSkillMstRecord, data.questSkillLevel, data.questSkillMaxLevel, data.questSkillExpPercent);

    /// <summary>In the order of <see cref="SkillCategory"/>.</summary>
    public CardSkill[] Skills => [FrontSkill, BackSkill, AutoSkill, QuestSkill];

    /// <summary>
    /// There is no error for an unexpected category: whatever isn't front, back or auto gives the
    /// quest skill.
    /// </summary>
    public CardSkill GetSkill(SkillCategory category) => category switch
    {
        SkillCategory.Front => FrontSkill,
        SkillCategory.Back => BackSkill,
        SkillCategory.Auto => AutoSkill,
        _ => QuestSkill,
    };

    public SkillMstRecord? FrontSkillMst => FrontSkill.Mst;
    public int FrontSkillLevel => FrontSkill.Level;
    public int FrontSkillMaxLevel => FrontSkill.MaxLevel;

    public SkillMstRecord? BackSkillMst => BackSkill.Mst;
    public int BackSkillLevel => BackSkill.Level;
    public int BackSkillMaxLevel => BackSkill.MaxLevel;

    public SkillMstRecord? AutoSkillMst => AutoSkill.Mst;
    public int AutoSkillLevel => AutoSkill.Level;
    public int AutoSkillMaxLevel => AutoSkill.MaxLevel;

    public SkillMstRecord? QuestSkillMst => QuestSkill.Mst;
    public int QuestSkillLevel => QuestSkill.Level;
    public int QuestSkillMaxLevel => QuestSkill.MaxLevel;
}
