/*
 * Looks up the chosen art, fills in its badge and details, and gives the same id to the prepare
 * button, so that the button acts on the art on show. All of this is done before base.Show opens
 * the popup.
 */
using Duzoru.Model.GvgBattle;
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
        // The id must belong to an art that the repository holds.
        var art = GvgBattleUserArtModelRepository.Instance.FindByArtMstId(chosen.artMstId)!;
        SetCategoryBadge(ArtDetails.CategoryOf(art));
        details.Show(art);
        prepareButton.artMstId = chosen.artMstId;
        base.Show(container, data, action);
    }

    public void SetCategoryBadge(JobCategory category) => details.ShowBadge(category);
}
