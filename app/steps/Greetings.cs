using Duzoru.View.Common.Footer;
using Engine;

namespace App.Steps;

/// <summary>Taps through whatever greets a player at home, until the footer has been free for a while.</summary>
sealed class Greetings(World world, Patience patience, Finger finger)
{
    /// <summary>Longer than the pause between one greeting and the next.</summary>
    const float SecondsFree = 1.5f;

    const float SecondsBetweenLooks = 0.25f, LongestInAll = 180;

    /// <summary>After so many taps in a row a button is taken to lead no further, as a Skip on the last page doesn't.</summary>
    const int MostInVain = 12;

    /// <summary>The buttons of a player who wants to get on, the likeliest first. Without any she taps what lies in front.</summary>
    static readonly string[] WaysOut = ["Skip", "Close", "Later", "Cancel", "Ok", "Next"];

    public IEnumerable<IWait> Dismiss()
    {
        var (begun, freeSince) = (world.Now, world.Now);
        var (last, times) = (default(Node), 0);
        while (world.Now - freeSince < SecondsFree)
        {
            var pressable = world.Pressable();
            var isFree = pressable.Exists(static one => one.Node.FindUp<FooterCanvas>() != null);
            if (!isFree && world.Now - begun > LongestInAll)
                throw new StepFailed($"the screen isn't free; in front is {pressable.LastOrDefault().Node?.Path ?? "nothing to press"}");
            if (!isFree && pressable.Count > 0)
            {
                if (times >= MostInVain && pressable.Count > 1) pressable.RemoveAll(one => one.Node == last);
                var best = pressable.Min(static one => Rank(one.Node));
                var (node, at) = pressable.FindLast(one => Rank(one.Node) == best);
                (last, times) = (node, node == last ? times + 1 : 1);
                foreach (var frame in finger.Tap(at)) yield return frame;
            }
            foreach (var frame in patience.Pass(SecondsBetweenLooks))
            {
                yield return frame;
                if (!isFree || world.Outside.IsAwaited) freeSince = world.Now;
            }
            if (isFree && world.Now - begun > LongestInAll) yield break;
        }
    }

    static int Rank(Node node) =>
        WaysOut.TakeWhile(way => !node.Name.StartsWith(way, StringComparison.OrdinalIgnoreCase)).Count();
}
