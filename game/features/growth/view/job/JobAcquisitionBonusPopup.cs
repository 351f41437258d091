/*
 * Lists the learned arts by priority, with a separate node shown when there are none. Show checks
 * the data and fills the list before it opens the popup. A short list is first taken out of
 * scrolling and centred.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.Job;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Job;

/// <summary>Every art that the player has learned, from all her rings.</summary>
public sealed class JobAcquisitionBonusPopup : PopupView
{
    public sealed record InitData(List<ArtMstRecord> artMstList, List<JobModel> jobModelList);

    /// <summary>
    /// With 10 arts or fewer the list stands still; from 11 it scrolls.
    /// </summary>
    const int ScrollableCount = 11;

    [Authored] JobAcquisitionArtGroupParts content = null!;
    [Authored] Node jobModalObject = null!;
    [Authored] ScrollView scrollView = null!;
    [Authored] Column verticalLayoutGroup = null!;
    [Authored] Fitter contentSizeFitter = null!;
    [Authored] Node scrollbar = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData given) return;
        SetView(given.artMstList, given.jobModelList);
        base.Show(container, data, action);
    }

    public void SetView(List<ArtMstRecord> artMstList, List<JobModel> jobModelList)
    {
        if (artMstList.Count < ScrollableCount) StandInTheMiddle();
        jobModalObject.Active = artMstList.Count == 0;
        // Highest priority first, and equal ones keep their given order. An art whose job isn't in
        // the list gets category 0.
        foreach (var art in artMstList.OrderByDescending(static row => row.priority))
            content.SetArt(art.artMstId, art.name, jobModelList.Find(job => job.JobMstId == art.jobMstId)?.Category ?? 0);
    }

    void StandInTheMiddle()
    {
        // The fitter goes off too, so that it doesn't resize the content, which below takes its
        // parent's size to give the rows a middle to stand in.
        scrollView.Enabled = contentSizeFitter.Enabled = scrollbar.Active = false;
        verticalLayoutGroup.Align = TextAlign.Center;
        verticalLayoutGroup.Padding = default;
        scrollView.Content.Area!.Size = scrollView.Content.Parent!.Area!.Size;
    }
}
