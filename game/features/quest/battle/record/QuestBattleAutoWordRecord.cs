/*
 * Holds a user's automatic message as a stored row keyed by userId, and the same three fields as
 * plain data.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.QuestBattle;

public class QuestBattleAutoWordRecord : RecordBase
{
    [PrimaryKey] public int userId { get; set; }
    public int autoWordType { get; set; }
    public string? message { get; set; }
}

[Dump]
public class QuestBattleAutoWardData
{
    public int userId { get; set; }
    public int autoWordType { get; set; }
    public string? message { get; set; }
}
