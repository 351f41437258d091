/*
 * Stores one line of the battle's history, keyed by gvgHistoryId, with its user, text and time.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleHistoryRecord : RecordBase
{
    [PrimaryKey] public int gvgHistoryId { get; set; }
    public int isOwnGuild { get; set; }
    public int userId { get; set; }
    public string? readableText { get; set; }
    public DateTime actTime { get; set; }
}
