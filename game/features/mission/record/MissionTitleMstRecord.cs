/*
 * Carries one heading with its period; missions point to it by missionTitleMstId.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class MissionTitleMstRecord : CachedRecordBase
{
    public int missionTitleMstId { get; set; }
    public string? title { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
}
