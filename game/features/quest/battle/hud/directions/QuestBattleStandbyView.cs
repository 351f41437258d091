using System.Collections;
using System.Numerics;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>A countdown among the directions. At zero it ends the one that is playing.</summary>
public sealed class QuestBattleStandbyView : Component
{
    const float HalfSweep = 0.5f;

    /// <summary>From 1 upwards.</summary>
    [Authored] Node[] numbers = [];

    [Authored] Image circleAnimeImage = null!;

    /// <summary>Takes the place of one that runs.</summary>
    public void StartCountdown(int second)
    {
        StopRoutines();
        ClearNumber();
        Run(Countdown(second));
    }

    public void ClearNumber() => Array.ForEach(numbers, static number => number.Active = false);

    IEnumerator Countdown(int second)
    {
        for (var nowCount = second; nowCount > 0; nowCount--)
        {
            if (nowCount < second) ShowNumber(nowCount);
            Sweep();
            yield return Wait.Seconds(1);
        }
        Node.FindUp<QuestBattleDirectionContainerView>()?.EndDirection();
        Node.Active = false;
    }

    void ShowNumber(int count)
    {
        ClearNumber();
        var number = numbers[Math.Min(count, numbers.Length) - 1];
        (number.Active, number.Scale) = (true, Vector3.One);
        if (count <= numbers.Length) number.ScaleTo(1.2f, 1);
    }

    /// <summary>Mirrored while it empties, the ring seems to go on in the same direction.</summary>
    void Sweep()
    {
        var ring = circleAnimeImage;
        Tween.Stop(ring.Node);
        (ring.Node.Scale, ring.FillAmount) = (Vector3.One, 0);
        new Sequence()
            .Append(ring.FillTo(1, HalfSweep).Ease(Ease.InOutQuart).OnComplete(() => ring.Node.Scale = new Vector3(-1, 1, 1)))
            .Append(ring.FillTo(0, HalfSweep).Ease(Ease.InOutQuart));
    }
}
