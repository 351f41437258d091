/*
 * Fills one page of an explanation and reports when its picture is settled. Title and text appear
 * at once, while the picture loads behind a loading sign. MiniTutorialPopupParts waits for
 * IsFinishLoadImage on each page before it makes the next.
 */
using Duzoru.AssetBundle.Tutorial;
using Duzoru.Model.Tutorial;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Tutorial;

/// <summary>A page: a title, a picture and what there is to say.</summary>
public sealed class MiniTutorialParts : Component
{
    [Authored] Text miniTutorialTitleText = null!;
    [Authored] Image miniTutorialImage = null!;
    [Authored] HyphenationTextComponent loadingTipsContentHyphenationText = null!;
    [Authored] MiniLoadingParts miniLoadingParts = null!;

    /// <summary>The picture is there, or can't be had.</summary>
    public bool IsFinishLoadImage { get; private set; }

    public void InitializeView(MiniTutorialTipsMstModel model)
    {
        miniTutorialTitleText.Content = model.Title;
        loadingTipsContentHyphenationText.SetText(model.Tips);
        miniLoadingParts.Init();
        miniLoadingParts.StartLoading();
        Run(MiniTutorialAssetLoader.Instance.LoadTipsSprite(model.Record, picture => miniLoadingParts.EndLoading(() =>
        {
            // Runs when the loading sign has gone. Without a picture the image is switched off,
            // but the page still counts as finished; otherwise the popup would wait on it and its
            // close button would stay locked.
            miniTutorialImage.Sprite = picture;
            miniTutorialImage.Enabled = picture != null;
            IsFinishLoadImage = true;
        })));
    }
}
