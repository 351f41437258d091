using System.Numerics;
using Engine;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>A line of the event's page, which unfolds when its turn has come.</summary>
public sealed class QuestOutBatleEventResultPointList : Component
{
    Tween? unfolding;

    [Authored(Optional = true)] float waitingTime = 0.5f;
    [Authored(Optional = true)] float speed = 0.5f;

    /// <param name="callback">Hears when it begins to unfold.</param>
    public void SetPanelAnim(Action? callback)
    {
        Node.Scale = new(1, 0, 1);
        unfolding = new Sequence().Wait(waitingTime).Call(() => callback?.Invoke())
            .Append(Node.ScaleYTo(1, speed).Ease(Ease.OutExpo)).On(this);
    }

    public void SkipAnimation()
    {
        unfolding?.Stop();
        Node.Scale = Vector3.One;
    }
}
