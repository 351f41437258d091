/*
 * Describes a job: its highest level, category and bonus, and the names of its resources.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class JobMstRecord : CachedRecordBase
{
    public int jobMstId { get; set; }
    public string? name { get; set; }
    public int maxLevel { get; set; }
    /// <summary>
    /// Kept as a plain int, so a value outside these three is not refused.
    /// </summary>
    public int category { get; set; } // 0 None, 1 Intercept, 2 Assist
    public string? levelBonus { get; set; }
    public int bonusType { get; set; }
    public int bonusValue { get; set; }
    public int priority { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
}
