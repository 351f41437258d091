using System.Numerics;
using Engine;

namespace App.Steps;

/// <summary>Finds the spot that a step means, as soon as just one such object can be pressed and keeps still, and goes on there.</summary>
sealed class Aim(World world, Patience patience, Seen seen)
{
    /// <summary>Lists are searched once the screen has been at rest for so long: the text may be about to come by itself.</summary>
    const float SecondsBeforeScrolling = 1;

    /// <summary>As a part of a list's window: every row is wholly seen at some stop.</summary>
    const float Stride = 0.5f;

    /// <summary>In real time two frames can follow so closely that a page which begins to slide seems to stand.</summary>
    double SecondsStill => world.Outside.InLockstep ? 0 : 0.08;

    public IEnumerable<IWait> AtObject(string name, Func<Vector2, IEnumerable<IWait>> then) => At(name, () => seen.Objects(name), then);

    /// <summary>The topmost of a list's like objects that can be pressed.</summary>
    public IEnumerable<IWait> AtFirst(string name, Func<Vector2, IEnumerable<IWait>> then) =>
        At(name, () => [.. seen.Objects(name).OrderByDescending(node => world.Reach(node).At?.Y).Take(1)], then);

    /// <summary>The one that stands in a row with that text.</summary>
    public IEnumerable<IWait> Near(string name, string text, Func<Vector2, IEnumerable<IWait>> then) =>
        At(name, () => seen.Objects(name).FindAll(node => node.Parent!.FindAllDown<Text>().Intersect(seen.Texts(text)).Any()), then);

    public IEnumerable<IWait> AtText(string text, string? within, Func<Vector2, IEnumerable<IWait>> then)
    {
        var calmSince = world.Now;
        foreach (var frame in patience.Until(IsInReach, () => Hindrance(text, Nodes())))
        {
            yield return frame;
            if (world.Outside.IsAwaited) calmSince = world.Now;
            if (world.Now - calmSince < SecondsBeforeScrolling) continue;
            // a text within a named row is scrolled to by the list around that row
            var lists = seen.All<ScrollView>(within).Union(Nodes().Select(static node => node.FindUp<ScrollView>()).OfType<ScrollView>());
            foreach (var list in lists.Where(list => world.Reach(list.Node).Possible).ToList())
                foreach (var scrolling in Search(list, IsInReach)) yield return scrolling;
            calmSince = world.Now;
        }
        foreach (var frame in At(text, Nodes, then)) yield return frame;

        bool IsInReach() => Nodes().Exists(node => world.Reach(node).Possible);

        List<Node> Nodes()
        {
            var all = seen.Texts(text, within);
            var free = all.FindAll(one => world.Reach(one.Node).Possible);
            // a button that says just this goes before a sentence that speaks of it
            var best = free.OrderByDescending(Rank).Select(Rank).FirstOrDefault();
            var meant = free.Count > 0 ? free.FindAll(one => Rank(one) == best) : all;
            return [.. meant.Select(static one => one.Node).DistinctBy(static node => node.FindUp<Control>()?.Node ?? node)];
        }

        int Rank(Text one) => (one.Node.FindUp<Control>() != null ? 2 : 0) + (one.PlainContent.Trim() == text ? 1 : 0);
    }

    IEnumerable<IWait> At(string name, Func<List<Node>> candidates, Func<Vector2, IEnumerable<IWait>> then)
    {
        Vector2? last = null;
        var stillSince = world.Now;
        foreach (var frame in patience.Until(IsReady, () => Hindrance(name, candidates()))) yield return frame;
        foreach (var frame in then(last!.Value)) yield return frame;

        bool IsReady()
        {
            var free = candidates().Select(node => (node.Path, world.Reach(node).At)).Where(static one => one.At != null).ToList();
            if (free.Count > 1) throw new StepFailed($"\"{name}\" may be {string.Join(" or ", free.Select(static one => one.Path))}");
            var before = last;
            last = free.Count == 1 ? free[0].At : null;
            var isStill = last is { } here && before is { } there && Vector2.Distance(here, there) < 1;
            if (!isStill) stillSince = world.Now;
            return isStill && world.Now - stillSince >= SecondsStill;
        }
    }

    /// <summary>From the list's beginning to its end; without success, back to where it was.</summary>
    static IEnumerable<IWait> Search(ScrollView list, Func<bool> isFound)
    {
        if (isFound() || !list.IsAlive()) yield break;
        var (before, shown) = (list.Position, list.Seen(list.Vertical ? 1 : 0));
        if (shown is <= 0 or >= 1) yield break;
        var stops = (int)MathF.Ceiling((1 - shown) / (shown * Stride));
        for (var stop = 0; stop <= stops; stop++)
        {
            var part = (float)stop / stops;
            list.Position = list.Vertical ? before with { Y = 1 - part } : before with { X = part };
            yield return Wait.EndOfFrame;
            if (isFound() || !list.IsAlive()) yield break;
        }
        list.Position = before;
    }

    string Hindrance(string name, List<Node> nodes) => nodes.Count == 0
        ? $"there is no \"{name}\" on the screen{InFront}"
        : string.Join("; ", nodes.Select(world.Reach).Select(static reach => reach.Possible ? "it never keeps still" : reach.Why));

    /// <summary>Mostly another popup than the one that the step expects.</summary>
    string InFront => seen.Objects("PopupList").SelectMany(static list => list.Children)
        .LastOrDefault(static node => node.ActiveInTree && Seen.NameOf(node) is not "Mask") is { } popup
        ? $", but {Seen.NameOf(popup)}" : "";
}
