using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class MissionMstRecord : CachedRecordBase
{
    public int missionMstId { get; set; }
    public int missionUniqueId { get; set; }
    public int missionUniquePriority { get; set; }
    public int missionType { get; set; }
    public int priority { get; set; }
    public string? title { get; set; }
    public string? description { get; set; }
    public int missionTitleMstId { get; set; }
    public int objectType { get; set; } // Duzoru.Config.ObjectType
    public int objectId { get; set; }
    public int num { get; set; }
    public int resetType { get; set; }
    public int resetCycle { get; set; }
    public int conditionsType { get; set; }
    public int conditionsCount { get; set; }
    public int activeView { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
}
