using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class ItemMstRecord : CachedRecordBase
{
    public int itemMstId { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }
    public string? noticeDescription { get; set; }
    public int type { get; set; }
    public int effectType { get; set; }
    public int effectValue { get; set; }
    public int effectTime { get; set; }
    public int rarity { get; set; }
    public int canUse { get; set; }
    public int isDisplay { get; set; }
    public int priority { get; set; }
    public int maxNum { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public string? transitionSceneName { get; set; }
    public int transitionSceneTargetId { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
    public DateTime createdTime { get; set; }
}
