/*
 * Names one boost item by its master id, the primary key.
 */
using SQLite;

namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleBoostItemData
{
    [PrimaryKey] public int effectItemMstId { get; set; }
}
