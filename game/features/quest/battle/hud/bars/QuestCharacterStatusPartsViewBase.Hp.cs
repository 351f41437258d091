using Duzoru.Data.QuestBattle;
using Duzoru.View.Battle;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.View.QuestBattle;

// A character's HP. It moves when a blow is seen to land, not when the server tells of it.
public abstract partial class QuestCharacterStatusPartsViewBase
{
    protected int LastHpValue { get; private set; }

    HpVariationQueue<QuestBattleHpVariationData> HpChanges => field ??= new(() => hpGaugeImage, ShowChange);

    public bool IsWaitUpdateHpVariation() => HpChanges.IsBusy;

    /// <param name="actionValue">Below zero for damage.</param>
    /// <returns>What to play it by; -1 for a change of nothing.</returns>
    public int RegistHpVariationData(int actionValue, int beforeHp, int questHistoryId) => actionValue != 0 && Model is { } model
        ? HpChanges.Add(new(HpChanges.NextIndex(), questHistoryId, actionValue, beforeHp, model.MaxHp, ServerTime.Now))
        : -1;

    public void StartUpdateHpFromVariationData(int executeDataIndex) => HpChanges.Play(executeDataIndex, smooth: Node.ActiveInTree);

    public void ResetVariationDataEntry() => HpChanges.DropAll();
    public void ClearHpVariationData() => HpChanges.Clear();

    public virtual void UpdateHpValue(int value) => LastHpValue = value;

    public virtual void ShowAutoWord(int currentHp) { }

    protected Tween MoveGauge(int hp, int maxHp, Ease ease) => HpChanges.MoveGauge(hp, maxHp, ease);

    void ShowChange(int hp)
    {
        if (hp != LastHpValue) ShowAutoWord(hp);
        UpdateHpValue(hp);
    }

    /// <summary>Changes that were never played would hold the gauge for ever.</summary>
    void DropExpired()
    {
        if (!HpChanges.InOperationHpVariation) HpChanges.Drop(static entry => entry.IsExpire);
    }
}
