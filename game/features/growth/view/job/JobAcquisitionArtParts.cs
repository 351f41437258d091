/*
 * Builds the list of learned arts by copying one template row, then fills the copy with its art
 * id, text and category badge.
 */
using Duzoru.Config.Job;
using Duzoru.View.Card;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Job;

/// <summary>Makes the rows of learned arts.</summary>
public sealed class JobAcquisitionArtGroupParts : Component
{
    [Authored] Node setArtInstance = null!;
    [Authored] JobAcquisitionArtParts jobAcquisitionArtParts = null!;

    public void SetArt(int artMstId, string? detail, int category)
    {
        // The component is fetched from the copy, so the template itself stays unfilled. Each call
        // adds a row and none removes one.
        var row = jobAcquisitionArtParts.Node.Copy(setArtInstance).Get<JobAcquisitionArtParts>()!;
        // The id goes to the base button, which a tap relies on to know its art.
        row.SetId(artMstId);
        row.SetJobStatusDetailValueText(detail);
        row.SetCategoryBadge(category);
    }
}

/// <summary>The row of a learned art; a tap opens its details.</summary>
public sealed class JobAcquisitionArtParts : ShowArtDetailPopupButton
{
    [Authored] Text jobStatusDetailValueText = null!;
    [Authored, ForEach(typeof(JobConfig.JobCategory))] ViewChanger categoryBadge = null!;

    public void SetJobStatusDetailValueText(string? text) => Labels.Write(jobStatusDetailValueText, text, Labels.NoName);
    public void SetCategoryBadge(int category) => categoryBadge.Current = category;
}
