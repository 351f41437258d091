using Duzoru.Model.Common;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgOutBattle;

/// <summary>What the player was paid for the battle. It hides when that was nothing.</summary>
public sealed class GvgOutBattleEarnedPartsView : Component
{
    [Authored] Node row = null!, rewardTemplate = null!;

    public void Init(IEnumerable<Reward> rewards)
    {
        foreach (var reward in rewards) rewardTemplate.Copy(row).Get<RewardIcon>()!.Show(reward);
        Node.Active = row.Children.Count > 0;
    }
}
