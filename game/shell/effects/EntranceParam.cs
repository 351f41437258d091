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
        defaultPosition = default;
        addCanvasGroup = false;
        storeAlpha = 0;
        storeBlocksRaycasts = false;
    }

    internal void StopTweens()
    {
        fadeInTweener?.Stop();
        moveTweener?.Stop();
        fadeInTweener = null;
        moveTweener = null;
        effectFinishCounter = 0;
    }
}

public sealed class UIRectTransformExtParam : EntranceParam<Vector2>
{
    /// <summary>Come from the left instead of the right.</summary>
    public bool isLeft;
}

public sealed class UIScrollRectExtParam : EntranceParam<Vector3>;
