/*
 * Lists the days of the war record in a popup, one cell to a day. Show accepts only InitData,
 * builds the cells and then lets the base class show the popup. The days must come newest first,
 * because each arrow compares a day with the entry after it.
 */
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>The own guild's tallied days, the newest first.</summary>
public sealed class GvgBattleEventWarRecordPopup : PopupView
{
    public sealed record InitData(GetHistoryRes response);

    [Authored] GvgBattleEventWarRecordCell gvgBattleEventWarRecordCellPrefab = null!;
    [Authored] Node aggregatingText = null!;
    [Authored] Node scrollContent = null!;

    /// <summary>A day without a rank counts as 0. The event's first day has none before it.</summary>
    public static DayBeforeRatio Trend(int rank, int? rankBefore) => rankBefore == null ? DayBeforeRatio.None
        : rank < rankBefore ? DayBeforeRatio.Up
        : rank > rankBefore ? DayBeforeRatio.Down
        : DayBeforeRatio.Flat;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData record) return;
        Initialize(record);
        base.Show(container, data, action);
    }

    public void Initialize(InitData initData)
    {
        var days = initData.response.gvgWarmootDailyBattleHistoryList ?? [];
        // A missing list counts as empty, and the note on aggregating then stands in for the
        // cells.
        aggregatingText.Active = days.Length == 0;
        foreach (var (index, day) in days.Index())
        {
            var cell = gvgBattleEventWarRecordCellPrefab.Make(scrollContent);
            cell.SetData(day);
            // Ranks 3, 5, 5 give Up, Flat and None: the last day has no entry after it, so its
            // earlier rank is null.
            cell.SetRatio(Trend(day.ranking, days.ElementAtOrDefault(index + 1)?.ranking));
        }
    }
}
