using System.Numerics;
using Engine;

namespace Tests;

/// <summary>Short ways to put things on a canvas and to touch them.</summary>
static class Screens
{
    /// <summary>A rectangle placed by its lower left corner, with an image that catches taps.</summary>
    public static Node Box(this Node parent, string name, float x, float y, float width, float height, bool image = true)
    {
        var node = parent.AddChild(name);
        var area = node.Area!;
        (area.AnchorMin, area.AnchorMax, area.Pivot) = (Vector2.Zero, Vector2.Zero, new Vector2(0.5f));
        (area.SizeDelta, area.AnchoredPosition) = (new Vector2(width, height), new Vector2(x + width / 2, y + height / 2));
        if (image) node.Add<Image>();
        return node;
    }

    /// <summary>Sets a field as a file would.</summary>
    public static void Fill(this Component component, string field, object value) =>
        AuthoredMember.Of(component.GetType()).First(member => member.Name == field).Set(component, value);

    public static void Do(this TestWorld test, params InputEvent[] inputs)
    {
        foreach (var input in inputs) test.World.Inputs.Enqueue(input);
        test.World.Step(1 / 30f);
    }

    public static void Tap(this TestWorld test, float x, float y) =>
        test.Do(new PointerPressed(new Vector2(x, y)), new PointerReleased(new Vector2(x, y)));

    /// <summary>Presses, moves in even steps of a frame each, and lets go.</summary>
    public static void Drag(this TestWorld test, Vector2 from, Vector2 to, int frames = 5)
    {
        test.Do(new PointerPressed(from));
        for (var i = 1; i <= frames; i++) test.Do(new PointerMoved(Vector2.Lerp(from, to, i / (float)frames)));
        test.Do(new PointerReleased(to));
    }
}
