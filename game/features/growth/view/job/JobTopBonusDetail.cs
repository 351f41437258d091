/*
 * Draws a step of the worn ring on top of what RingStep does, with a second frame and background
 * for the last step.
 */
using Engine;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.View.Job;

/// <summary>A step of the worn ring; the last one stands out.</summary>
public sealed class JobTopBonusDetail : RingStep
{
    [Authored] Node frameLastImage = null!, lastBackgroundImage = null!;

    /// <summary>
    /// At most one frame is lit, and none when the step is not next.
    /// </summary>
    public void SetIsNext(bool isNext, bool isLast)
    {
        frameImage.Active = isNext && !isLast;
        frameLastImage.Active = isNext && isLast;
    }

    public void SetJobBonusValueText(int value) => detailText.Content = $"+{value.Grouped()}";

    public void SetJobTypeImage(int type, bool isLast, bool isLocked)
    {
        SetJobTypeImage(type);
        lastBackgroundImage.Active = isLast;
        lockImage.Active = isLocked;
        // Null marks a step that teaches an art, which has no number to show.
        detailText.Node.Active = type != (int)ArtBonusType.Null;
    }
}
