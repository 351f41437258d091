/*
 * Writes the count of a mission and stretches its bar to match. The bar's width is a share of the
 * background's, so it fits whatever size the layout gives that.
 */
using Engine;

namespace Duzoru.View.Mission;

/// <summary>How much of a mission is done.</summary>
public sealed class MissionProgressBarView : Component
{
    const string progressTextTemplate = "{0}/{1}";

    [Authored] Text progressText = null!;
    [Authored] Node backGroundBarImageTransform = null!;
    [Authored] Node progressBarImageTransform = null!;

    /// <param name="percent">From 0 to 1.</param>
    public void SetProgressData(float percent, int condition, int userCount)
    {
        // The text shows the count as it is; only the bar is clamped.
        progressText.Content = progressTextTemplate.Filled(userCount, condition);
        var fill = progressBarImageTransform.Area!;
        // Changes the width and keeps the height. A background 400 wide at 0.25 gives 100, and a
        // share above 1 stops at the full width.
        fill.SizeDelta = fill.SizeDelta with { X = backGroundBarImageTransform.Area!.Size.X * Math.Clamp(percent, 0, 1) };
    }
}
