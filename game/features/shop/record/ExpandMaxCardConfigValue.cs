/*
 * Holds the stored settings for expanding the card limit: an amount, a ceiling and a price.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Shop;

public class ExpandMaxCardConfigValue : StoredValueBase
{
    public int expandMaxCardNum { get; set; }
    public int maxCardNumLimit { get; set; } // no expansion goes beyond it
    public int expandMaxCardPrice { get; set; }
}
