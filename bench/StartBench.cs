using System.Diagnostics;

namespace Bench;

/// <summary>A whole process that opens a window, shows one picture and leaves, as long as a clock on the wall sees it run.</summary>
static class StartBench
{
    const int Runs = 5;

    public static void Run()
    {
        var times = new List<double>();
        for (var i = 0; i < Runs; i++)
        {
            var start = Stopwatch.GetTimestamp();
            using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, "frame 1 64 1") { RedirectStandardOutput = true })!;
            process.WaitForExit();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        times.Sort();
        Console.WriteLine(FormattableString.Invariant($"ours: a process that shows one picture, {times[Runs / 2]:F0} ms (median of {Runs})"));
    }
}
