/*
 * Holds one stored setting, the upper bound for medal trades.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Item;

public class MedalTradeConfigValue : StoredValueBase
{
    public int maxTradeNum { get; set; }
}
