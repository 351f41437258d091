/*
 * Fills in a tip's texts at once and its picture when the loader delivers it. ShowTips starts
 * both. The view can be faded from outside through GetCanvasGroup, or by running CloseTips, which
 * reports when it is done.
 */
using System.Collections;
using Duzoru.AssetBundle.Tips;
using Duzoru.Model.Tips;
using Engine;

namespace Duzoru.View.Common;

/// <summary>A tip with its picture.</summary>
public sealed class LoadingTipsPartsView : Component
{
    const float startFadeRate = 1;

    [Authored] Text loadingTipsTitleText = null!;
    [Authored] HyphenationTextComponent loadingTipsContentHyphenationText = null!;

    /// <summary>Hidden until there is a picture.</summary>
    [Authored] Node loadingTipsPickupImage = null!;

    [Authored] Image tipsPickupImage = null!;
    [Authored] Group canvasGroup = null!;

    public Group GetCanvasGroup() => canvasGroup;

    public void ShowTips(TipsMstModel tip)
    {
        SetTipsTitleText(tip.Title ?? "");
        SetTipsContentText(tip.Tips ?? "");
        LoadTipsImage(tip);
    }

    public void SetTipsTitleText(string title) => loadingTipsTitleText.Content = title;
    public void SetTipsContentText(string content) => loadingTipsContentHyphenationText.SetText(content);

    public void LoadTipsImage(TipsMstModel tip)
    {
        // Hidden before the load starts, so that the picture of an earlier tip isn't seen beside
        // the new text. It stays hidden if the callback brings null.
        loadingTipsPickupImage.Active = false;
        Run(TipsAssetLoader.Instance.LoadTipsSprite(tip, picture =>
        {
            tipsPickupImage.Fit(picture);
            loadingTipsPickupImage.Active = picture != null;
        }));
    }

    public IEnumerator CloseTips(float fadeTime, Action? callback)
    {
        if (fadeTime > 0)
        {
            // Starts from full whatever alpha an earlier fade left. With a fadeTime of 0 or less
            // alpha isn't touched, and the callback comes without a wait.
            canvasGroup.Alpha = startFadeRate;
            yield return canvasGroup.FadeTo(0, fadeTime).Ease(Ease.Linear);
        }
        callback?.Invoke();
    }
}
