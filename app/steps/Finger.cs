using System.Numerics;
using Engine;

namespace App.Steps;

/// <summary>Presses and drags as a player does. Each method goes on frame by frame.</summary>
sealed class Finger(World world, Patience patience, Seen seen)
{
    // a finger that pauses for less still gives the list some speed
    const float SecondsDragged = 0.3f, SecondsAtRest = 0.5f;

    public IEnumerable<IWait> Tap(string name, float seconds = 0)
    {
        var at = Vector2.Zero;
        foreach (var frame in Find(name, found => at = found)) yield return frame;
        world.Inputs.Enqueue(new PointerPressed(at));
        // the press is felt in the next frame, however long that is; time counts from there
        yield return Wait.EndOfFrame;
        if (seconds > 0) foreach (var frame in patience.Pass(seconds)) yield return frame;
        world.Inputs.Enqueue(new PointerReleased(at));
        yield return Wait.EndOfFrame;
    }

    /// <param name="way">In units of the canvas, y upwards.</param>
    public IEnumerable<IWait> Drag(string name, Vector2 way)
    {
        var from = Vector2.Zero;
        foreach (var frame in Find(name, found => from = found)) yield return frame;
        var to = from + way * world.ScreenSize.X / Canvas.Width;
        world.Inputs.Enqueue(new PointerPressed(from));
        yield return Wait.EndOfFrame;
        for (var begun = world.Now; world.Now - begun < SecondsDragged;)
        {
            var part = (float)(world.Now - begun) / SecondsDragged;
            world.Inputs.Enqueue(new PointerMoved(Vector2.Lerp(from, to, part)));
            yield return Wait.EndOfFrame;
        }
        // rests before it lets go, so that a list stops where it was dragged to
        world.Inputs.Enqueue(new PointerMoved(to));
        yield return Wait.EndOfFrame;
        foreach (var frame in patience.Pass(SecondsAtRest)) yield return frame;
        world.Inputs.Enqueue(new PointerReleased(to));
        yield return Wait.EndOfFrame;
    }

    /// <summary>Waits until just one object of that name can be pressed and keeps still.</summary>
    IEnumerable<IWait> Find(string name, Action<Vector2> found)
    {
        Vector2? last = null;
        return patience.Until(IsReady, Hindrance);

        bool IsReady()
        {
            var reached = seen.Objects(name).Select(node => (Node: node, world.Reach(node).At)).Where(static one => one.At != null).ToList();
            if (reached.Count > 1) throw new StepFailed($"\"{name}\" may be {string.Join(" or ", reached.Select(static one => one.Node.Path))}");
            var at = reached.Count == 1 ? reached[0].At : null;
            var still = at is { } here && last is { } before && Vector2.Distance(here, before) < 1;
            last = at;
            if (still) found(at!.Value);
            return still;
        }

        string Hindrance() => seen.Objects(name) switch
        {
            [] => $"there is no \"{name}\" on the screen",
            var nodes => string.Join("; ", nodes.Select(node => world.Reach(node)).Select(static reach => reach.Possible ? "it never keeps still" : reach.Why)),
        };
    }
}
