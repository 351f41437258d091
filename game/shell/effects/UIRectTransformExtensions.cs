/*
 * Moves an area off to one side and brings it back, leaving the fades to Entrance. ElementsConceal
 * returns a param that holds the resting position and the side, and the same param belongs in
 * ElementsEnter, which slides the area back to that position.
 */
using System.Numerics;
using Engine;

namespace Duzoru.Util.Extensions;

public static class UIRectTransformExtensions
{
    public static UIRectTransformExtParam ElementsConceal(this Area element, UIRectTransformExtParam? param = null)
    {
        // A param used before keeps its defaultPosition. A new one must read the position here,
        // before the shift below changes it.
        if (param != null) param.StopTweens();
        else param = new UIRectTransformExtParam { defaultPosition = element.AnchoredPosition };
        element.AnchoredPosition += new Vector2(param.isLeft ? -Entrance.Aside : Entrance.Aside, 0);
        Entrance.Conceal(element.Node, param);
        return param;
    }

    /// <summary>Hides it at one side, and lets it enter from there to where it stands now.</summary>
    public static void SlideIn(this Area element, bool isLeft) =>
        element.ElementsEnter(element.ElementsConceal(new() { defaultPosition = element.AnchoredPosition, isLeft = isLeft }));

    public static void ElementsEnter(this Area element, UIRectTransformExtParam param, Action? action = null) =>
        Entrance.Enter(element.Node, param, seconds => element.SlideTo(param.defaultPosition, seconds), action);

    public static void ElementsFadeOut(this Area element, Action? action = null) => Entrance.FadeOut(element.Node, action);
    public static void ElementsFadeIn(this Area element, Action? action = null) => Entrance.FadeIn(element.Node, action);
}
