/*
 * Compares the game with and without the developers' switch. Run first times whole starts without
 * a window, then opens the game in one and lets Driver run Steps there. Steps compares pictures
 * drawn at rest, then single frames with the console enabled and disabled in turn, and finally
 * times two openings. Measure wraps the window's frames and fills the list that Steps reads.
 */
using System.Diagnostics;
using App;
using Duzoru.Development.View;
using Engine;

namespace Bench;

/// <summary>What the switch for developers costs: at the start, in a frame while the console is closed, and to open that.</summary>
sealed class DebugBench(World world, GameWindow window)
{
    const int Starts = 3, Frames = 1200;
    const float RestSeconds = 3;

    readonly List<double> frames = [];

    public static async Task<int> Run()
    {
        var steps = Path.GetTempFileName();
        // The only step is to wait for the title, so each run ends once that is reached.
        await File.WriteAllTextAsync(steps, "wait scene Login");
        List<double> plain = [], debugged = [];
        // One round more than Starts: of the four, the first is skipped below and three are left
        // for the median.
        for (var i = 0; i <= Starts; i++)
        {
            plain.Add(await Start(["--steps", steps]));
            debugged.Add(await Start(["--steps", steps, "--debug"]));
        }
        File.Delete(steps);
        // the first of each has waited for the compiler
        Tell($"start to the title: {Median(plain.Skip(1)):F0} ms without the switch, {Median(debugged.Skip(1)):F0} ms with it");

        return await WindowRun.Play(Options.Read(["--show", "Top", "--player", "regular"]),
            static (world, window) => world.Lasting.Add("Bench").Add(new Driver(new DebugBench(world, window))));
    }

    static async Task<double> Start(string[] arguments)
    {
        var begun = Stopwatch.GetTimestamp();
        await SteppedRun.Play(Options.Read(arguments));
        return Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
    }

    /// <summary>
    /// Takes the upper of the two middle values when the number is even: entry 300 of 600. It needs
    /// at least one value.
    /// </summary>
    static double Median(IEnumerable<double> times) => times.Order().ToList() is var sorted ? sorted[sorted.Count / 2] : 0;
    static void Tell(FormattableString line) => Console.WriteLine(FormattableString.Invariant(line));

    System.Collections.IEnumerator Steps()
    {
        yield return Wait.Until(() => world.Main?.Name == "Top" && DebugConsole.Current != null);
        yield return Wait.Seconds(RestSeconds);
        var console = DebugConsole.Current!;
        var drawn = new List<int>();
        foreach (var isThere in (bool[])[false, true])
        {
            // Off first and on second, which is the order in which drawn is read below.
            console.Enabled = isThere;
            var before = window.Pictures;
            yield return Wait.Seconds(RestSeconds);
            drawn.Add(window.Pictures - before);
        }
        Tell($"pictures drawn in {RestSeconds} s of rest: {drawn[0]} without the console, {drawn[1]} with it closed (goal: no more)");

        // frame by frame in turn, so that whatever else the machine does meets both alike
        window.AroundFrame = Measure;
        while (frames.Count < Frames)
        {
            yield return null;
            // This runs inside a frame that is not in the list yet, so it sets the next one:
            // during entry 0 the console goes on for entry 1, during entry 1 off for entry 2. Odd
            // entries are therefore those with the console, and the medians below rely on it.
            console.Enabled = frames.Count % 2 == 0;
        }
        var (without, with) = (Median(frames.Where((_, i) => i % 2 == 0)), Median(frames.Where((_, i) => i % 2 == 1)));
        Tell($"a frame: {without:F2} ms without the console, {(with / without - 1) * 100:F1} % more with it closed (allowed 1 %)");

        console.Enabled = true;
        foreach (var which in (string[])["first", "second"])
        {
            // The frame in which Show is called is added when it ends, so after the yield it is
            // entry 0. The list must be empty before that.
            frames.Clear();
            console.Show();
            yield return null;
            TownBench.Tell($"the console's {which} opening", frames[0], allowed: 100);
            console.Hide();
            yield return null;
        }
        window.Close();
    }

    void Measure(Action step)
    {
        // Nothing changes on a screen at rest, so the world is touched before each measured frame,
        // outside the timing.
        world.Touch();
        var begun = Stopwatch.GetTimestamp();
        step();
        frames.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
    }

    /// <summary>
    /// Only a component can run a coroutine in the world, so this one lends itself to the bench.
    /// </summary>
    sealed class Driver(DebugBench bench) : Component
    {
        protected internal override void OnStarted() => Run(bench.Steps());
    }
}
