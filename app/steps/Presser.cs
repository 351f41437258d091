using Engine;

namespace App.Steps;

/// <summary>For what takes an unknown number of taps, such as a battle by hand.</summary>
sealed class Presser(World world, Patience patience, Seen seen, Finger finger)
{
    const float SecondsBetweenTaps = 0.5f, SecondsBetweenRepeats = 1;
    const int MostRepeats = 30;

    /// <summary>Each time the one of them that has waited longest, of those that can be pressed.</summary>
    public IEnumerable<IWait> Press(IEnumerable<string> names, Condition until)
    {
        var (inTurn, last) = (names.ToList(), world.Now);
        foreach (var frame in patience.Until(until.Holds, () => until.Explain("it didn't come")))
        {
            yield return frame;
            if (world.Now - last < SecondsBetweenTaps || until.Holds()) continue;
            last = world.Now;
            var free = from name in inTurn from node in seen.Objects(name) select (Name: name, world.Reach(node).At);
            if (free.FirstOrDefault(static one => one.At != null) is not (var next, { } at)) continue;
            inTurn.Remove(next);
            inTurn.Add(next);
            foreach (var tapping in finger.Tap(at)) yield return tapping;
        }
    }

    /// <summary>Calls on the way are no sign of progress here: two screens that lead back to each other make them for ever.</summary>
    public IEnumerable<IWait> Repeat(Func<IEnumerable<IWait>> act, Condition until)
    {
        for (var times = 0; !until.Holds(); times++)
        {
            if (times == MostRepeats) throw new StepFailed(until.Explain($"it didn't come after {MostRepeats} times"));
            foreach (var frame in act().Concat(patience.Pass(SecondsBetweenRepeats))) yield return frame;
        }
    }
}
