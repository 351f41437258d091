/*
 * Opens with the steps of one ring, taken from the JobModel in InitData, and makes one row for
 * each in order of level.
 */
using Duzoru.Model.Job;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Job;

/// <summary>All that one ring teaches, level by level.</summary>
public sealed class SettingJobDetailPopup : PopupView
{
    public sealed record InitData(JobModel jobModel);

    [Authored] Text settingJobNameValueText = null!;
    [Authored] JobBonusDetailGroupParts jobBonusDetailGroupParts = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Other data leaves the popup closed.
        if (data is not InitData given) return;
        SetView(given.jobModel);
        base.Show(container, data, action);
    }

    public void SetView(JobModel job)
    {
        SetSettingJobNameValueText(job.JobName);
        // At ring level 4 the steps up to 4 count as acquired and a step at 5 is next. If nothing
        // is taught at exactly 5, no row is marked as next.
        foreach (var step in job.artMstRecordList.OrderBy(static row => row.learnLevel))
            jobBonusDetailGroupParts.SetBonus(step.artMstId, step.bonusType, step.learnLevel, step.name,
                isAcquired: job.JobLevel >= step.learnLevel, isNext: step.learnLevel == job.JobLevel + 1);
    }

    public void SetSettingJobNameValueText(string? name) => Labels.Write(settingJobNameValueText, name, Labels.NoName);
}
