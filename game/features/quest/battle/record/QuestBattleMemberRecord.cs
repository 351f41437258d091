/*
 * Stores a battle member, player or enemy, with her looks, figures and targets. A record can start
 * from the data of a member who joins, is then kept current by LoadSituation, and is refreshed by
 * LoadSameMember when she comes back. Each of these hands Take a list of property names, so a new
 * property stays out of an update until its name is added there.
 */
using LumoCommon.Core.Local;
using SQLite;
using Zephan.Records;

namespace Duzoru.Data.QuestBattle;

public class QuestBattleMemberRecord : RecordBase
{
    public int userId { get; set; }
    public string? name { get; set; }
    public int attribute { get; set; }
    public int guildDataId { get; set; }
    public int questEnemyMstId { get; set; } // 0 for a player
    public int roleType { get; set; }
    public int currentCostumeMstId { get; set; }
    public int favoriteQiraMember1 { get; set; }
    public int kind { get; set; }
    public int size { get; set; }
    public int isBoss { get; set; }
    /// <summary>
    /// An enemy at hp 0 in form 1 of 2 still counts as alive in FindBySideIsAlive; in form 2 of 2
    /// it does not.
    /// </summary>
    public int modeType { get; set; } // the form that an enemy has taken, of maxModeChangeNum
    public int maxModeChangeNum { get; set; }
    public int isAi { get; set; }
    public int isAuto { get; set; }
    public int memberRank { get; set; }
    public int hp { get; set; }
    public int questSp { get; set; }
    public int attack { get; set; }
    public int defence { get; set; }
    public int attackEffectLevel { get; set; }
    public int defenceEffectLevel { get; set; }
    public int maxHp { get; set; }
    public int questSpMax { get; set; }
    public int enemyTargetMemberRank { get; set; }
    public int ownTargetMemberRank { get; set; }
    /// <summary>
    /// Set for a member who has left; a search by rank then passes her over.
    /// </summary>
    public bool isRetire { get; set; }
    public int isNoDamage { get; set; }
    public string? skeletonResourceName { get; set; }
    public string? assetBundleName { get; set; }

    /// <summary>
    /// Built from both ids, because a userId alone need not be unique across the sides: user 12 of
    /// guild 2 has the key 12_2.
    /// </summary>
    [PrimaryKey] public string id => $"{userId}_{guildDataId}";

    /// <summary>
    /// SQLite needs a constructor without parameters to build rows, and the one below keeps the
    /// language from supplying it.
    /// </summary>
    public QuestBattleMemberRecord() { }

    public QuestBattleMemberRecord(QuestBattleJoinRoomMemberData joined) => this.Take(joined,
        nameof(attack), nameof(defence), nameof(guildDataId), nameof(currentCostumeMstId), nameof(favoriteQiraMember1),
        nameof(hp), nameof(maxHp), nameof(memberRank), nameof(name), nameof(questSp), nameof(roleType), nameof(userId),
        nameof(modeType));

    /// <summary>
    /// Leaves name, role, rank and side alone; a situation carries figures that change during play.
    /// </summary>
    public void LoadSituation(QuestBattleSituationGuildMemberData? situation) => this.Take(situation,
        nameof(attackEffectLevel), nameof(defenceEffectLevel), nameof(questSp), nameof(questSpMax), nameof(hp), nameof(maxHp),
        nameof(isAi), nameof(isAuto), nameof(modeType), nameof(isNoDamage));

    // The same member came back: it is active again but keeps the form it had.
    public void LoadSameMember(QuestBattleMemberRecord? newer)
    {
        // Without newer data she also stays retired, since the flag is cleared further down.
        if (newer == null) return;
        // userId is not in the list, so the caller must have matched it already, as Regist does.
        this.Take(newer,
            nameof(name), nameof(attribute), nameof(guildDataId), nameof(roleType), nameof(currentCostumeMstId),
            nameof(favoriteQiraMember1), nameof(isAi), nameof(memberRank), nameof(hp), nameof(questSp), nameof(attack),
            nameof(defence), nameof(attackEffectLevel), nameof(defenceEffectLevel), nameof(maxHp), nameof(questSpMax),
            nameof(enemyTargetMemberRank), nameof(ownTargetMemberRank), nameof(isNoDamage), nameof(skeletonResourceName),
            nameof(assetBundleName));
        isRetire = false;
    }
}
