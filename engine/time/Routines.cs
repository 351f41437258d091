/*
 * Holds started routines in one list and resumes them in two walks: Step takes those that don't
 * wait for the end of the frame, EndFrame those that do. Start runs the first step before it
 * returns. A stopped routine stays listed until a walk ends and drops it.
 */
using System.Collections;

namespace Engine;

/// <summary>All routines of a world, resumed once a frame in the order of their starts.</summary>
public sealed class Routines(World world)
{
    readonly List<Routine> active = [];
    Routine[] copy = [];

    public Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (!owner.IsAlive() || !owner.Node.ActiveInTree)
        {
            Log.Warning($"{owner.Path} is not active, so its routine doesn't run");
            // Stopped, not merely ended, so whoever yields it is never resumed.
            routine.Stop();
            return routine;
        }
        active.Add(routine);
        routine.Resume(world.Frame);
        return routine;
    }

    public void StopAll(Component owner)
    {
        foreach (var routine in active.ToArray())
            if (routine.Owner == owner) routine.Stop();
    }

    internal void StopAll(Node node)
    {
        if (node.Components.Count == 0 || active.Count == 0) return;
        foreach (var routine in active.ToArray())
            if (routine.Owner?.Node == node) routine.Stop();
    }

    internal void Step() => Walk(endOfFrame: false);

    internal void EndFrame() => Walk(endOfFrame: true);

    void Walk(bool endOfFrame)
    {
        // A resumed routine may start others and so change the list; the walk needs a snapshot.
        if (copy.Length < active.Count) copy = new Routine[active.Count * 2];
        var count = active.Count;
        active.CopyTo(copy);
        foreach (var routine in copy.AsSpan(0, count))
            if (routine.WantsEndOfFrame == endOfFrame) routine.Resume(world.Frame, endOfFrame);
        // Otherwise the array, kept between walks, would hold on to ended routines.
        Array.Clear(copy, 0, count);
        active.RemoveAll(static routine => routine.Ended);
    }
}
