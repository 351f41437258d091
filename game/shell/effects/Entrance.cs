/*
 * Hides an element, then brings it in by fading its group while a tween of the caller's choice
 * moves it. Conceal comes before Enter: it notes in the param how the group was, and Enter gives
 * taps back from there. FadeOut and FadeIn use no param and only change the element's group.
 */
using Engine;

namespace Duzoru.Util.Extensions;

/// <summary>The one way in which panels and lists slide in when a screen opens.</summary>
static class Entrance
{
    public const float Aside = 1024;
    const float FadeSeconds = 0.6f, MoveSeconds = 0.3f, QuickSeconds = 0.2f;

    public static void Conceal<T>(Node element, EntranceParam<T> param) where T : struct
    {
        if (element.Get<Group>() is { } group)
        {
            param.storeAlpha = group.Alpha;
            param.storeBlocksRaycasts = group.CatchesTaps;
        }
        else
        {
            // Marked as added here, so that Enter takes it away again after the fade.
            group = element.Add<Group>();
            (param.addCanvasGroup, param.storeBlocksRaycasts) = (true, true);
        }
        (group.Alpha, group.CatchesTaps) = (0, true);
    }

    public static void Enter<T>(Node element, EntranceParam<T> param, Func<float, Tween> move, Action? action) where T : struct
    {
        param.effectFinishCounter = 0;
        // Without a group nothing moves, and the action isn't called.
        if (element.Get<Group>() is not { } group)
        {
            Log.Info("CanvasGroup not found!!. Please execute method [ElementsConceal] before calling.");
            return;
        }
        param.fadeInTweener = group.FadeTo(1, FadeSeconds).OnComplete(() =>
        {
            param.fadeInTweener = null;
            group.CatchesTaps = param.storeBlocksRaycasts;
            if (param.addCanvasGroup) group.Destroy();
            param.addCanvasGroup = false;
            Finished();
        });
        param.moveTweener = move(MoveSeconds).OnComplete(() =>
        {
            param.moveTweener = null;
            Finished();
        });

        void Finished()
        {
            // Fade and move each count once, in whichever order they end: the first makes 1, the
            // second 2, and only then the action runs.
            if (++param.effectFinishCounter > 1) action?.Invoke();
        }
    }

    /// <summary>
    /// Starts from the present alpha and leaves the group in place, invisible but still catching
    /// taps.
    /// </summary>
    public static void FadeOut(Node element, Action? action)
    {
        var group = element.Get<Group>() ?? element.Add<Group>();
        group.CatchesTaps = true;
        group.FadeTo(0, QuickSeconds).OnComplete(() => action?.Invoke());
    }

    /// <summary>Takes the group away at the end, also one that was there before.</summary>
    public static void FadeIn(Node element, Action? action)
    {
        var group = element.Get<Group>() ?? element.Add<Group>();
        (group.Alpha, group.CatchesTaps) = (0, true);
        group.FadeTo(1, QuickSeconds).OnComplete(() =>
        {
            group.Destroy();
            action?.Invoke();
        });
    }
}
