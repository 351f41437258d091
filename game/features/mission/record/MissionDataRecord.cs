/*
 * Holds one stored row of a user's mission progress; missionUniqueId ties it to a chain and
 * missionMstId to the step reached in it.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Mission;

public class MissionDataRecord : RecordBase
{
    [PrimaryKey] public int missionDataId { get; set; }
    public int missionMstId { get; set; }
    public int missionUniqueId { get; set; }
    public int userId { get; set; }
    public DateTime resetTime { get; set; }
    public int count { get; set; }
    public int status { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
