/*
 * Hides a scroll view at the side and lets it enter again, by moving its node. The param from
 * ElementsConceal carries the place to return to and goes on to ElementsEnter.
 */
using Engine;

namespace Duzoru.Util.Extensions;

public static class UIScrollRectExtensions
{
    public static UIScrollRectExtParam ElementsConceal(this ScrollView element, UIScrollRectExtParam? param = null)
    {
        var node = element.Node;
        if (param != null) param.StopTweens();
        else param = new UIScrollRectExtParam { defaultPosition = node.Position };
        // X is set outright, not added to, so concealing twice ends at the same spot. The other
        // coordinates stay.
        node.Position = node.Position with { X = Entrance.Aside };
        Entrance.Conceal(node, param);
        return param;
    }

    public static void ElementsEnter(this ScrollView element, UIScrollRectExtParam param, Action? action = null) =>
        Entrance.Enter(element.Node, param, seconds => element.Node.MoveTo(param.defaultPosition, seconds), action);

    public static void ElementsFadeOut(this ScrollView element, Action? action = null) => Entrance.FadeOut(element.Node, action);
    public static void ElementsFadeIn(this ScrollView element, Action? action = null) => Entrance.FadeIn(element.Node, action);
}
