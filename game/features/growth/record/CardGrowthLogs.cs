/*
 * Carries the before and after figures of a finished merge and a finished limit break as plain
 * data, with no logic or checks. The two classes share no base, so a figure that both need must be
 * added to each. They run alike through the card's own level and then the front, back, auto and
 * quest skills. Only their last members differ: a merge tells of a great success, a limit break of
 * the new count.
 */
namespace Duzoru.Data.Card;

// What a merge changed, as the server counted it.
public class CardMergeLogData
{
    /// <summary>
    /// An int, so no fraction of a percent is kept; a property that is never filled reads 0, just
    /// like a real zero.
    /// </summary>
    public int beforeExpPercent { get; set; }
    public int afterExpPercent { get; set; }
    public int beforeExp { get; set; }
    public int afterExp { get; set; }
    public int beforeLevel { get; set; }
    public int afterLevel { get; set; }
    /// <summary>
    /// Only the highest level afterwards is kept, here and for the skills. The one before has to
    /// come from the card itself, as the cut-ins take it from the base card's model.
    /// </summary>
    public int afterMaxLevel { get; set; }
    public int beforeFrontSkillExp { get; set; }
    public int afterFrontSkillExp { get; set; }
    public int beforeFrontSkillLevel { get; set; }
    public int afterFrontSkillLevel { get; set; }
    public int afterFrontSkillMaxLevel { get; set; }
    public int beforeBackSkillExp { get; set; }
    public int afterBackSkillExp { get; set; }
    public int beforeBackSkillLevel { get; set; }
    public int afterBackSkillLevel { get; set; }
    public int afterBackSkillMaxLevel { get; set; }
    public int beforeAutoSkillExp { get; set; }
    public int afterAutoSkillExp { get; set; }
    public int beforeAutoSkillLevel { get; set; }
    public int afterAutoSkillLevel { get; set; }
    public int afterAutoSkillMaxLevel { get; set; }
    public int beforeQuestSkillExp { get; set; }
    public int afterQuestSkillExp { get; set; }
    public int beforeQuestSkillLevel { get; set; }
    public int afterQuestSkillLevel { get; set; }
    public int afterQuestSkillMaxLevel { get; set; }
    public int costMoney { get; set; }
    public int medalCount { get; set; }
    public bool isMergeGreatSuccess { get; set; }
}

// What a limit break changed.
public class CardLimitBreakLogData
{
    public int beforeExpPercent { get; set; }
    public int afterExpPercent { get; set; }
    public int beforeExp { get; set; }
    public int afterExp { get; set; }
    public int beforeLevel { get; set; }
    public int afterLevel { get; set; }
    public int afterMaxLevel { get; set; }
    public int beforeFrontSkillExp { get; set; }
    public int afterFrontSkillExp { get; set; }
    public int beforeFrontSkillLevel { get; set; }
    public int afterFrontSkillLevel { get; set; }
    public int afterFrontSkillMaxLevel { get; set; }
    public int beforeBackSkillExp { get; set; }
    public int afterBackSkillExp { get; set; }
    public int beforeBackSkillLevel { get; set; }
    public int afterBackSkillLevel { get; set; }
    public int afterBackSkillMaxLevel { get; set; }
    public int beforeAutoSkillExp { get; set; }
    public int afterAutoSkillExp { get; set; }
    public int beforeAutoSkillLevel { get; set; }
    public int afterAutoSkillLevel { get; set; }
    public int afterAutoSkillMaxLevel { get; set; }
    public int beforeQuestSkillExp { get; set; }
    public int afterQuestSkillExp { get; set; }
    public int beforeQuestSkillLevel { get; set; }
    public int afterQuestSkillLevel { get; set; }
    public int afterQuestSkillMaxLevel { get; set; }
    public int costMoney { get; set; }
    public int medalCount { get; set; }
    /// <summary>
    /// A total and not a step: going from 2 to 3 is held as 3.
    /// </summary>
    public int afterLimitBreakCount { get; set; }
}
