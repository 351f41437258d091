using Duzoru.Data.Battle;

namespace Duzoru.Data.GvgBattle;

// The guild battle's entry of a gauge's queue. It waits as long as it takes.
public struct GvgBattleHpVariationData(int index, int historyId, int actionValue, int fromValue, int maxValue) : IHpVariationData
{
    public int Index { get; set; } = index; // -1 for an empty entry
    public int HistoryId { get; set; } = historyId;
    public int ActionValue { get; set; } = actionValue;
    public int TargetValue { get; set; } // 0 until the change is applied
    public int FromValue { get; set; } = fromValue;
    public int MaxValue { get; set; } = maxValue;

    public readonly bool IsSet => Index != -1;

    public void SetData(GvgBattleHpVariationData other) => this = other;

    public void SetData(int index, int historyId, int actionValue, int fromValue, int maxValue) =>
        this = new GvgBattleHpVariationData(index, historyId, actionValue, fromValue, maxValue);

    public void SetTargetValue(int value) => TargetValue = value;

    public void Clear() => this = new GvgBattleHpVariationData(-1, -1, 0, 0, 0);
}
