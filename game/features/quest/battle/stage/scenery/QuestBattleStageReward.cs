/*
 * Carries one chest from its drop to its counter. SetupReward must come first, since the type it
 * stores picks the picture and is handed to the callback when the flight ends.
 */
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>A chest: it bounces onto the stage, lies there, and at last flies to its counter.</summary>
public sealed class QuestBattleStageReward : Component
{
    const float moveDuration = 1;

    // by grade, bronze first
    [Authored, ForEach(typeof(QuestRewardType))] List<Sprite> rewardResourceImages = [];
    [Authored(Optional = true)] List<Node?> rewardEffectPrefabs = [];

    [Authored] SpriteRenderer rewardImage = null!, rewardShadowImage = null!;

    public QuestRewardType Type { get; private set; }

    public static Vector3 DropPosition(Vector3 createPosition) => createPosition - new Vector3(0, 2, 0);

    /// <summary>Where a flight bends: off its middle, but within the rectangle that its ends span.</summary>
    public static Vector3 RelayPoint(Vector3 from, Vector3 to)
    {
        // From (0, 0) to (4, 2) the middle is (2, 1) and farthest is 0.25, so the bend lies at
        // most (1, 0.5) * 0.5 on X and 1 on Y away: no farther than (2.5, 2).
        var (middle, span) = ((from + to) / 2, Vector3.Abs(to - from));
        // A level or upright flight would divide by zero below, so it goes straight.
        if (span.X == 0 || span.Y == 0) return middle;
        var farthest = MathF.Min(span.Y / span.X, span.X / span.Y) / 2;
        return middle + new Vector3(span.Y, span.X, 0) * farthest * World.Current.Dice.NextSingle();
    }

    public void SetupReward(QuestRewardType type)
    {
        Type = type;
        // Grades count from 1 and lists from 0. A missing picture throws here, while a missing
        // effect is merely left out.
        rewardImage.Sprite = rewardResourceImages[(int)type - 1];
        rewardEffectPrefabs.ElementAtOrDefault((int)type - 1)?.ShowOn(Node);
    }

    public void Drop() => Node.MoveToWorld(DropPosition(Node.WorldPosition), moveDuration).Ease(Ease.OutBounce);

    public void RemoveShadow() => rewardShadowImage.Enabled = false;

    public void MoveAndDestroy(Vector3 targetPos, Action<QuestRewardType>? callback)
    {
        // A chest collected while still bouncing would otherwise be pulled back by its drop.
        Tween.Stop(Node);
        Node.ScaleTo(Node.Scale / 2, moveDuration).Ease(Ease.InQuart);
        Node.MoveAlongWorld(moveDuration, RelayPoint(Node.WorldPosition, targetPos), targetPos).Ease(Ease.InQuart).OnComplete(() =>
        {
            Node.Destroy(0.1f);
            callback?.Invoke(Type);
        });
    }

    public void SetRewardRender(int order) => rewardImage.Order = order;
    public int GetRewardRender() => rewardImage.Order;
}
