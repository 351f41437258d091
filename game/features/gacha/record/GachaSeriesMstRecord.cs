/*
 * Holds the master data of a series. GachaSeriesModel wraps it, turns null texts into empty ones
 * and casts viewType to its enum.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class GachaSeriesMstRecord : CachedRecordBase
{
    public int gachaSeriesMstId { get; set; }
    public int gachaGroupId { get; set; }
    public int viewType { get; set; } // 0 None, 1 Normal, 2 Birthday, 3 MultiSimpleView, 4 SimpleView
    public int badgeType { get; set; }
    /// <summary>
    /// May hold "#NAME#", which GachaWords.NameOf replaces with the member's name for a birthday
    /// offer.
    /// </summary>
    public string? name { get; set; }
    public string? description { get; set; }
    public string? noticeMessage { get; set; }
    public int priority { get; set; }
    public string? announceUrl { get; set; }
    public string? seriesResourceName { get; set; }
    public string? pickupFirstResourceName { get; set; }
    public string? pickupFirstResourceAssetBundleName { get; set; }
}
