/*
 * Builds the loading screen from templates and fades it away again. Show clears what is up, then
 * adds mask, background and, if one is drawn, a tip. Hide runs a routine that fades tip and
 * background together and then clears. Both work on the same parts, whose Round tells a late Hide
 * that a newer Show has replaced them.
 */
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
    const string TipsObjName = "TipsViewParts";

    /// <param name="Rate">The rates of all tips up to and with this one.</param>
    public readonly record struct RateRange(int Index, int Rate, TipsMstModel TipsMst);

    readonly ShownParts parts = new();
    CommonBackgroundParts? backgroundPartsView;
    LoadingTipsPartsView? tipsPartsView;

    [Authored] Node rootCanvas = null!;

    // templates
    [Authored] Node modalMaskParts = null!;
    [Authored] Node backgroundParts = null!;
    [Authored] Node tipsParts = null!;

    public void Show(TipsType type)
    {
        Clear();
        parts.Add(modalMaskParts, rootCanvas, "ModalMaskParts");
        var background = parts.Add(backgroundParts, rootCanvas, "BackgroundParts");
        backgroundPartsView = background.Get<CommonBackgroundParts>();
        background.Get<Animator>()?.SetBool("TransitionIn", true);
        // Without a tip the screen still stands: Clear has left tipsPartsView null, and Hide
        // passes over it.
        if (Draw(TipsMstModelRepository.Instance.GetTypeGroup(type)) is not { } tip) return;
        tipsPartsView = parts.Add(tipsParts, rootCanvas, TipsObjName).Get<LoadingTipsPartsView>();
        tipsPartsView!.ShowTips(tip);
    }

    /// <param name="callback">Called when all of it is gone.</param>
    public void Hide(Action? callback)
    {
        // Taken before the routine waits. A Show during the first frame or the fade raises Round,
        // and the checks below then leave its new parts alone.
        var round = parts.Round;
        Run(Steps());

        IEnumerator Steps()
        {
            yield return null;
            if (round == parts.Round && parts.Any)
            {
                tipsPartsView?.GetCanvasGroup().FadeTo(0, FadeTime);
                yield return CloseBackground(FadeTime, null);
                if (round == parts.Round) Clear();
            }
            // Runs even if nothing was shown or a newer Show took over, so a waiting caller goes
            // on.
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
        // The lambda adds to total, so the list must be filled before total is read. Rates 10, 30
        // and 60 become 10, 40 and 100; a drawn 35 gives the second tip, the first whose sum
        // reaches it. An empty list finds the default range, whose tip is null.
        var total = 0;
        List<RateRange> ranges = [.. tips.Select((tip, index) => new RateRange(index, total += tip.Rate, tip))];
        var drawn = IEnumerableExtension.Generator.Next(total + 1);
        return ranges.Find(range => range.Rate >= drawn).TipsMst;
    }

    void Clear()
    {
        parts.Clear();
        (backgroundPartsView, tipsPartsView) = (null, null);
    }
}
