/*
 * Stores one row per member of the battle, keyed by userId, from name and guild to hit points and
 * targets. LoadSituation refreshes the part that moves during the battle.
 */
using LumoCommon.Core.Local;
using SQLite;
using Zephan.Records;

namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleGuildMemberRecord : RecordBase
{
    [PrimaryKey] public int userId { get; set; }
    public string? name { get; set; }
    public int guildDataId { get; set; }
    public int jobMstId { get; set; }
    public int roleType { get; set; }
    public int isAi { get; set; }
    public int isAuto { get; set; }
    public int aiModeStatus { get; set; } // 0 normal, 1 saving up skill points
    public int isParticipating { get; set; }
    /// <summary>
    /// 1 is the front and 2 the back. A situation doesn't carry it, so LoadSituation leaves a
    /// change of places unnoticed.
    /// </summary>
    public int partySequence { get; set; } // PartySequenceType
    public int memberRank { get; set; }
    public int hp { get; set; }
    public int gvgSp { get; set; }
    public int attack { get; set; }
    public int defence { get; set; }
    public int attackEffectLevel { get; set; }
    public int defenceEffectLevel { get; set; }
    public int cardBonusEffectLevel { get; set; }
    public int useArtMstId { get; set; }
    public int maxHp { get; set; }
    public int gvgSpMax { get; set; }
    public int enemyTargetMemberRank { get; set; }
    public int ownTargetMemberRank { get; set; }
    public int currentCostumeMstId { get; set; }
    public int favoriteQiraMember { get; set; }
    public DateTime nextAiActivateTime { get; set; }

    /// <summary>
    /// Takes just the properties named here, so a new one needs the same name in the situation data
    /// and an entry in this list. The user ids aren't compared here: the caller has to pair the
    /// record with its own situation.
    /// </summary>
    public void LoadSituation(GvgBattleSituationGuildMemberData? situation) => this.Take(situation,
        nameof(attackEffectLevel), nameof(defenceEffectLevel), nameof(cardBonusEffectLevel), nameof(enemyTargetMemberRank),
        nameof(gvgSp), nameof(gvgSpMax), nameof(hp), nameof(maxHp), nameof(isAi), nameof(isAuto), nameof(aiModeStatus),
        nameof(isParticipating), nameof(ownTargetMemberRank), nameof(nextAiActivateTime));
}
