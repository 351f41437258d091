/*
 * Keeps the list of rings by copying one template row per JobModel and holding on to the copies.
 * The face they show and the mark of the current ring are then changed on those copies, without
 * building the rows again. After adding or clearing rows, call SetModalParts, which shows its
 * background only for an empty list.
 */
using Duzoru.Model.Job;
using Engine;

namespace Duzoru.View.Job;

/// <summary>The rows of the list of rings, which all show the same face.</summary>
public sealed class JobDetailGroupParts : Component
{
    [Authored] Node setJobInstance = null!, jobModalBackgroundImage = null!;
    [Authored] JobDetailParts jobDetailParts = null!;
    [Authored] JobRoleTypeDetailParts faceSwitch = null!;

    readonly List<JobDetailParts> jobDetailList = [];
    bool isLevelStatus = true;

    public void SetJobDetail(JobModel jobModel, bool isCurrent)
    {
        var row = jobDetailParts.Node.Copy(setJobInstance).Get<JobDetailParts>()!;
        row.Node.Name = $"Ring{jobModel.JobMstId}";
        row.SetView(jobModel);
        row.SetJobSettingButton(isCurrent);
        // A new row takes the face the others have now, even after ClearDetail, which leaves that
        // choice alone.
        row.SetJobLevelParts(isLevelStatus);
        jobDetailList.Add(row);
    }

    public void ClearDetail()
    {
        jobDetailList.ForEach(static row => row.Node.DestroyNow());
        jobDetailList.Clear();
    }

    /// <summary>
    /// With current false no row matches, so the mark goes from the whole list whatever the id.
    /// </summary>
    public void SetJobSetting(int jobDataId, bool current) =>
        jobDetailList.ForEach(row => row.SetJobSettingButton(row.JobDataId == jobDataId && current));

    public void OnChangeJobDetailParts()
    {
        isLevelStatus = !isLevelStatus;
        jobDetailList.ForEach(row => row.SetJobLevelParts(isLevelStatus));
        faceSwitch.OnListChange();
    }

    public void SetModalParts() => jobModalBackgroundImage.Active = jobDetailList.Count == 0;
}
