/*
 * Describes when a quest area is scheduled, with separate pairs of bounds for dates, times and
 * daily times.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestScheduleMstRecord : CachedRecordBase
{
    public int questScheduleMstId { get; set; }
    public int questAreaMstId { get; set; }
    public int priority { get; set; }
    public int type { get; set; }
    public int dayOfWeek { get; set; }
    public DateTime startDate { get; set; }
    public DateTime endDate { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public DateTime everydayStartTime { get; set; }
    public DateTime everydayEndTime { get; set; }
    /// <summary>
    /// A number and not a bool, so conditions have to compare it.
    /// </summary>
    public int isGuerrilla { get; set; }
    public DateTime createdTime { get; set; }
}
