/*
 * Changes the colour and transparency of graphics, at once or over time. The FadeIn and FadeOut
 * methods all end in Fade, which runs one named tween per graphic on RenderAlpha. FadeAction and
 * ColorTransition are routines instead: they do nothing until a caller runs them, and they step
 * through colours with waits between.
 */
using System.Collections;
using System.Globalization;
using Engine;

namespace LumoCommon.Util;

/// <summary>Colours and fades of what stands on canvases.</summary>
public static class ColorUtil
{
    const float defaultFadeTransitionTime = 1;
    const float _smoothness = 0.02f;

    /// <param name="hex">Six digits without "#".</param>
    [Spare] public static Color HexToColor(string hex, byte a) => new(Part(hex, 0), Part(hex, 2), Part(hex, 4), a / 255f);

    /// <summary>
    /// Writes the alpha inside the colour, whereas the fades write RenderAlpha and leave the colour
    /// alone.
    /// </summary>
    public static void SetAlpha(Graphic uiElement, float newAlpha) => uiElement.Color = uiElement.Color.WithAlpha(newAlpha);

    public static void FadeIn(Graphic uiElement, float fadeDuration = defaultFadeTransitionTime) => Fade(uiElement, 0, 1, fadeDuration);

    /// <summary>The object stays active when it can't be seen any more.</summary>
    public static void FadeOut(Graphic uiElement, float fadeDuration = defaultFadeTransitionTime) => Fade(uiElement, 1, 0, fadeDuration);

    public static void FadeInAll(Node parent, float fadeDuration = defaultFadeTransitionTime) =>
        FadeInAll(GetAllMaskableGraphic(parent), fadeDuration);
    public static void FadeOutAll(Node parent, float fadeDuration = defaultFadeTransitionTime) =>
        FadeOutAll(GetAllMaskableGraphic(parent), fadeDuration);

    public static void FadeInAll(IEnumerable<Graphic> uiElements, float fadeDuration = defaultFadeTransitionTime)
    {
        foreach (var element in uiElements) FadeIn(element, fadeDuration);
    }

    public static void FadeOutAll(IEnumerable<Graphic> uiElements, float fadeDuration = defaultFadeTransitionTime)
    {
        foreach (var element in uiElements) FadeOut(element, fadeDuration);
    }

    /// <summary>
    /// A parent that isn't active in the tree gives an empty array, so the Node overloads of
    /// FadeInAll and FadeOutAll then do nothing; activate the parent first.
    /// </summary>
    public static Graphic[] GetAllMaskableGraphic(Node go) => go.ActiveInTree ? [.. go.FindAllDown<Graphic>()] : [];

    /// <summary>Hands over colours on the way from one to another, the last one exactly.</summary>
    [Spare]
    public static IEnumerator FadeAction(Action<Color> fadeAction, Color startColor, Color endColor, float delay, float duration)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        var progress = 0f;
        do
        {
            fadeAction(Color.Lerp(startColor, endColor, progress));
            // A duration of 0.04 gives steps of 0.5: colours at 0 and 0.5, then the end colour
            // after the loop. A duration of 0 makes the step infinite, so the start is shown for
            // one wait and the end follows.
            progress += _smoothness / duration;
            yield return Wait.Seconds(_smoothness);
        }
        while (progress < 1);
        fadeAction(endColor);
    }

    /// <summary>Steps a graphic's colour towards the end without ever setting the end itself.</summary>
    [Spare]
    public static IEnumerator ColorTransition(Color startColor, Color endColor, Graphic mg, float smoothness,
        bool waitBetweenloop, bool _flashTransitionState, float waitBeforeRepeating, float duration, Action action)
    {
        var progress = 0f;
        do
        {
            mg.Color = Color.Lerp(startColor, endColor, progress);
            // With smoothness 0.25 and duration 1 the colours stand at 0, 0.25, 0.5 and 0.75 of
            // the way; the last one remains when the action is called.
            progress += smoothness / duration;
            yield return Wait.Seconds(smoothness);
        }
        while (progress < 1);
        if (waitBetweenloop && !_flashTransitionState) yield return Wait.Seconds(waitBeforeRepeating);
        action();
    }

    /// <summary>
    /// "ff" gives 1 and "80" gives 128 / 255, about 0.5. Other characters than hex digits throw, as
    /// does a text too short for the two digits.
    /// </summary>
    static float Part(string hex, int at) =>
        byte.Parse(hex.AsSpan(at, 2), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) / 255f;

    static void Fade(Graphic element, float from, float to, float seconds)
    {
        // a fade that still runs would go on writing after a shorter one has ended
        var name = $"fade {element.Id}";
        // The name is built from the graphic's id, so this stops only that graphic's earlier fade.
        Tween.Stop(name);
        // Set before the object becomes active, so that a fade-in doesn't start from the former
        // alpha. Each fade starts at its fixed end, even when an interrupted one stood halfway.
        element.RenderAlpha = from;
        element.Node.Active = true;
        Tween.Value(from, to, seconds, alpha => element.RenderAlpha = alpha).Ease(Ease.Linear).On(element).Named(name);
    }
}
