using Duzoru.Model.Common;
using Engine;

namespace Duzoru.View.Common;

/// <summary>What something costs, what the player has of that, and what would be left.</summary>
public sealed class PriceView : Component
{
    [Authored] RewardIcon icon = null!;
    [Authored] Text price = null!;
    [Authored] Text before = null!;
    [Authored] Text after = null!;

    /// <summary>Shown while the player has too little.</summary>
    [Authored] Node lack = null!;

    [Authored] Color enoughColor;
    [Authored] Color lackColor;

    public bool IsAffordable { get; private set; }

    /// <param name="held">Where the caller knows better than the store.</param>
    public void Show(Reward cost, int? held = null)
    {
        var purse = held ?? cost.Held;
        IsAffordable = purse >= cost.Count;
        icon.Show(cost);
        price.Content = cost.Amount;
        before.Content = purse.Grouped();
        after.Content = ((long)purse - cost.Count).Grouped();
        after.Color = IsAffordable ? enoughColor : lackColor;
        lack.Active = !IsAffordable;
    }
}
