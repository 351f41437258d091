/*
 * Carries the forecast of a limit break as one flat record: the card's level and experience, the
 * four skills, the cost and the highest attack and defence values. It repeats the figures of
 * CardLimitBreakLogData without sharing a type with it, so the two have to be kept in step by
 * hand. Beyond those it adds the stat limits and a percentage of experience for each skill.
 * Nothing is computed or checked here, and a number that isn't filled stays 0.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Card;

// What a limit break would change, before the player agrees to it.
public class CardPreLimitBreakLogDataRecord : RecordBase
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
    /// These four have no "before" in their names but are the other half of the afterMax values
    /// below; the gain is the difference, so 900 and 1000 mean 100 more.
    /// </summary>
    public int maxAttack { get; set; }
    public int maxMagicAttack { get; set; }
    public int maxDefence { get; set; }
    public int maxMagicDefence { get; set; }
    public int afterMaxAttack { get; set; }
    public int afterMaxMagicAttack { get; set; }
    public int afterMaxDefence { get; set; }
    public int afterMaxMagicDefence { get; set; }
    public int beforeFrontSkillExpPercent { get; set; }
    public int afterFrontSkillExpPercent { get; set; }
    public int beforeBackSkillExpPercent { get; set; }
    public int afterBackSkillExpPercent { get; set; }
    public int beforeAutoSkillExpPercent { get; set; }
    public int afterAutoSkillExpPercent { get; set; }
    public int beforeQuestSkillExpPercent { get; set; }
    public int afterQuestSkillExpPercent { get; set; }
    public int afterLimitBreakCount { get; set; }
}
