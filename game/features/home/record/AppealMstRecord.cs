/*
 * Holds one poster row of the master, which AppealModel wraps and FindOpend filters by time and
 * system.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Mst;

public class AppealMstRecord : CachedRecordBase
{
    [PrimaryKey] public int appealMstId { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public DateTime eventEndTime { get; set; }
    public int priority { get; set; }
    /// <summary>
    /// 0 for all systems, 1 for iPhone, 2 for Android, 3 for any other.
    /// </summary>
    public int osType { get; set; }
    public string? assetBundleName { get; set; }
    public string? resourceName { get; set; }
    public string? title { get; set; }
    public string? body { get; set; }
    public string? transitionSceneName { get; set; }
    public int objectId { get; set; }
    public int intervalDay { get; set; }
}
