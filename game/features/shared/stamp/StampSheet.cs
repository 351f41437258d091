using Duzoru.Model.Common;
using Engine;

namespace Duzoru.View.Common;

/// <summary>A card of numbered cells that are stamped one after the other: for days, or for clears of a stage.</summary>
public sealed class StampSheet : Component
{
    readonly List<StampCell> cells = [];

    [Authored] StampCell cellTemplate = null!;
    [Authored] Node content = null!;

    public IReadOnlyList<StampCell> Cells => cells;

    /// <param name="stamped">How many are stamped already. One that the player is to see come down is pressed afterwards.</param>
    public void Show(IEnumerable<Reward> rewards, int stamped)
    {
        foreach (var old in cells) old.Node.DestroyNow();
        cells.Clear();
        foreach (var (index, reward) in rewards.Index())
        {
            var cell = cellTemplate.Node.Copy(content).Get<StampCell>()!;
            cell.Node.Name = $"Cell{index + 1}";
            cell.Show(index + 1, reward, isStamped: index < stamped, isNext: index == stamped);
            cells.Add(cell);
        }
    }

    /// <summary>Calls back also when the sheet has no such cell.</summary>
    /// <param name="number">From 1.</param>
    public void Press(int number, Action? done)
    {
        if (cells.ElementAtOrDefault(number - 1) is { } cell) cell.Press(done);
        else done?.Invoke();
    }
}
