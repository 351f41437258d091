/*
 * Stores one card that a player owns, while CardMstRecord describes the kind of card. The columns
 * are independent: setting exp, for instance, moves neither level nor cardExpPercent, so whoever
 * writes one must write the others too.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Card;

public class CardDataRecord : RecordBase
{
    /// <summary>
    /// Tells two copies of the same card apart; they share cardMstId.
    /// </summary>
    [PrimaryKey] public int cardDataId { get; set; }
    public int cardMstId { get; set; }
    public int userId { get; set; }
    public int level { get; set; }
    /// <summary>
    /// The present ceiling of this copy. CardMstRecord.maxLv counts every limit as broken, so a
    /// maxLv of 80 means 60 before the first break.
    /// </summary>
    public int maxLevel { get; set; }
    public int exp { get; set; }
    public int levelupExp { get; set; }
    /// <summary>
    /// Each of the four skill places has its own level, exp and ceiling here, and its percentage
    /// further down.
    /// </summary>
    public int frontSkillLevel { get; set; }
    public int frontSkillExp { get; set; }
    public int frontSkillMaxLevel { get; set; }
    public int backSkillLevel { get; set; }
    public int backSkillExp { get; set; }
    public int backSkillMaxLevel { get; set; }
    public int autoSkillLevel { get; set; }
    public int autoSkillExp { get; set; }
    public int autoSkillMaxLevel { get; set; }
    public int questSkillLevel { get; set; }
    public int questSkillExp { get; set; }
    public int questSkillMaxLevel { get; set; }
    public int plusAttack { get; set; }
    public int plusMagicAttack { get; set; }
    public int plusDefence { get; set; }
    public int plusMagicDefence { get; set; }
    public int limitBreakCount { get; set; }
    public int status { get; set; }
    public bool isDeck { get; set; }
    public bool isProtect { get; set; }
    public bool isLeaderCard { get; set; }
    public bool isHomeCard { get; set; }
    public int roomItemDataId { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
    public int cardExpPercent { get; set; }
    public int attack { get; set; }
    public int defence { get; set; }
    public int frontSkillExpPercent { get; set; }
    public int backSkillExpPercent { get; set; }
    public int autoSkillExpPercent { get; set; }
    public int questSkillExpPercent { get; set; }
    public int baseMergeCost { get; set; }
    public int baseLimitBreakCost { get; set; }
    public int subDeckAttack { get; set; }
    public int subDeckDefence { get; set; }
    public int subDeckMaxAttack { get; set; }
    public int subDeckMaxDefence { get; set; }
}
