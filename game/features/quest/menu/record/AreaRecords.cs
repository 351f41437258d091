/*
 * Holds the player's progress by map and area. AreaMapListRecord nests its areas, so an
 * AreaListRecord names no map of its own, while EventAreaListRecord is flat and carries the map's
 * id itself.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.QuestOutBattle;

public class AreaMapListRecord : RecordBase
{
    public int questMapMstId { get; set; }
    public int progress { get; set; }
    /// <summary>
    /// May be null; OpenMaps reads that as a map without areas.
    /// </summary>
    public AreaListRecord[]? areaList { get; set; }
}

public class AreaListRecord : RecordBase
{
    public int questAreaMstId { get; set; }
    public int clearCount { get; set; }
    public int totalCount { get; set; }
    public int areaStatus { get; set; }
    public bool questCampaign { get; set; }
}

public class EventAreaListRecord : RecordBase
{
    public int questMapMstId { get; set; }
    public int questAreaMstId { get; set; }
    public int areaStatus { get; set; }
    public bool questCampaign { get; set; }
    public int totalCount { get; set; }
    public int clearCount { get; set; }
}
