using static Duzoru.Model.QuestOutBattle.QuestRankingMstModel;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>The totals at which an event pays: its thresholds, and past the highest of them a step that repeats.</summary>
public sealed class PointLadder(IReadOnlyList<QuestRankingMstModel> rows)
{
    /// <summary>The way from one reward to the next.</summary>
    /// <param name="Base">The total at which it begins.</param>
    public readonly record struct Rung(QuestRankingMstModel Target, int Base, int Span)
    {
        public int End => Base + Span;
    }

    readonly List<QuestRankingMstModel> thresholds =
        [.. rows.Where(static row => row.Type == (int)QuestRankingType.Point).OrderBy(static row => row.Value)];

    public QuestRankingMstModel? Loop { get; } =
        rows.FirstOrDefault(static row => row is { Type: (int)QuestRankingType.PointLoop, Value: > 0 });
    public int Highest => thresholds.LastOrDefault()?.Value ?? 0;

    /// <summary>The one that a total is climbing. Nothing past the highest threshold of an event that has no repeating step.</summary>
    public Rung? At(int total)
    {
        if (thresholds.Find(row => row.Value > total) is { } next) return new(next, next.Value - SpanOf(next), SpanOf(next));
        return Loop == null ? null : new(Loop, total - (total - Highest) % Loop.Value, Loop.Value);
    }

    public int SpanOf(QuestRankingMstModel target) =>
        target.Type == (int)QuestRankingType.PointLoop ? target.Value
        : target.Value - (thresholds.FindLast(row => row.Value < target.Value)?.Value ?? 0);

    /// <summary>All that are climbed on the way, with the one on which it ends.</summary>
    public IEnumerable<Rung> Between(int before, int after)
    {
        for (var rung = At(before); rung is { } one && one.Base <= after; rung = At(one.End)) yield return one;
    }
}
