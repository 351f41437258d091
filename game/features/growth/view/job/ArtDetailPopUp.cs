/*
 * Shows the name, range, times, job category and description of one art. The caller gives only an
 * id; Show looks up the art, then its job for the category badge, and passes each value to a
 * setter that formats it.
 */
using Duzoru.Config.Job;
using Duzoru.Model.Art;
using Duzoru.Model.Job;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Job;

/// <summary>All about one art. It stays shut for one that the game doesn't know.</summary>
public sealed class ArtDetailPopUp : PopupView
{
    public sealed record InitialData(int artMstId);

    [Authored] Text artDetailNameValueText = null!, rangeValueText = null!, leadTimeValueText = null!, durationTimeValueText = null!;
    [Authored] HyphenationTextComponent descriptionValueHyphenationText = null!;
    [Authored, ForEach(typeof(JobConfig.JobCategory))] ViewChanger categoryBadge = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Both checks come before any label is touched, so wrong data or an unknown id changes
        // nothing.
        if (data is not InitialData given || ArtMstModelRepository.Instance.GetByArtId(given.artMstId) is not { } art) return;
        SetArtDetailNameValueText(art.Name);
        SetRangeValueText(art.RangeTypeName);
        SetLeadTimeValueText(art.LeadTime);
        SetDurationTimeValueText(art.Duration);
        // An art whose job isn't found gets category 0.
        SetCategoryBadge(JobMstModelRepository.Instance.GetByJobMstId(art.JobMstId)?.Category ?? 0);
        DoShow(container, action);
        // Unlike the other values, the description is written after DoShow.
        SetDescriptionValueText(art.Description);
    }

    public void SetArtDetailNameValueText(string? name) => Labels.Write(artDetailNameValueText, name, Labels.NoName);
    public void SetRangeValueText(string? text) => Labels.Write(rangeValueText, text, Labels.NoName);
    public void SetLeadTimeValueText(int seconds) => leadTimeValueText.Content = $"{seconds}秒";
    /// <summary>
    /// A duration of 0 reads as immediate, and 5 as "5秒". The lead time has no such case and shows
    /// "0秒".
    /// </summary>
    public void SetDurationTimeValueText(int seconds) => durationTimeValueText.Content = seconds == 0 ? "即時" : $"{seconds}秒";
    public void SetCategoryBadge(int category) => categoryBadge.Current = category;

    public void SetDescriptionValueText(string? text)
    {
        // Null is logged and the description that stood there before remains.
        if (text == null) Log.Error(Labels.NoValue);
        else descriptionValueHyphenationText.SetText(text);
    }
}
