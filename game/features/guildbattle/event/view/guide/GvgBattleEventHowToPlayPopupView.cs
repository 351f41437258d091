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
            parts.SetView(page.title, page.content, index, page.isNotes, !string.IsNullOrEmpty(page.contentDetail));
            if (string.IsNullOrEmpty(page.assetBundleName)) parts.HideImageContent();
            else Pictures.RunWithScene(GvgEventHowtoAssetLoader.Instance.LoadGvgEventHowtoSprite(page.assetBundleName,
                parts.SetHowToImage));
            if (index == data.gvgBattleEventPlayList.Count - 1) parts.SetLineImage();
        }
    }
}

public sealed class GvgBattleEventHowToPopupParts : Component
{
    [Authored] Text titleText = null!;
    [Authored] Text contentText = null!;
    [Authored] Image infoImage = null!;
    [Authored] Image background = null!;
    [Authored] Node lineImage = null!;
    [Authored] Node imageContent = null!;
    [Authored] GvgBattleEventHowToPlayDetailButton howToPlayButton = null!;

    public void SetView(string? titleString, string? contentString, int contentId, bool isNotes, bool isShowDetailButton)
    {
        (titleText.Content, contentText.Content, background.Enabled) = (titleString ?? "", contentString ?? "", !isNotes);
        howToPlayButton.SetContentId(contentId);
        howToPlayButton.Node.Active = isShowDetailButton;
    }

    public void HideImageContent() => imageContent.Active = false;
    public void SetLineImage() => lineImage.Active = true;
    public void SetHowToImage(Sprite? sprite) => infoImage.FitIfAlive(sprite);
}
