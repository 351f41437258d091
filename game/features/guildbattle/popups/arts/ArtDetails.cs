using Duzoru.Model.Art;
using Duzoru.Model.GvgBattle;
using Duzoru.Model.Job;
using Engine;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.View.GvgBattle;

/// <summary>What an art does, whom it reaches and how long it takes, for the popups that tell of one.</summary>
public sealed class ArtDetails : Component
{
    [Authored] Text artNameText = null!, artDescriptionText = null!;
    [Authored] Text artEffectRangeText = null!, artEffectTimeText = null!, artEffectPrepareTimeText = null!;
    [Authored] Node badgeAssistImage = null!, badgeInterceptImage = null!;

    /// <summary>That of the ring which teaches it.</summary>
    public static JobCategory CategoryOf(GvgBattleUserArtModel art) =>
        (JobCategory)(JobMstModelRepository.Instance.GetByJobMstId(art.jobMstId)?.Category ?? 0);

    public void Show(GvgBattleUserArtModel art)
    {
        artNameText.Content = art.name;
        artDescriptionText.Content = art.description;
        artEffectRangeText.Content = ArtMstModelRepository.Instance.GetByArtId(art.artMstId)?.RangeTypeName ?? "";
        artEffectTimeText.Content = art.duration == 0 ? "即時" : $"{art.duration}秒";
        artEffectPrepareTimeText.Content = $"{art.leadTime}秒";
    }

    public void ShowBadge(JobCategory category)
    {
        badgeInterceptImage.Active = category == JobCategory.Intercept;
        badgeAssistImage.Active = category == JobCategory.Assist;
    }
}
