/*
 * Holds one job of one user as a database row, with its level and experience.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Job;

public class JobDataRecord : RecordBase
{
    /// <summary>
    /// The table's key: two rows can't share an id.
    /// </summary>
    [PrimaryKey] public int jobDataId { get; set; }
    public int userId { get; set; }
    public int jobMstId { get; set; }
    public int level { get; set; }
    public int exp { get; set; }
    public int isDeleted { get; set; } // 0 or 1: the server sends a number here
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
    public int levelUpExp { get; set; }
}
