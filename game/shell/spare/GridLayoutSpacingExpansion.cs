/*
 * Sets a grid's spacing once, at start, from the node's size less the padding; an axis whose flag
 * is off keeps its spacing.
 */
using Engine;

namespace Duzoru.View.Common;

/// <summary>Spreads the columns or rows of a grid that fit over all the room that there is.</summary>
public sealed class GridLayoutSpacingExpansion : Component
{
    [Authored(Optional = true)] bool horizontalFit;
    [Authored(Optional = true)] bool verticalFit;

    protected override void OnStarted()
    {
        if (Get<Grid>() is not { } grid) return;
        var spacing = grid.Spacing;
        var size = Node.Area!.Size;
        if (horizontalFit) spacing.X = Spread(size.X - grid.Padding.Left - grid.Padding.Right, grid.Cell.X, spacing.X);
        if (verticalFit) spacing.Y = Spread(size.Y - grid.Padding.Top - grid.Padding.Bottom, grid.Cell.Y, spacing.Y);
        grid.Spacing = spacing;
    }

    static float Spread(float room, float cell, float spacing)
    {
        // One spacing is added to the room because the last cell needs none after it: room 340,
        // cell 100, spacing 10 give 350 / 110 = 3 cells, then (340 - 300) / 2 = 20.
        var count = (int)(room + spacing) / Math.Max((int)(cell + spacing), 1);
        return count < 2 ? spacing : (room - count * cell) / (count - 1);
    }
}
