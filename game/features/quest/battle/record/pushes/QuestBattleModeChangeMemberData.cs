/*
 * Carries the full state of a character after a change of form: identity, looks, figures and
 * targets. Unlike the situation data, it also brings what a new form can alter for good, such as
 * attribute, attack, defence and resource.
 */
namespace Duzoru.Data.QuestBattle;

// A character that changed its form, with its new figures.
[Dump]
public class QuestBattleModeChangeMemberData
{
    public int userId { get; set; }
    public string? name { get; set; }
    public int guildDataId { get; set; }
    public int questEnemyMstId { get; set; }
    public int roleType { get; set; }
    public int currentCostumeMstId { get; set; }
    /// <summary>
    /// Spelled without the 1 that the member record has, so a copy by name would not pair the two.
    /// </summary>
    public int favoriteQiraMember { get; set; }
    public int attribute { get; set; }
    public int kind { get; set; }
    public int size { get; set; }
    public int isBoss { get; set; }
    public int modeType { get; set; }
    public int maxModeChangeNum { get; set; }
    public int isNoDamage { get; set; }
    public int memberRank { get; set; }
    public int attack { get; set; }
    public int defence { get; set; }
    public int hp { get; set; }
    public int questSp { get; set; }
    public int maxHp { get; set; }
    public int questSpMax { get; set; }
    public int isAi { get; set; }
    public int attackEffectLevel { get; set; }
    public int defenceEffectLevel { get; set; }
    public int enemyTargetMemberRank { get; set; }
    public int ownTargetMemberRank { get; set; }
    public string? resourceName { get; set; }
}
