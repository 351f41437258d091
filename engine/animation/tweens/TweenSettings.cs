namespace Engine;

/// <summary>What can be chained to the call that makes a tween or sequence.</summary>
public static class TweenSettings
{
    public static T Delay<T>(this T tween, float seconds) where T : Tween
    {
        tween.Delay = seconds;
        return tween;
    }

    public static T Ease<T>(this T tween, Ease ease) where T : Tween
    {
        tween.Ease = ease;
        return tween;
    }

    /// <param name="count">How often it plays in all; 0 counts as once, <see cref="Tween.Endless"/> never ends.</param>
    public static T Loop<T>(this T tween, int count, LoopType type = LoopType.Restart) where T : Tween
    {
        (tween.Loops, tween.LoopType) = (count == 0 ? 1 : count, type);
        return tween;
    }

    /// <summary>
    /// Ties it to an object or component, as tweens of an object's own values are from the start: it ends with that,
    /// and can be stopped by it.
    /// </summary>
    public static T On<T>(this T tween, object target) where T : Tween
    {
        tween.Target = target;
        return tween;
    }

    /// <summary>A text by which it can be stopped or finished.</summary>
    public static T Named<T>(this T tween, string id) where T : Tween
    {
        tween.Id = id;
        return tween;
    }

    /// <summary>Called when the delay is over, before the first step.</summary>
    public static T OnStart<T>(this T tween, Action action) where T : Tween
    {
        tween.Started += action;
        return tween;
    }

    public static T OnStep<T>(this T tween, Action action) where T : Tween
    {
        tween.Stepped += action;
        return tween;
    }

    /// <summary>Called at the end, unless it's stopped or its object is gone.</summary>
    public static T OnComplete<T>(this T tween, Action action) where T : Tween
    {
        tween.Completed += action;
        return tween;
    }
}
