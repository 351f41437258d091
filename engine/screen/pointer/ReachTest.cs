using System.Numerics;

namespace Engine;

/// <summary>Looks for a spot where an object can be pressed, as a player would: its middle first, then ever nearer to its edge.</summary>
sealed class ReachTest(World world)
{
    static readonly Vector2[] spots =
    [
        .. from x in Enumerable.Range(1, 9)
           from y in Enumerable.Range(1, 9)
           let spot = new Vector2(x, y) / 10
           orderby Vector2.DistanceSquared(spot, new Vector2(0.5f))
           select spot
    ];

    readonly HitTest hits = new(world);

    public Reach Of(Node node)
    {
        if (!node.IsAlive() || !node.ActiveInTree) return new Reach(null, Why: $"{node.Path} is not shown");
        if (Surface(node) is not { } surface) return new Reach(null, Why: $"{node.Path} has nothing that takes taps");
        if (node.FindUp<Control>() is { IsInteractable: false } control)
            return new Reach(null, Why: $"{control.Node.Path} is switched off");

        var screen = new Rect(0, 0, world.ScreenSize.X, world.ScreenSize.Y);
        var rect = surface.Area!.Rect;
        Node? cover = null;
        foreach (var spot in spots)
        {
            if (hits.OnScreen(surface, rect.Min + rect.Size * spot) is not { } at || !screen.Contains(at)) continue;
            var found = hits.Find(at);
            if (found != null && Means(found, node) && !world.Pointer.IsTooSoon(found, at)) return new Reach(at);
            cover ??= found;
        }
        return cover != null
            ? new Reach(null, cover, $"{node.Path} is covered by {cover.Path}")
            : new Reach(null, Why: $"{node.Path} lies outside of the screen or of its list");
    }

    /// <summary>Those that would hear of a press on one of the pictures that are shown.</summary>
    public List<Node> Answering()
    {
        var found = new List<Node>();
        foreach (var entry in world.Lineup.Update().Entries)
        {
            if (!entry.TakesTaps || entry.Renderer is not Graphic { CatchesTaps: true, Node: var node }) continue;
            if ((node.NearestWith<ITapHandler>() ?? node.NearestWith<IPressHandler>()) is { } handler) found.Add(handler);
        }
        return [.. found.Distinct()];
    }

    /// <summary>What shows the object to a finger: its own rectangle or, for one without size, that of the first picture below.</summary>
    static Node? Surface(Node node) =>
        node.Area is { Rect: { Width: > 0, Height: > 0 } } ? node : node.FindDown<Graphic>()?.Node;

    /// <summary>A press there lands on the object, or on the button that the object is a part of.</summary>
    static bool Means(Node found, Node wanted)
    {
        for (var above = found; above != null; above = above.Parent)
            if (above == wanted) return true;
        return wanted.NearestWith<ITapHandler>() is { } handler && found.NearestWith<ITapHandler>() == handler;
    }
}
