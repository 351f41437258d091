/*
 * Describes a quest event: its area, level range, period, background and cue. The times can't be
 * null, so one that was never set reads as the first instant of year 1.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestEventMstRecord : CachedRecordBase
{
    public int questEventMstId { get; set; }
    public int questAreaMstId { get; set; }
    public int type { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }
    public int minLevel { get; set; }
    public int maxLevel { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public DateTime createdTime { get; set; }
    public string? worldBackgroundAssetBundleName { get; set; }
    public string? worldBackgroundResourceName { get; set; }
    public string? cueSheetName { get; set; }
    public string? cueName { get; set; }
}
