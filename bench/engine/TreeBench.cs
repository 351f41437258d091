/*
 * Steps a world of 1,000 nodes, each with a small component and a tween, and prints the median
 * step and the bytes allocated per step. The warm-up runs first and is left out of both figures.
 */
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>A thousand objects that each have a frame step and a running tween: what they take of a frame, without drawing.</summary>
static class TreeBench
{
    const int Count = 1000, WarmUp = 500, Frames = 2000;

    public static void Run()
    {
        using var world = new World(new NoScenes(), new QuietDevice(Path.GetTempPath()));
        var scene = world.NewScene("Bench");
        for (var i = 0; i < Count; i++)
        {
            var node = scene.Add("Node");
            node.Add<Stepped>();
            // An endless tween keeps the load the same in all steps; one that ended would leave
            // less to measure.
            node.MoveTo(new Vector3(i, 100, 0), 2).Loop(Tween.Endless, LoopType.BackAndForth);
        }

        var times = new double[Frames];
        for (var i = 0; i < WarmUp; i++) world.Step(1 / 60f);
        // Read after the array and the warm-up, so that neither counts. It covers this thread
        // only.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
        {
            var begin = Stopwatch.GetTimestamp();
            world.Step(1 / 60f);
            times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        }
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        Array.Sort(times);
        // The division is between whole numbers: 1,999 bytes over the 2,000 frames print as 0.
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"tree: {Count} frame steps and tweens, {times[Frames / 2]:F3} ms a frame (median of {Frames}), "
            + $"{allocated / Frames} bytes allocated"));
    }

    sealed class Stepped : Component
    {
        float turned;

        protected internal override void OnFrame() => turned += World.Delta;
    }
}
