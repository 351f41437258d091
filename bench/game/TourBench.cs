using App;

namespace Bench;

/// <summary>Makes the round of all scenes three times. What the first has loaded serves the others: what still grows is a leak.</summary>
static class TourBench
{
    const int Rounds = 3;
    const double Goal = 1.05;
    const string Begins = "# The round begins", Ends = "# The round ends";

    /// <param name="inWindow">
    /// Without one it is over in a fraction of the time, but only the managed figures count: such a run gives no freed pages back.
    /// </param>
    public static async Task<int> Run(bool inWindow)
    {
        var (scales, file) = (new Scales(), Path.GetTempFileName());
        var tour = Path.Combine(GameContent.Folder, "..", "tests", "journeys", "steps", "whole", "whole-tour.steps");
        File.WriteAllLines(file, Repeated([.. File.ReadLines(tour)]));
        var exitCode = inWindow
            ? await WindowRun.Play(Options.Read(["--seed", "1", "--window", "--steps", file]), scales.Watch)
            : await SteppedRun.Play(Options.Read(["--steps", file]), scales.Look);
        if (exitCode != 0) return exitCode;
        File.Delete(file);
        if (!inWindow) return 0;

        Console.WriteLine(FormattableString.Invariant($"resident after the third tour, of the first: {scales.Growth:F3} (goal {Goal})"));
        return 0;
    }

    static IEnumerable<string> Repeated(List<string> tour)
    {
        var (first, last) = (LineOf(Begins), LineOf(Ends));
        return tour[..first].Concat(Enumerable.Range(1, Rounds).SelectMany(Round))
            .Where(static line => !line.StartsWith("shot ", StringComparison.Ordinal));

        string[] Round(int number) => [.. tour[first..last], "advance 8", Scales.Step($"after tour {number}")];
        int LineOf(string mark) => tour.FindIndex(line => line.StartsWith(mark, StringComparison.Ordinal));
    }
}
