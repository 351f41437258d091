/*
 * Gives one layer of an animator the weight, and finds that layer again.
 */
using Engine;

namespace Duzoru.Util.Extensions;

public static class AnimatorExtension
{
    /// <summary>One layer counts, all others don't.</summary>
    public static void SetTargetLayerWeight(this Animator animator, int layer, int weight)
    {
        for (var i = 0; i < animator.LayerCount; i++) animator.SetWeight(i, i == layer ? weight : 0);
    }

    public static int GetTargetLayerWeight(this Animator animator)
    {
        // Layer 0 is the answer when no weight is above 0. On a tie the lowest wins: 0, 1, 1 gives
        // 1.
        var (heaviest, best) = (0, 0f);
        for (var i = 0; i < animator.LayerCount; i++)
            if (animator.GetWeight(i) > best) (heaviest, best) = (i, animator.GetWeight(i));
        return heaviest;
    }
}
