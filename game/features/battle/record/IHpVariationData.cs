namespace Duzoru.Data.Battle;

/// <summary>One change of a character's hit points, as the gauges of both battles see it.</summary>
public interface IHpVariationData
{
    int Index { get; }
    int HistoryId { get; }

    /// <summary>Below zero for damage.</summary>
    int ActionValue { get; }

    int TargetValue { get; }
    int FromValue { get; }
    int MaxValue { get; }

    void SetTargetValue(int value);
    void Clear();
}
