/*
 * Carries one member's state in a situation. GvgBattleGuildMemberRecord.LoadSituation takes values
 * from it by property name, so a renamed property would no longer match.
 */
namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleSituationGuildMemberData
{
    public int userId { get; set; }
    public int guildDataId { get; set; }
    public int memberRank { get; set; }
    public int modeType { get; set; }
    public int hp { get; set; }
    public int maxHp { get; set; }
    public int gvgSp { get; set; }
    public int gvgSpMax { get; set; }
    /// <summary>
    /// Like modeType and isNoDamage, the quest points have no counterpart in the member record and
    /// aren't taken over.
    /// </summary>
    public int questSp { get; set; }
    public int questSpMax { get; set; }
    public int isAi { get; set; }
    public int isAuto { get; set; }
    public int aiModeStatus { get; set; }
    public DateTime nextAiActivateTime { get; set; }
    public int isNoDamage { get; set; }
    public int isParticipating { get; set; }
    public int attackEffectLevel { get; set; }
    public int defenceEffectLevel { get; set; }
    public int cardBonusEffectLevel { get; set; }
    public int enemyTargetMemberRank { get; set; }
    public int ownTargetMemberRank { get; set; }
}
