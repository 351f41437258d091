using LumoCommon.Core.Local;

namespace Duzoru.Data.Card;

// The card that the player chose to grow, one for each way of growing.
public class CardMergeBaseValue : StoredValueBase
{
    public int cardDataId { get; set; }
}

public class CardEvolutionBaseValue : StoredValueBase
{
    public int cardDataId { get; set; }
}

public class CardLimitBreakBaseValue : StoredValueBase
{
    public int cardDataId { get; set; }
}
