using Engine;
using LumoCommon;

namespace Duzoru.View.Common;

/// <summary>A bar at the edge of the screen that scenes show, hide, fade and take out of the player's reach.</summary>
public abstract class BarCanvas<T> : SceneSingleton<T> where T : BarCanvas<T>
{
    const float fadeOutAnimationDuration = 0.2f, fadeInAnimationDuration = 0.2f;

    Tween? fadeAnimationTweener;

    [Authored] Group canvasGroup = null!;

    /// <summary>Greys the bar while it can't be used.</summary>
    [Authored] Image maskImage = null!;

    public void SetActive(bool active) => Node.Active = active;

    public void Show() => Set(1, reachable: true);
    public void Hide() => Set(0, reachable: false);

    public void ShowMask()
    {
        SetReachable(false);
        maskImage.Node.Active = true;
    }

    public void HideMask()
    {
        SetReachable(true);
        maskImage.Node.Active = false;
    }

    public void FadeIn() => Fade(1, fadeInAnimationDuration);
    public void FadeOut() => Fade(0, fadeOutAnimationDuration);

    void Fade(float alpha, float seconds)
    {
        fadeAnimationTweener?.Stop();
        fadeAnimationTweener = canvasGroup.FadeTo(alpha, seconds).OnComplete(() => SetReachable(alpha > 0));
    }

    void Set(float alpha, bool reachable)
    {
        fadeAnimationTweener?.Stop();
        canvasGroup.Alpha = alpha;
        SetReachable(reachable);
    }

    void SetReachable(bool reachable) => canvasGroup.Interactable = canvasGroup.CatchesTaps = reachable;
}
