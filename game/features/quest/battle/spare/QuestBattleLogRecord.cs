/*
 * Keeps a battle's log message in SQLite: the capitalised properties are the columns, and they
 * read and write the ignored lower-case ones, so both names show the same value.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleLogRecord : RecordBase
{
    [Ignore] public int questHistoryId { get; set; }
    [Ignore] public int userId { get; set; }
    [Ignore] public string? message { get; set; }

    // The columns have names of their own.
    [PrimaryKey] public int QuestHistoryId { get => questHistoryId; set => questHistoryId = value; }
    public int UserId { get => userId; set => userId = value; }
    public string? Message { get => message; set => message = value; }
}
