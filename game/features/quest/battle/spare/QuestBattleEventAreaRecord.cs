/*
 * Carries an event area's id, status and attributes; [Ignore] keeps them from becoming SQLite
 * columns.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleEventAreaRecord : RecordBase
{
    [Ignore] public int questAreaMstId { get; set; }
    [Ignore] public int areaStatus { get; set; }
    [Ignore] public int[]? attributes { get; set; }
}
