/*
 * Gives an enemy one treasure; several rows may share an enemyDataId.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.QuestBattle;

public class QuestBattleEnemyRewardRecord : RecordBase
{
    public int enemyDataId { get; set; }
    public int treasureType { get; set; }
}
