namespace Engine;

/// <summary>All running tweens, stepped in the order of their starts: of two on one value, the later writes last.</summary>
sealed class Tweens(World world)
{
    readonly List<Tween> running = [];

    public void Add(Tween tween)
    {
        tween.StartFrame = world.Frame;
        if (tween.Listed) return;
        tween.Listed = true;
        running.Add(tween);
    }

    public void Step()
    {
        // those that are started by a callback have their first step in the next frame
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = running[i];
            // time counts from the frame of the start, not from the one before
            if (!tween.Adopted) tween.Advance(tween.StartFrame == world.Frame ? 0 : world.Delta);
        }
        DropEnded();
    }

    public void Each(object target, Action<Tween> action)
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
            if (running[i] is { Ended: false, Adopted: false } tween) tween.Each(target, action);
    }

    void DropEnded()
    {
        var kept = 0;
        for (var i = 0; i < running.Count; i++)
        {
            var tween = running[i];
            if (tween.Ended || tween.Adopted) tween.Listed = false;
            else running[kept++] = tween;
        }
        running.RemoveRange(kept, running.Count - kept);
    }
}
