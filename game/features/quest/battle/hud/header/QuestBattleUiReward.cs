/*
 * Shows a count of rewards and, on each increment, swells the number and adds an effect if one is
 * set. The count field holds the value; the text is only written.
 */
using System.Numerics;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>How many chests of one grade the party has won.</summary>
public sealed class QuestBattleUiReward : Component
{
    [Authored] Text rewardCountText = null!;
    [Authored(Optional = true)] Node? effectPrefab;

    Tween? runningSequence;
    int count;

    public void SetRewardCount(int count) => rewardCountText.Content = $"{this.count = count}";

    [Spare]
    public void ResetCount()
    {
        SetRewardCount(0);
        StopAnimation();
    }

    /// <summary>The number is left at its own size.</summary>
    public void StopAnimation() => runningSequence?.Finish();

    public void IncrementRewardCount()
    {
        SetRewardCount(count + 1);
        // The old tween would pull the scale against the new one, which takes 0.8 seconds in all.
        runningSequence?.Stop();
        var number = rewardCountText.Node;
        runningSequence = new Sequence().Append(number.ScaleTo(new Vector3(1.4f, 1.4f, 1), 0.2f)).Wait(0.3f)
            .Append(number.ScaleTo(1, 0.3f));
        effectPrefab?.Copy(Node);
    }
}
