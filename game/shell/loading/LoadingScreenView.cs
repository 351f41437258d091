using System.Collections;
using Duzoru.Model.Tips;
using Engine;
using LumoCommon;
using LumoCommon.Core.Extension;

namespace Duzoru.View.Common;

/// <summary>Covers the screen with a background and a tip while a battle or another large scene gets ready.</summary>
public sealed class LoadingScreenView : SceneSingleton<LoadingScreenView>
{
    const float FadeTime = 0.5f;

    readonly ShownParts parts = new();
    CommonBackgroundParts? backgroundPartsView;
    LoadingTipsPartsView? tipsPartsView;
    Routine? running;

    [Authored] Node rootCanvas = null!;

    // templates
    [Authored] Node modalMaskParts = null!;
    [Authored] Node backgroundParts = null!;
    [Authored] Node tipsParts = null!;

    public void Show(TipsType type)
    {
        running?.Stop();
        Clear();
        parts.Add(modalMaskParts, rootCanvas, "ModalMaskParts");
        var background = parts.Add(backgroundParts, rootCanvas, "BackgroundParts");
        backgroundPartsView = background.Get<CommonBackgroundParts>();
        background.Get<Animator>()?.SetBool("TransitionIn", true);
        if (Draw(TipsMstModelRepository.Instance.GetTypeGroup(type)) is not { } tip) return;
        tipsPartsView = parts.Add(tipsParts, rootCanvas, "TipsViewParts").Get<LoadingTipsPartsView>();
        tipsPartsView!.ShowTips(tip);
    }

    /// <param name="callback">Called when all of it is gone.</param>
    public void Hide(Action? callback)
    {
        running?.Stop();
        running = Run(Steps());

        IEnumerator Steps()
        {
            yield return null;
            tipsPartsView?.GetCanvasGroup().FadeTo(0, FadeTime);
            if (parts.Any) yield return CloseBackground(FadeTime, null);
            Clear();
            callback?.Invoke();
        }
    }

    public IEnumerator CloseBackground(float fadeTime, Action? callback)
    {
        backgroundPartsView?.GetCanvasGroup()?.FadeTo(0, fadeTime);
        yield return Wait.Seconds(fadeTime);
        callback?.Invoke();
    }

    /// <summary>The higher its rate, the oftener a tip is drawn.</summary>
    internal static TipsMstModel? Draw(IReadOnlyList<TipsMstModel> tips)
    {
        var left = IEnumerableExtension.Generator.Next(tips.Sum(static tip => tip.Rate) + 1);
        foreach (var tip in tips)
        {
            left -= tip.Rate;
            if (left <= 0) return tip;
        }
        return null;
    }

    void Clear()
    {
        parts.Clear();
        (backgroundPartsView, tipsPartsView) = (null, null);
    }
}
