using System.Numerics;

namespace Engine;

/// <summary>Looks at the screen as a fussy player would. <see cref="Meant"/> in a template tells what is on purpose.</summary>
public sealed partial class Frowns(World world)
{
    /// <summary>Pixels that nobody would notice.</summary>
    const float Slack = 3;

    const float LeastSeen = 0.1f;

    readonly HitTest hits = new(world);

    Rect Screen => new(0, 0, world.ScreenSize.X, world.ScreenSize.Y);

    /// <param name="typed">What the player has written herself is never the game's fault.</param>
    public List<Frown> Find(string typed = "") =>
    [
        .. world.Lineup.Update().Entries.ToArray().Where(static entry => entry.Alpha > LeastSeen).SelectMany(entry => At(entry, typed)),
        .. OffScreen(),
        .. Overlaps(),
    ];

    IEnumerable<Frown> At(Lineup.Entry entry, string typed)
    {
        var node = entry.Renderer.Node;
        if (entry.Renderer is Graphic graphic && graphic.Color.A * graphic.RenderAlpha <= LeastSeen) return [];
        if (entry.Renderer is Text text) return At(text, entry.Clip, typed);
        return entry.Renderer.Picture is { IsPlaceholder: true, Name: var name } ? [new(node, $"{name} is missing", default)] : [];
    }

    IEnumerable<Frown> OffScreen() =>
        from node in new ReachTest(world).Answering()
        where node.FindUp<ScrollView>() == null && !Meant.Says(node, static meant => meant.OffScreen)
        let place = PlaceOf(node)
        // what reaches across the screen is a backdrop or a bar
        where place.Width < Screen.Width - Slack && place.Height < Screen.Height - Slack && !Holds(Screen, place)
        select new Frown(node, "it can be pressed, but lies off the screen", place);

    /// <summary>What lies wholly within another is a part of it, and lists pass under whatever floats above them.</summary>
    IEnumerable<Frown> Overlaps()
    {
        var all = world.Pressable().Select(static one => one.Node).Where(static node => !Meant.Says(node, static meant => meant.Overlap))
            .Select(node => (Node: node, Place: PlaceOf(node), List: node.FindUp<ScrollView>())).ToList();
        return from pair in all.Index()
               let one = pair.Item
               from other in all.Skip(pair.Index + 1)
               where one.List == other.List && !Holds(one.Place, other.Place) && !Holds(other.Place, one.Place)
               where !IsBelow(other.Node, one.Node) && !IsBelow(one.Node, other.Node)
               let both = one.Place.Intersect(other.Place)
               where both is { Width: > 3 * Slack, Height: > 3 * Slack }
               select new Frown(other.Node, $"it overlaps {one.Node.Path} by {SizeOf(both)}, and both can be pressed", both);
    }

    Rect PlaceOf(Node node) => PlaceOf(node, node.Area?.Rect ?? default);

    Rect PlaceOf(Node node, Rect rect) => hits.OnScreen(node, rect.Min) is { } one && hits.OnScreen(node, rect.Max) is { } other
        ? Rect.Between(Vector2.Min(one, other), Vector2.Max(one, other))
        : default;

    static string SizeOf(Rect rect) => $"{rect.Width:F0} × {rect.Height:F0}";

    static bool IsBelow(Node node, Node other) => node.Parent is { } parent && (parent == other || IsBelow(parent, other));

    static bool Holds(Rect outer, Rect inner)
    {
        var wide = outer.Grow(Slack);
        return wide.Contains(inner.Min) && wide.Contains(inner.Max);
    }
}
