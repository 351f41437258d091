using System.Diagnostics;
using Duzoru.Controller.Common;
using Duzoru.Controller.MyPage;
using Duzoru.View.MyPage;

namespace Bench;

/// <summary>The home at rest and while its carousel turns, and how long the way in takes.</summary>
sealed class HomeBench
{
    /// <summary>The favourite's walk to her place, for which the way in waits.</summary>
    const double Walk = 500;

    readonly List<double> entries = [];
    readonly Scales scales = new();
    long? lastAway;

    public static async Task<int> Run()
    {
        var bench = new HomeBench();
        var exitCode = await ScreenBench.Run(["bench/steps/home.steps"], bench.PartOfFrame);
        Console.WriteLine("at rest and turning: allowed 3 yardsticks; 450 MB where it was weighed");
        if (bench.entries.Count > 0)
            TownBench.Tell("from another screen to a home that answers, without the walk", bench.entries.Average() - Walk, allowed: 1000);
        return exitCode;
    }

    string? PartOfFrame()
    {
        if (BaseController.Instance is not MyPageController home)
        {
            if (BaseController.Instance != null) lastAway = Stopwatch.GetTimestamp();
            return null;
        }
        scales.Look(home.World);
        if (home.IsEntering) return "home, on the way in";
        if (lastAway is { } left) entries.Add(Stopwatch.GetElapsedTime(left).TotalMilliseconds);
        lastAway = null;
        return home.World.Find<InfiniteScroll>()?.IsTurning == true ? "home, turning" : "home, at rest";
    }
}
