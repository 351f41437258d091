/*
 * Drops chests around a fallen enemy and later sends them one by one to their counters. The node's
 * children are the only record of the chests, so placing, drawing order and collecting all read
 * them afresh. Init has to come first, as it supplies the counters and the lowest drawing order.
 * Create and CollectAll run as routines and share the dropping count, which keeps collecting from
 * starting in the middle of a drop.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.Common;
using Duzoru.Manager.QuestBattle;
using Engine;
using LumoCommon;

namespace Duzoru.View.QuestBattle;

/// <summary>The chests that lie on the stage, which are its children.</summary>
public sealed class QuestBattleStageRewardList : SceneSingleton<QuestBattleStageRewardList>
{
    const float minDistanceEachReward = 0.5f, maxDistanceFromPosition = 1.5f, durationRewardPop = 0.3f, CollectInterval = 0.1f;
    const int maxRetryCreateCounter = 6;

    [Authored] QuestBattleStageReward questBattleStageRewardPrefab = null!;

    List<Vector3> counters = [];
    int baseRenderOrder, dropping;

    List<QuestBattleStageReward> Chests => [.. Node.Children.Select(child => child.Get<QuestBattleStageReward>()!)];

    /// <param name="viewportPositions">Where the three counters are seen, bronze first.</param>
    public void Init(IEnumerable<Vector3> viewportPositions)
    {
        counters = [.. viewportPositions];
        baseRenderOrder = questBattleStageRewardPrefab.GetRewardRender();
    }

    public void Create(IEnumerable<QuestRewardType> types, Vector3 position)
    {
        Run(Steps());

        IEnumerator Steps()
        {
            // A count and not a flag, because several drops can overlap; it falls only after the
            // pause that follows the last chest.
            dropping++;
            foreach (var type in types)
            {
                CreateSingle(type, position);
                yield return Wait.Seconds(durationRewardPop);
            }
            dropping--;
        }
    }

    public void CreateSingle(QuestRewardType type, Vector3 enemyPosition)
    {
        var start = FreePlace(enemyPosition);
        var chest = questBattleStageRewardPrefab.Node.Copy(Node).Get<QuestBattleStageReward>()!;
        // Drop reckons its landing from the current place, so the chest must be placed before it.
        chest.Node.WorldPosition = start;
        chest.SetupReward(type);
        chest.Drop();
    }

    /// <param name="eachAction">As each chest arrives.</param>
    public void CollectAll(Action<QuestRewardType>? eachAction, Action? lastAction)
    {
        Run(Steps());

        IEnumerator Steps()
        {
            // a chest that came after the others had left would never be fetched, and be waited for
            while (dropping > 0) yield return null;
            // A chest in flight is still a child, so this set keeps it from being sent twice.
            var collected = new HashSet<QuestBattleStageReward>();
            // Goes on after the last chest has been sent, until all are destroyed, so lastAction
            // comes after the flights. With no chests it is called at once.
            while (Chests is { Count: > 0 } chests)
            {
                if (chests.Find(chest => !collected.Contains(chest)) is { } next)
                {
                    collected.Add(next);
                    next.RemoveShadow();
                    next.MoveAndDestroy(CounterOf(next.Type), type => Arrive(type, eachAction));
                }
                yield return Wait.Seconds(CollectInterval);
            }
            lastAction?.Invoke();
        }
    }

    /// <summary>A chest that lies lower covers one that lies higher.</summary>
    protected override void OnFrame()
    {
        if (Node.Children.Count < 2) return;
        var order = baseRenderOrder;
        // With a base of 10, chests at heights 1 and -1 get 10 and 11, so the lower one is drawn
        // in front.
        foreach (var chest in Chests.OrderByDescending(chest => chest.Node.WorldPosition.Y)) chest.SetRewardRender(order++);
    }

    static void Arrive(QuestRewardType type, Action<QuestRewardType>? eachAction)
    {
        BattleSounds.Play(sounds => sounds.SeGetReward);
        eachAction?.Invoke(type);
    }

    /// <summary>
    /// Worked out when the chest leaves, because the counters are kept as viewport positions. A
    /// type without a counter falls back to the viewport's zero point.
    /// </summary>
    Vector3 CounterOf(QuestRewardType type) =>
        CameraManager.Instance.BackSpriteCamera!.ToWorld(counters.ElementAtOrDefault((int)type - 1)) with { Z = 0 };

    Vector3 FreePlace(Vector3 around)
    {
        for (var retries = 0; ; retries++)
        {
            var (sin, cos) = MathF.SinCos(World.Dice.NextSingle() * MathF.Tau);
            // The 2 added here is what DropPosition takes off again, so the landing lies within
            // 1.5 of the enemy.
            var start = around + new Vector3(cos, sin, 0) * World.Dice.NextSingle() * maxDistanceFromPosition + new Vector3(0, 2, 0);
            var landing = QuestBattleStageReward.DropPosition(start);
            if (Node.Children.All(chest => Vector3.Distance(chest.WorldPosition, landing) > minDistanceEachReward)) return start;
            // Retries 0 to 6 make seven tries at most; the last place is then taken even if it is
            // crowded, so a full stage can't hang the loop.
            if (retries < maxRetryCreateCounter) continue;
            Log.Warning("Cant Calc Create Reward Position More");
            return start;
        }
    }
}
