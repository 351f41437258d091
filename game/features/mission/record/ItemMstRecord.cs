/*
 * Carries one master row of an item: its texts, effect, limits, period and picture. Kinds are
 * plain ints here, and the code that reads them casts them to their enums.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class ItemMstRecord : CachedRecordBase
{
    public int itemMstId { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }
    public string? noticeDescription { get; set; } // a warning below the description
    public int type { get; set; } // BattleConfig.ItemType
    public int effectType { get; set; } // BattleConfig.ItemEffectType
    public int effectValue { get; set; }
    public int effectTime { get; set; } // seconds
    public int rarity { get; set; }
    public int canUse { get; set; }
    public int isDisplay { get; set; }
    public int priority { get; set; }
    public int maxNum { get; set; } // the most that anybody can hold
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    /// <summary>
    /// When this is filled, the item's row shows the button that leads there instead of the one for
    /// use, unless the item is of the Evolve type.
    /// </summary>
    public string? transitionSceneName { get; set; } // where its button leads
    public int transitionSceneTargetId { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
    public DateTime createdTime { get; set; }
}
