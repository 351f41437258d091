/*
 * Logs name changes under a number of their own, so that several changes by one userId stay side
 * by side.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.User;

public class UserNameChangeLogRecord : RecordBase
{
    [PrimaryKey] public int userNameChangeLogId { get; set; }
    public int userId { get; set; }
    public string? fromName { get; set; }
    public string? toName { get; set; }
    public DateTime createdTime { get; set; }
}
