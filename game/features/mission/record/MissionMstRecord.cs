using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class MissionMstRecord : CachedRecordBase
{
    public int missionMstId { get; set; }
    public int missionUniqueId { get; set; } // the chain
    public int missionUniquePriority { get; set; } // the step of it
    public int missionType { get; set; } // 1 event, 2 main, 3 daily
    public int priority { get; set; } // the highest is listed first
    public string? title { get; set; }
    public string? description { get; set; }
    public int missionTitleMstId { get; set; } // the heading above it; 0 for none
    public int objectType { get; set; } // Duzoru.Config.ObjectType
    public int objectId { get; set; }
    public int num { get; set; }
    public int resetType { get; set; }
    public int resetCycle { get; set; }
    public int conditionsType { get; set; } // what is counted; mission.csv has the list
    public int conditionsCount { get; set; }
    public int activeView { get; set; } // 0 for one that counts unseen
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
}
