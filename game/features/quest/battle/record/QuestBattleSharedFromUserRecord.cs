/*
 * Stores the rank a fellow player aims at, one row per user.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.QuestBattle;

// Whom a fellow player aims at.
public class QuestBattleSharedFromUserRecord : RecordBase
{
    [PrimaryKey] public int userId { get; set; }
    public int enemyTargetMemberRank { get; set; }

    public void Load(QuestBattleSharedFromUserRecord? other)
    {
        // A null record yields null here, which equals no userId, so nothing changes.
        if (other?.userId == userId)
            enemyTargetMemberRank = other.enemyTargetMemberRank;
    }
}
