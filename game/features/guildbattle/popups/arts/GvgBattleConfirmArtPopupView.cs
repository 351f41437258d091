using Duzoru.Model.Art;
using Duzoru.Model.GvgBattle;
using Duzoru.Model.Job;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.View.GvgBattle;

public sealed record GvgBattleConfirmArtPopupParam(int artMstId);

/// <summary>"ConfirmArtPopup": what an art does, and the button that calls it.</summary>
public sealed class GvgBattleConfirmArtPopupView : PopupView, IReads<GvgBattleConfirmArtPopupParam>
{
    [Authored] ArtDetails details = null!;
    [Authored] GvgBattlePrepareArtButton prepareButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not GvgBattleConfirmArtPopupParam chosen) return;
        details.Show(GvgBattleUserArtModelRepository.Instance.FindByArtMstId(chosen.artMstId)!);
        prepareButton.artMstId = chosen.artMstId;
        base.Show(container, data, action);
    }
}

public sealed class ArtDetails : Component
{
    [Authored] Text artNameText = null!, artDescriptionText = null!;
    [Authored] Text artEffectRangeText = null!, artEffectTimeText = null!, artEffectPrepareTimeText = null!;
    [Authored] Node badgeAssistImage = null!, badgeInterceptImage = null!;

    public void Show(GvgBattleUserArtModel art)
    {
        (artNameText.Content, artDescriptionText.Content) = (art.name, art.description);
        artEffectRangeText.Content = ArtMstModelRepository.Instance.GetByArtId(art.artMstId)?.RangeTypeName ?? "";
        artEffectTimeText.Content = art.duration == 0 ? "即時" : $"{art.duration}秒";
        artEffectPrepareTimeText.Content = $"{art.leadTime}秒";
        SetCategoryBadge((JobCategory)(JobMstModelRepository.Instance.GetByJobMstId(art.jobMstId)?.Category ?? 0));
    }

    void SetCategoryBadge(JobCategory category) =>
        (badgeInterceptImage.Active, badgeAssistImage.Active) = (category == JobCategory.Intercept, category == JobCategory.Assist);
}
