/*
 * Describes a change of hit points while it waits to be shown in the gauge. An entry is filled by
 * the constructor or SetData, gets its TargetValue when it is applied, and is emptied by Clear.
 */
using Duzoru.Config.Battle;
using Duzoru.Data.Battle;
using Zephan.Http.Util;

namespace Duzoru.Data.QuestBattle;

// One change of a character's hit points, waiting for its turn in the gauge's queue. Copied whole, like a number.
public struct QuestBattleHpVariationData(
    int index, int historyId, int actionValue, int fromValue, int maxValue, DateTime insertTime) : IHpVariationData
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(BattleConfig.HpVariationWaitSecond);

    readonly DateTime insertTime = insertTime;

    public int Index { get; set; } = index; // -1 for an empty entry
    public int HistoryId { get; set; } = historyId;
    public int ActionValue { get; set; } = actionValue;
    public int TargetValue { get; set; } // 0 until the change is applied
    public int FromValue { get; set; } = fromValue;
    public int MaxValue { get; set; } = maxValue;

    /// <summary>
    /// A default struct has Index 0 and so counts as set; Clear makes it an empty entry.
    /// </summary>
    public readonly bool IsSet => Index != -1;
    /// <summary>
    /// An age of exactly the waiting time is not yet expired.
    /// </summary>
    public readonly bool IsExpire => ServerTime.Now - insertTime > Patience;

    public void SetData(QuestBattleHpVariationData other)
    {
        SetData(other.Index, other.HistoryId, other.ActionValue, other.FromValue, other.MaxValue);
        // Must follow the call above, which sets TargetValue back to 0.
        TargetValue = other.TargetValue;
    }

    public void SetData(int index, int historyId, int actionValue, int fromValue, int maxValue)
    {
        Index = index;
        HistoryId = historyId;
        ActionValue = actionValue;
        TargetValue = 0;
        FromValue = fromValue;
        MaxValue = maxValue;
    }

    public void SetTargetValue(int value) => TargetValue = value;

    /// <summary>
    /// The -1 for the index is what makes IsSet false.
    /// </summary>
    public void Clear() => SetData(-1, -1, 0, 0, 0);
}
