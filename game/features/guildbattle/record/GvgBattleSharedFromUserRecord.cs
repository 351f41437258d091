/*
 * Stores the rank of the enemy each member targets, keyed by userId; Load takes it only from a
 * record of the same user.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.GvgBattle;

// Whom a fellow member aims at.
[Dump]
public class GvgBattleSharedFromUserRecord : RecordBase
{
    [PrimaryKey] public int userId { get; set; }
    public int enemyTargetMemberRank { get; set; }

    public void Load(GvgBattleSharedFromUserRecord? other)
    {
        // A null record compares as unequal and changes nothing.
        if (other?.userId == userId)
            enemyTargetMemberRank = other.enemyTargetMemberRank;
    }
}
