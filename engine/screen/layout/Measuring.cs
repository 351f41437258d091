using System.Numerics;

namespace Engine;

/// <summary>Asks objects for the room that they need.</summary>
static class Measuring
{
    /// <summary>What the object's own layout element says, then what its contents need; any other object keeps its size.</summary>
    public static Wish Wish(Node node, int axis)
    {
        LayoutElement? element = null;
        Wish? contents = null;
        foreach (var component in node.ComponentList)
        {
            if (!component.Enabled) continue;
            if (component is LayoutElement found) element = found;
            else if (component is LayoutGroup group) contents = group.Measure(axis);
            else if (component is IMeasured measured) contents ??= Contents(measured, node.Area!, axis);
        }
        var size = node.Area!.AnchorMin[axis] == node.Area.AnchorMax[axis] ? node.Area.SizeDelta[axis] : 0;
        var wish = contents ?? new Wish(size, size, Fixed: true);
        return element?.Over(wish, axis) ?? wish;
    }

    static Wish Contents(IMeasured measured, Area area, int axis)
    {
        var size = measured.Measure(axis == 0 ? float.PositiveInfinity : area.Size.X)[axis];
        return new Wish(axis == 0 ? 0 : size, size);
    }

    public static void Resize(Area area, int axis, float size)
    {
        var delta = area.SizeDelta;
        delta[axis] = size - (area.Size[axis] - delta[axis]);
        if (delta != area.SizeDelta) area.SizeDelta = delta;
    }

    /// <summary>Puts a child so far from the left, or from the top, of the group that it stands in.</summary>
    public static void Place(Area area, int axis, float start, float? size)
    {
        var min = area.AnchorMin;
        var max = area.AnchorMax;
        var delta = area.SizeDelta;
        var at = area.AnchoredPosition;
        min[axis] = max[axis] = axis;
        if (size is { } given) delta[axis] = given;
        at[axis] = axis == 0 ? start + area.Pivot.X * delta.X : -start - (1 - area.Pivot.Y) * delta.Y;
        Put(area, min, max, delta, at);
    }

    /// <summary>Leaves alone what is right already, so that a screen at rest stays at rest.</summary>
    public static void Put(Area area, Vector2 min, Vector2 max, Vector2 delta, Vector2 at)
    {
        if (min != area.AnchorMin) area.AnchorMin = min;
        if (max != area.AnchorMax) area.AnchorMax = max;
        if (delta != area.SizeDelta) area.SizeDelta = delta;
        if (at != area.AnchoredPosition) area.AnchoredPosition = at;
    }
}
