using Duzoru.Util.Extensions;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Where a list stands. A scene keeps it in its start data to come back to the same rows.</summary>
/// <param name="Scrolled">0 at the first row, 1 at its last.</param>
public sealed record ListPlace(float Scrolled = 0);

/// <summary>
/// Shows any entries in rows, of which only those in sight exist: a thousand cost what twenty do. It has words for being empty.
/// Rows are used again, so whoever fills one sets everything in it.
/// </summary>
public sealed class RowList : Component, IListSource
{
    int count;
    UIScrollRectExtParam? entrance;
    Action<Node, int> fill = static (_, _) => { };

    [Authored] RecyclingList scroller = null!;

    /// <summary>Its height is that of every row.</summary>
    [Authored] public Node Row { get; set; } = null!;

    /// <summary>For a screen that decides the height itself.</summary>
    public float? RowHeight { get; set; }

    [Authored] Node empty = null!;
    [Authored] Text emptyText = null!;

    public string EmptyText { get => emptyText.Content; set => emptyText.Content = value; }

    public ListPlace Place => new(Math.Clamp(1 - scroller.Position.Y, 0, 1));

    /// <param name="place">From the top without one; hand in <see cref="Place"/> to stay.</param>
    public void Show<TEntry, TRow>(IReadOnlyList<TEntry> entries, Action<TRow, TEntry> fillRow, ListPlace? place = null) where TRow : class
    {
        count = entries.Count;
        fill = (row, index) => fillRow(row as TRow ?? row.Get<TRow>()!, entries[index]);
        empty.Active = count == 0;
        scroller.Source = this;
        scroller.Reload(place?.Scrolled ?? 0);
    }

    /// <summary>Lets the rows come in from the side. For copies of "SlidingRowList", which cuts them off meanwhile.</summary>
    public void SlideIn(Action? done = null) => scroller.ElementsEnter(entrance = scroller.ElementsConceal(entrance), done);

    int IListSource.GetNumberOfCells(RecyclingList list) => count;

    float IListSource.GetCellViewSize(RecyclingList list, int dataIndex) => RowHeight ?? Row.Area!.SizeDelta.Y;

    Node IListSource.GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        var row = list.Take(Row);
        // texts are cut to the row's width, which a new row doesn't have yet
        var width = list.Content.Area!.Size.X - list.Padding.Left - list.Padding.Right;
        if (list.PerLine == 1) row.Area!.Size = row.Area.Size with { X = width };
        fill(row, dataIndex);
        return row;
    }
}
