/*
 * Holds the tips as master data. No column is marked as key, so storing the same tip again adds a
 * row unless the table is replaced.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class TipsMstRecord : CachedRecordBase
{
    public int tipsMstId { get; set; }
    public string? title { get; set; }
    public string? tips { get; set; }
    public int type { get; set; } // 1 All, 2 Gvg, 3 Quest
    public int rate { get; set; }
    public int qiraMemberMstId { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
}
