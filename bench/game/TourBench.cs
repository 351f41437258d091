using App;
using App.Steps;
using Engine;

namespace Bench;

/// <summary>Makes the round of all scenes three times. What the first has loaded serves the others: what still grows is a leak.</summary>
sealed class TourBench
{
    const int Rounds = 3;
    const double Goal = 1.05;
    const string Begins = "# The round begins", Ends = "# The round ends", Weighing = "advance 0  # weigh";

    readonly List<(long Resident, long Managed)> weights = [];
    StepsPlayer? steps;
    Step? weighed;

    /// <param name="inWindow">
    /// Without one it is over in a fraction of the time, but only the managed figures count: such a run gives no freed pages back.
    /// </param>
    public static async Task<int> Run(bool inWindow)
    {
        var (bench, file) = (new TourBench(), Path.GetTempFileName());
        var tour = Path.Combine(GameContent.Folder, "..", "tests", "journeys", "steps", "whole", "whole-tour.steps");
        File.WriteAllLines(file, Repeated([.. File.ReadLines(tour)]));
        var exitCode = inWindow
            ? await WindowRun.Play(Options.Read(["--seed", "1", "--window", "--steps", file]), bench.Watch)
            : await SteppedRun.Play(Options.Read(["--steps", file]), bench.Look);
        if (exitCode != 0) return exitCode;
        File.Delete(file);
        if (!inWindow) return 0;

        var growth = (double)bench.weights[^1].Resident / bench.weights[0].Resident;
        Console.WriteLine(FormattableString.Invariant($"resident after the third tour, of the first: {growth:F3} (goal {Goal})"));
        return 0;
    }

    static IEnumerable<string> Repeated(List<string> tour)
    {
        var (first, last) = (LineOf(Begins), LineOf(Ends));
        string[] round = [.. tour[first..last], "advance 3", Weighing];
        return tour[..first].Concat(Enumerable.Repeat(round, Rounds).SelectMany(static lines => lines))
            .Where(static line => !line.StartsWith("shot ", StringComparison.Ordinal));

        int LineOf(string mark) => tour.FindIndex(line => line.StartsWith(mark, StringComparison.Ordinal));
    }

    void Watch(World world, GameWindow window) => window.AroundFrame = frame =>
    {
        frame();
        Look(world);
    };

    void Look(World world)
    {
        if ((steps ??= world.Find<StepsPlayer>())?.Current is not { Text: Weighing } step || step == weighed) return;
        weighed = step;
        var managed = GC.GetTotalMemory(forceFullCollection: true);
        weights.Add((Environment.WorkingSet, managed));
        Console.WriteLine($"after tour {weights.Count}: {weights[^1].Resident >> 20} MB resident, {managed >> 20} MB managed");
    }
}
