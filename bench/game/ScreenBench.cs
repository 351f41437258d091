using System.Diagnostics;
using System.Globalization;
using App;
using Engine;

namespace Bench;

/// <summary>
/// Plays a journey in a real window and tells what each of its scenes costs in yardsticks: its mean frame, divided by that of
/// "figures 60" in the same run. These weigh the processor and whoever draws as a scene does, on many processors or few. (Of large
/// pictures alone a machine with few processors draws half as many, though it plays the game as fast.)
/// </summary>
static class ScreenBench
{
    /// <summary>A scene that is left sooner was only passed through.</summary>
    const int LeastFrames = 30;

    readonly record struct Frame(string Scene, double Milliseconds, long Allocated, long Resident);

    /// <param name="partOf">Names what a frame belongs to, where scenes are too coarse.</param>
    /// <param name="timed">Hears the milliseconds of each frame, after its part was asked for.</param>
    public static async Task<int> Run(string[] arguments, Func<string?>? partOf = null, Action<double>? timed = null)
    {
        var yardstick = FiguresBench.Run(60);
        var frames = new List<Frame>();
        // the day and the luck of runs without a window, unless the file names others
        var own = Options.Read(["--steps", .. arguments]);
        var options = Options.Read(["--steps", .. arguments, "--window", "--at", Moment.Write(own.At!.Value), "--seed", $"{own.Seed}"]);
        var exitCode = await WindowRun.Play(options, (world, window) => window.AroundFrame = step =>
        {
            var took = Measure(world, step, frames, partOf);
            timed?.Invoke(took);
        });

        Console.WriteLine($"{"scene",-28} frames     ms  yardsticks  slowest 1 %  KB a frame  resident MB");
        foreach (var scene in frames.GroupBy(static frame => frame.Scene).Where(static scene => scene.Count() >= LeastFrames))
            Tell(scene.Key, [.. scene], yardstick);
        if (frames.Count > 0) Tell("all", frames, yardstick);
        return exitCode;
    }

    /// <summary>A frame in which nothing has changed isn't drawn: counted, it would make every quiet menu look cheap.</summary>
    static double Measure(World world, Action step, List<Frame> frames, Func<string?>? partOf)
    {
        world.Touch();
        var (begun, allocated) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        step();
        var took = Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        var scene = partOf?.Invoke() ?? Duzoru.Controller.Common.BaseController.Instance?.Scene?.Name ?? GameStart.Opening;
        if (scene != GameStart.Opening) frames.Add(new(scene, took, allocated, Environment.WorkingSet));
        return took;
    }

    static void Tell(string name, List<Frame> frames, double yardstick)
    {
        var times = frames.Select(static frame => frame.Milliseconds).Order().ToList();
        var (mean, slowest) = (times.Average(), times[times.Count * 99 / 100]);
        var allocated = frames.Average(static frame => frame.Allocated) / 1024;
        var resident = frames.Max(static frame => frame.Resident) >> 20;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{name,-28} {times.Count,6} {mean,6:F1} {mean / yardstick,11:F2} {slowest,9:F1} ms {allocated,11:F1} {resident,12}"));
    }
}
