using System.Numerics;
using Engine;

namespace Duzoru.Util.Extensions;

/// <summary>What links hiding an element to its entrance. The screen keeps one for each element.</summary>
public abstract class EntranceParam<T> where T : struct
{
    public T defaultPosition;
    public bool addCanvasGroup;
    public float storeAlpha;
    public bool storeBlocksRaycasts;
    public int effectFinishCounter;
    public Tween? fadeInTweener;
    public Tween? moveTweener;

    public void Clear()
    {
        StopTweens();
        (defaultPosition, addCanvasGroup, storeAlpha, storeBlocksRaycasts) = (default, false, 0, false);
    }

    internal void StopTweens()
    {
        fadeInTweener?.Stop();
        moveTweener?.Stop();
        (fadeInTweener, moveTweener, effectFinishCounter) = (null, null, 0);
    }
}

public sealed class UIRectTransformExtParam : EntranceParam<Vector2>
{
    /// <summary>Come from the left instead of the right.</summary>
    public bool isLeft;
}

public sealed class UIScrollRectExtParam : EntranceParam<Vector3>;

/// <summary>The one way in which panels and lists slide in when a screen opens.</summary>
static class Entrance
{
    public const float Aside = 1024;
    const float FadeSeconds = 0.6f, MoveSeconds = 0.3f, QuickSeconds = 0.2f;

    public static void Conceal<T>(Node element, EntranceParam<T> param) where T : struct
    {
        if (element.Get<Group>() is { } group) (param.storeAlpha, param.storeBlocksRaycasts) = (group.Alpha, group.CatchesTaps);
        else
        {
            group = element.Add<Group>();
            (param.addCanvasGroup, param.storeBlocksRaycasts) = (true, true);
        }
        (group.Alpha, group.CatchesTaps) = (0, true);
    }

    public static void Enter<T>(Node element, EntranceParam<T> param, Func<float, Tween> move, Action? action) where T : struct
    {
        param.effectFinishCounter = 0;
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
            if (++param.effectFinishCounter > 1) action?.Invoke();
        }
    }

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

public static class UIRectTransformExtensions
{
    public static UIRectTransformExtParam ElementsConceal(this Area element, UIRectTransformExtParam? param = null)
    {
        if (param != null) param.StopTweens();
        else param = new UIRectTransformExtParam { defaultPosition = element.AnchoredPosition };
        element.AnchoredPosition += new Vector2(param.isLeft ? -Entrance.Aside : Entrance.Aside, 0);
        Entrance.Conceal(element.Node, param);
        return param;
    }

    public static void ElementsEnter(this Area element, UIRectTransformExtParam param, Action? action = null) =>
        Entrance.Enter(element.Node, param, seconds => element.SlideTo(param.defaultPosition, seconds), action);

    public static void ElementsFadeOut(this Area element, Action? action = null) => Entrance.FadeOut(element.Node, action);
    public static void ElementsFadeIn(this Area element, Action? action = null) => Entrance.FadeIn(element.Node, action);
}

public static class UIScrollRectExtensions
{
    public static UIScrollRectExtParam ElementsConceal(this ScrollView element, UIScrollRectExtParam? param = null)
    {
        var node = element.Node;
        if (param != null) param.StopTweens();
        else param = new UIScrollRectExtParam { defaultPosition = node.Position };
        node.Position = node.Position with { X = Entrance.Aside };
        Entrance.Conceal(node, param);
        return param;
    }

    public static void ElementsEnter(this ScrollView element, UIScrollRectExtParam param, Action? action = null) =>
        Entrance.Enter(element.Node, param, seconds => element.Node.MoveTo(param.defaultPosition, seconds), action);

    public static void ElementsFadeOut(this ScrollView element, Action? action = null) => Entrance.FadeOut(element.Node, action);
    public static void ElementsFadeIn(this ScrollView element, Action? action = null) => Entrance.FadeIn(element.Node, action);
}
