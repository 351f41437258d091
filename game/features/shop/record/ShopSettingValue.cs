/*
 * Holds one stored flag about the shop, false until it is set.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Shop;

public class ShopSettingValue : ExcludeDeleteStoredValueBase
{
    public bool isWatchShop { get; set; }
}
