/*
 * Times templates without a window: reading each by its name, then copying it 400 times. All names
 * share one content and one world, so a later reading can profit from an earlier one.
 */
using System.Diagnostics;
using System.Globalization;
using App;
using Engine;

namespace Bench;

/// <summary>What templates cost: the first reading of each, then a copy, which lists and popups make while the player waits.</summary>
static class CopyBench
{
    const int Copies = 400;

    public static void Run()
    {
        var files = GameContent.Open();
        using var world = new World(files, new QuietDevice(Path.GetTempPath()));
        var scene = world.NewScene("Bench");
        // Two names come twice, to show what asking for a template again takes.
        foreach (var name in new[] { "ButtonBase", "ListRow", "GalleryPopup", "GallerySecondPopup", "ListRow", "GalleryPopup" })
        {
            var begun = Stopwatch.GetTimestamp();
            var template = files.Template(name);
            var read = Stopwatch.GetElapsedTime(begun).TotalMilliseconds;

            var times = new double[Copies];
            for (var i = 0; i < Copies; i++)
            {
                begun = Stopwatch.GetTimestamp();
                var copy = template.Copy();
                times[i] = Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
                // Outside the timed part, and at once, so that copies don't pile up and slow the
                // later ones.
                copy.DestroyNow();
            }
            // Sorted so that the middle one, at 200 of 400, can be taken; a few slow copies hardly
            // move it.
            Array.Sort(times);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"copy: {name}, {Count(template)} objects, read in {read:F1} ms, "
                + $"a copy takes {times[Copies / 2]:F3} ms (median of {Copies})"));
        }
    }

    /// <summary>
    /// Counts the node and all below it: a root with two leaves gives 3.
    /// </summary>
    static int Count(Node node) => 1 + node.Children.Sum(Count);
}
