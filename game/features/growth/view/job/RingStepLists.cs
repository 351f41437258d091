/*
 * Builds the step rows for two places, the worn ring and the details of any ring. Each SetBonus
 * copies its template through RingStep.Add, which sets the art, its button and the level, and then
 * fills in what only that kind of row has. Rows are added in the order of the calls, so the caller
 * must pass the steps sorted.
 */
using Engine;

namespace Duzoru.View.Job;

/// <summary>Around the steps of the worn ring.</summary>
public sealed class JobTopBonusDetailParts : Component
{
    [Authored] Node allCompleteImage = null!;
    [Authored] ScrollView scrollView = null!;

    public void SetAllCompleteImage(bool visible) => allCompleteImage.Active = visible;
    public void SetScrollable(bool scrollable) => scrollView.Enabled = scrollable;
}

/// <summary>Makes the rows of the worn ring's steps.</summary>
public sealed class JobTopBonusDetailGroupParts : Component
{
    [Authored] Node setJobBonusInstance = null!;
    [Authored] JobTopBonusDetail jobTopBonusDetailParts = null!;

    public void SetBonus(int artMstId, int type, int level, int bonusValue, bool isAcquired, bool isNext, bool isLast)
    {
        var row = jobTopBonusDetailParts.Add<JobTopBonusDetail>(setJobBonusInstance, artMstId, type, level);
        row.SetIsNext(isNext, isLast);
        // The row asks whether it is locked, so the flag is turned round here.
        row.SetJobTypeImage(type, isLast, isLocked: !isAcquired);
        row.SetJobBonusValueText(bonusValue);
    }
}

/// <summary>Makes the rows in the details of any ring.</summary>
public sealed class JobBonusDetailGroupParts : Component
{
    [Authored] Node setJobBonusInstance = null!;
    [Authored] JobBonusDetail jobBonusDetailParts = null!;

    public void SetBonus(int artMstId, int type, int level, string? detail, bool isAcquired, bool isNext)
    {
        var row = jobBonusDetailParts.Add<JobBonusDetail>(setJobBonusInstance, artMstId, type, level);
        // Here the type only picks the picture, since the text comes from detail and is shown for
        // every type.
        row.SetJobTypeImage(type);
        row.SetJobStatusDetailValueText(detail);
        row.SetIsAcquired(isAcquired);
        row.SetIsNext(isNext);
    }
}
