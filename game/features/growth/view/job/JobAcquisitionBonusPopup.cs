using Duzoru.Data.Mst;
using Duzoru.Model.Job;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Job;

/// <summary>Every art that she has learned, from all her rings.</summary>
public sealed class JobAcquisitionBonusPopup : PopupView
{
    public sealed record InitData(List<ArtMstRecord> artMstList, List<JobModel> jobModelList);

    const int ScrollableCount = 11;

    [Authored] JobAcquisitionArtGroupParts content = null!;
    [Authored] Node jobModalObject = null!;
    [Authored] ScrollView scrollView = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData given) return;
        SetView(given.artMstList, given.jobModelList);
        base.Show(container, data, action);
    }

    public void SetView(List<ArtMstRecord> artMstList, List<JobModel> jobModelList)
    {
        scrollView.Enabled = artMstList.Count >= ScrollableCount;
        jobModalObject.Active = artMstList.Count == 0;
        foreach (var art in artMstList.OrderByDescending(static row => row.priority))
            content.SetArt(art.artMstId, art.name, jobModelList.Find(job => job.JobMstId == art.jobMstId)?.Category ?? 0);
    }
}

public sealed class JobAcquisitionArtGroupParts : Component
{
    [Authored] Node setArtInstance = null!;
    [Authored] JobAcquisitionArtParts jobAcquisitionArtParts = null!;

    public void SetArt(int artMstId, string? detail, int category)
    {
        var row = jobAcquisitionArtParts.Node.Copy(setArtInstance).Get<JobAcquisitionArtParts>()!;
        row.SetId(artMstId);
        row.SetJobStatusDetailValueText(detail);
        row.SetCategoryBadge(category);
    }
}

public sealed class JobAcquisitionArtParts : ShowArtDetailPopupButton
{
    [Authored] Text jobStatusDetailValueText = null!;
    [Authored] ViewChanger categoryBadge = null!;

    public void SetJobStatusDetailValueText(string? text) => Labels.Write(jobStatusDetailValueText, text, Labels.NoName);
    public void SetCategoryBadge(int category) => categoryBadge.Current = category;
}
