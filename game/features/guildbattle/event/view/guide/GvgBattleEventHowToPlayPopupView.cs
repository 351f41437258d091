/*
 * Builds the how-to-play popup by copying one template per page, in list order, before the base
 * opens it. Data of another type opens nothing, and an empty list gives a popup without pages.
 */
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.GvgEvent;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>How the event is played, page below page.</summary>
public sealed class GvgBattleEventHowToPlayPopupView : PopupView
{
    public sealed record InitialData(List<GvgBattleEventPlayingListRecord> gvgBattleEventPlayList);

    [Authored] Node playingContents = null!;
    [Authored] GvgBattleEventHowToPopupParts playContent = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData pages) return;
        SetData(pages);
        base.Show(container, data, action);
    }

    public void SetData(InitialData data)
    {
        foreach (var (index, page) in data.gvgBattleEventPlayList.Index())
        {
            var parts = playContent.Make(playingContents);
            // The index goes along as the content id, which the detail button later hands to the
            // controller, so the list's order must match what the controller looks up.
            parts.SetView(page.title, page.content, index, page.isNotes, !string.IsNullOrEmpty(page.contentDetail));
            if (string.IsNullOrEmpty(page.assetBundleName)) parts.HideImageContent();
            else Pictures.RunWithScene(GvgEventHowtoAssetLoader.Instance.LoadGvgEventHowtoSprite(page.assetBundleName,
                parts.SetHowToImage));
            // Marks the last page alone; with a single page, that is index 0.
            if (index == data.gvgBattleEventPlayList.Count - 1) parts.SetLineImage();
        }
    }
}
