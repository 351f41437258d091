/*
 * Lays out one how-to-play page for GvgBattleEventHowToPlayPopupView, which calls SetView and then
 * either hides the picture's area or has a picture loaded into it.
 */
using Engine;

namespace Duzoru.View.GvgBattleEvent;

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
        titleText.Content = titleString ?? "";
        contentText.Content = contentString ?? "";
        // Pages that are notes go without the background.
        background.Enabled = !isNotes;
        howToPlayButton.SetContentId(contentId);
        howToPlayButton.Node.Active = isShowDetailButton;
    }

    public void HideImageContent() => imageContent.Active = false;
    public void SetLineImage() => lineImage.Active = true;
    /// <summary>
    /// The load may end after the popup has closed, so the image is checked before it is filled.
    /// </summary>
    public void SetHowToImage(Sprite? sprite) => infoImage.FitIfAlive(sprite);
}
