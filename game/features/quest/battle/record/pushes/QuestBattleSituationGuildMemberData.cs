/*
 * Carries a member's figures of the moment. LoadSituation of QuestBattleMemberRecord takes ten of
 * them by name; userId and guildDataId are not among those, so the record must be picked before
 * the call.
 */
namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleSituationGuildMemberData
{
    public int userId { get; set; }
    public int guildDataId { get; set; }
    public int hp { get; set; }
    public int maxHp { get; set; }
    public int questSp { get; set; }
    public int questSpMax { get; set; }
    public int modeType { get; set; }
    public int isAi { get; set; }
    public int isAuto { get; set; }
    public int attackEffectLevel { get; set; }
    public int defenceEffectLevel { get; set; }
    public int enemyTargetMemberRank { get; set; }
    public int ownTargetMemberRank { get; set; }
    public int isNoDamage { get; set; }
}
