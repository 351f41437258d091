/*
 * Starts programs as child processes and prints the median of their times. A bare process is timed
 * from outside, by Clock; the game is given a file of steps and reports its own times on its
 * standard output, which Play collects by name. Game then picks the named times out of each start,
 * so the names in Steps and those looked up there must agree.
 */
using System.Diagnostics;
using System.Globalization;
using App;

namespace Bench;

/// <summary>
/// Whole processes, as long as a clock on the wall sees them run: one that opens a window, shows one picture and leaves, and
/// the game, from its start over the title to the player's home.
/// </summary>
static class StartBench
{
    /// <summary>
    /// Odd, so that the sorted figures have a true middle: entry 2 of 5.
    /// </summary>
    const int Runs = 5;

    /// <summary>The player taps as soon as the title asks for it.</summary>
    const string Steps = """
        wait scene Opening
        time picture
        wait object Poster/Front
        time title
        wait text タップして始める
        time tap
        tap Start
        wait scene MyPage
        time home
        dismiss
        advance 8
        time settled
        advance 1
        """;

    public static void Run()
    {
        // Lazy: the processes run one after another when Tell sorts their times.
        var bare = Enumerable.Range(0, Runs).Select(static _ => Clock(Environment.ProcessPath!, "frame 1 64 1"));
        Tell("ours: a process that shows one picture", bare);
        Game();
    }

    static void Game()
    {
        var folder = Directory.CreateTempSubdirectory("kodama-start-").FullName;
        // The starts share one data folder, so a later one finds what an earlier one has left
        // there.
        var (steps, data) = (Path.Combine(folder, "steps"), Path.Combine(folder, "data"));
        File.WriteAllText(steps, Steps);
        // the first start builds what is new and fetches everything
        var starts = Enumerable.Range(0, Runs + 1).Select(_ => Play(steps, data)).Skip(1).ToList();
        Tell("the game: from the start of the process to its first picture", starts.Select(static at => at["picture"]));
        Tell("the game: from the start of the process to the title (goal 1000)", starts.Select(static at => at["title"]));
        // Both times count from the start of the process, so their difference is the wait after
        // the tap: a tap at 1200 and home at 2900 give 1700 ms.
        Tell("the game: from the tap to the player's home (goal 2000)", starts.Select(static at => at["home"] - at["tap"]));
        Tell("the game: resident at home (goal 450)", starts.Select(static at => at["resident"]), "MB");
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Returns the reported times by name, with the resident memory added. A step that was never
    /// reported is missing here, and looking it up in Game throws.
    /// </summary>
    static Dictionary<string, double> Play(string steps, string data)
    {
        var play = Path.Combine(Path.GetDirectoryName(GameContent.Folder)!, "play");
        string[] arguments = ["--skip-tutorial", "--window", "--data", data, "--steps", steps];
        using var process = Process.Start(new ProcessStartInfo(play, arguments) { RedirectStandardOutput = true })!;
        var times = new Dictionary<string, double>();
        // Reads until the game closes its output, so the wait for its exit comes after the last
        // line.
        while (process.StandardOutput.ReadLine() is { } line)
        {
            // Only lines of exactly two words are times, such as "title 840"; other output is
            // passed over.
            if (line.Split(' ') is not [var name, var time]) continue;
            times[name] = double.Parse(time, CultureInfo.InvariantCulture);
            // Memory has to be read while the process lives. The steps still advance once after
            // this mark. The shift turns bytes into units of 1,048,576.
            if (name == "settled") times["resident"] = process.WorkingSet64 >> 20;
        }
        process.WaitForExit();
        return times;
    }

    static double Clock(string program, string arguments)
    {
        var start = Stopwatch.GetTimestamp();
        // Redirected, the output of the child doesn't mix with the figures printed here.
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
        process.WaitForExit();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>
    /// Expects at least three figures, as it takes the entry in the middle of Runs, not of what it
    /// was given.
    /// </summary>
    static void Tell(string what, IEnumerable<double> figures, string unit = "ms") =>
        Console.WriteLine(FormattableString.Invariant($"{what}, {figures.Order().ElementAt(Runs / 2):F0} {unit} (median of {Runs})"));
}
