using Duzoru.Data.Battle;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>
/// The server tells of a blow before the stage has played it. Its change waits here, and holds the gauge back, until it is seen to land.
/// </summary>
public sealed class HpVariationQueue<T> where T : struct, IHpVariationData
{
    public const int NoIndex = -1;

    const float GaugeTime = 0.2f;

    readonly List<T> eventHpVariationDataList = [];
    readonly Func<Image> gauge;
    readonly Action<int> showHp;

    T lastEventHpVariationData;
    int hpVariationDataIndex;
    Tween? gaugeTween;

    /// <param name="showHp">Told the hit points that a played change leads to, as the gauge sets out for them.</param>
    public HpVariationQueue(Func<Image> gauge, Action<int> showHp)
    {
        (this.gauge, this.showHp) = (gauge, showHp);
        lastEventHpVariationData.Clear();
    }

    /// <summary>The gauge is moving for a change from the queue.</summary>
    public bool InOperationHpVariation { get; private set; }

    /// <summary>As long as this holds, the gauge must not catch up with the model.</summary>
    public bool IsBusy => eventHpVariationDataList.Count > 0 || InOperationHpVariation;

    public int NextIndex() => ++hpVariationDataIndex;

    /// <returns>What to play it by.</returns>
    public int Add(T change)
    {
        eventHpVariationDataList.Add(change);
        return change.Index;
    }

    public void Play(int index, bool smooth)
    {
        if (eventHpVariationDataList.Count == 0) return;
        var place = eventHpVariationDataList.FindIndex(entry => entry.Index == index);
        if (place < 0)
        {
            Log.Warning($"[HpVariation] HpVariationData is not found. index:{index}");
            return;
        }
        var change = eventHpVariationDataList[place];
        eventHpVariationDataList.RemoveAt(place);
        // a later act has been seen already, and this one would take the gauge back in time
        if (change.HistoryId <= lastEventHpVariationData.HistoryId) return;

        var from = InOperationHpVariation ? lastEventHpVariationData.TargetValue : change.FromValue;
        change.SetTargetValue((int)Math.Clamp((long)from + change.ActionValue, 0, Math.Max(change.MaxValue, 0)));
        UpdateHpVariation(change, smooth);
        lastEventHpVariationData = change;
    }

    /// <summary>Takes changes out that will never be played.</summary>
    public void Drop(Predicate<T> isLost) => eventHpVariationDataList.RemoveAll(isLost);

    public void DropAll() => eventHpVariationDataList.Clear();

    /// <summary>Also forgets what was played last.</summary>
    public void Clear()
    {
        DropAll();
        InOperationHpVariation = false;
        lastEventHpVariationData.Clear();
    }

    /// <summary>Takes the place of the move that runs.</summary>
    public Tween MoveGauge(int hp, int maxHp, Ease ease)
    {
        gaugeTween?.Stop();
        InOperationHpVariation = false;
        return gaugeTween = gauge().FillTo((float)hp / Math.Max(maxHp, 1), GaugeTime).Ease(ease);
    }

    public void SetGauge(int hp, int maxHp) => MoveGauge(hp, maxHp, Ease.Linear).Finish();

    void UpdateHpVariation(T change, bool smooth)
    {
        showHp(change.TargetValue);
        if (!smooth)
        {
            SetGauge(change.TargetValue, change.MaxValue);
            Clear();
            return;
        }
        MoveGauge(change.TargetValue, change.MaxValue, Ease.OutCubic).OnComplete(() =>
        {
            if (eventHpVariationDataList.Count == 0) Clear();
            InOperationHpVariation = false;
        });
        InOperationHpVariation = true;
    }
}
