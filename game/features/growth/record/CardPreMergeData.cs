/*
 * Carries only the outcome of a planned merge, for the card's level, its four skills, attack,
 * defence and the cost. There are no values from before, so a comparison has to take those from
 * the card.
 */
namespace Duzoru.Data.Card;

// What a merge would lead to, before the player agrees to it.
public class CardPreMergeData
{
    /// <summary>
    /// Also an outcome, although like the skill values it lacks the "after" of its neighbours.
    /// </summary>
    public int level { get; set; }
    public int afterExp { get; set; }
    public int afterLevelupExp { get; set; }
    public int frontSkillExp { get; set; }
    public int frontSkillLevel { get; set; }
    public int backSkillExp { get; set; }
    public int backSkillLevel { get; set; }
    public int autoSkillExp { get; set; }
    public int autoSkillLevel { get; set; }
    public int questSkillExp { get; set; }
    public int questSkillLevel { get; set; }
    public int afterExpPercent { get; set; }
    public int frontSkillExpPercent { get; set; }
    public int backSkillExpPercent { get; set; }
    public int autoSkillExpPercent { get; set; }
    public int questSkillExpPercent { get; set; }
    public int costMoney { get; set; }
    public int afterAttack { get; set; }
    public int afterDefence { get; set; }
}
