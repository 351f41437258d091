using Duzoru.Data.QuestBattle;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.View.QuestBattle;

// The server tells of a blow before the stage has played it. Its change waits here, and holds the gauge back, until it is seen to land.
public abstract partial class QuestCharacterStatusPartsViewBase
{
    const float GaugeTime = 0.2f;

    readonly List<QuestBattleHpVariationData> eventHpVariationDataList = [];

    QuestBattleHpVariationData lastEventHpVariationData = new(-1, -1, 0, 0, 0, DateTime.MinValue);
    int hpVariationDataIndex;
    Tween? gaugeTween;

    /// <summary>The gauge is moving for a change from the queue.</summary>
    bool inOperationHpVariation;

    protected int LastHpValue { get; private set; }

    public bool IsWaitUpdateHpVariation() => eventHpVariationDataList.Count > 0 || inOperationHpVariation;

    /// <param name="actionValue">Below zero for damage.</param>
    /// <returns>What to play it by; -1 for a change of nothing.</returns>
    public int RegistHpVariationData(int actionValue, int beforeHp, int questHistoryId)
    {
        if (actionValue == 0 || Model is not { } model) return -1;
        eventHpVariationDataList.Add(new(++hpVariationDataIndex, questHistoryId, actionValue, beforeHp, model.MaxHp, ServerTime.Now));
        return hpVariationDataIndex;
    }

    public void StartUpdateHpFromVariationData(int executeDataIndex)
    {
        if (eventHpVariationDataList.Count == 0) return;
        var place = eventHpVariationDataList.FindIndex(entry => entry.Index == executeDataIndex);
        if (place < 0)
        {
            Log.Warning($"[HpVariation] HpVariationData is not found. index:{executeDataIndex}");
            return;
        }
        var change = eventHpVariationDataList[place];
        // a later act has been seen already, and this one would take the gauge back in time
        if (change.HistoryId <= lastEventHpVariationData.HistoryId) return;

        var from = inOperationHpVariation ? lastEventHpVariationData.TargetValue : change.FromValue;
        change.SetTargetValue((int)Math.Clamp((long)from + change.ActionValue, 0, Math.Max(change.MaxValue, 0)));
        eventHpVariationDataList.RemoveAt(place);
        UpdateHpVariation(change, smooth: Node.ActiveInTree);
        lastEventHpVariationData.SetData(change);
    }

    public void ResetVariationDataEntry() => eventHpVariationDataList.Clear();

    public void ClearHpVariationData()
    {
        ResetVariationDataEntry();
        inOperationHpVariation = false;
        lastEventHpVariationData.Clear();
    }

    public virtual void UpdateHpValue(int value) => LastHpValue = value;

    public virtual void ShowAutoWord(int currentHp) { }

    /// <summary>Takes the place of the move that runs.</summary>
    protected Tween MoveGauge(int hp, int maxHp, Ease ease)
    {
        gaugeTween?.Stop();
        return gaugeTween = hpGaugeImage.FillTo(Ratio(hp, maxHp), GaugeTime).Ease(ease);
    }

    static float Ratio(int hp, int maxHp) => (float)hp / Math.Max(maxHp, 1);

    void UpdateHpVariation(QuestBattleHpVariationData entry, bool smooth)
    {
        if (entry.TargetValue != LastHpValue) ShowAutoWord(entry.TargetValue);
        UpdateHpValue(entry.TargetValue);
        inOperationHpVariation = true;
        var move = MoveGauge(entry.TargetValue, entry.MaxValue, Ease.OutCubic).OnComplete(() =>
        {
            if (eventHpVariationDataList.Count == 0) ClearHpVariationData();
            inOperationHpVariation = false;
        });
        if (!smooth) move.Finish();
    }

    /// <summary>Changes that were never played would hold the gauge for ever.</summary>
    void DropExpired()
    {
        if (!inOperationHpVariation) eventHpVariationDataList.RemoveAll(static entry => entry.IsExpire);
    }
}
