/*
 * Describes one event as a cached record, keyed by the look of it on gvgWarmootMstId: its name and
 * texts, the asset bundles for its pictures, the words of its result, and the cue names for its
 * battle sound. It holds data alone.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class GvgWarmootMstRecord : CachedRecordBase
{
    public int gvgWarmootMstId { get; set; }
    public string? eventName { get; set; }
    public string? assetBundleName { get; set; }
    public string? eventText { get; set; }
    public int announceMstId { get; set; }
    public int resultType { get; set; }
    public string? resultTitle { get; set; }
    public string? resultAssetBundleName { get; set; }
    public string? resultText { get; set; }
    public int resultMemberRankingNum { get; set; }
    public string? battleAssetBundleName { get; set; }
    public string? battleCueSheetName { get; set; }
    public string? battleCueName { get; set; }
    public DateTime createdTime { get; set; }
}
