using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Bench;

/// <summary>
/// Our frames as parts of another program's, which draws the same sprites when it is given "COUNT SIZE FRAMES" and prints
/// "… 5.30 ms a frame". The two take turns, so that a machine's moods befall both.
/// </summary>
static partial class BesideBench
{
    const int Turns = 5, Frames = 200;

    static readonly (int Count, int Size, double Goal)[] scenes = [(10_000, 8, 1.0), (1000, 64, 0.7), (60, 300, 1.0)];

    public static void Run(string peer)
    {
        foreach (var (count, size, goal) in scenes)
        {
            var scene = FormattableString.Invariant($"{count} {size} {Frames}");
            var ratios = Enumerable.Range(0, Turns).Select(_ => Frame(Environment.ProcessPath!, $"frame {scene}") / Frame(peer, scene));
            var median = ratios.Order().ElementAt(Turns / 2);
            Console.WriteLine(FormattableString.Invariant($"{count} sprites of {size} px: {median:F2} of the peer's (goal {goal:F1})"));
        }
    }

    static double Frame(string program, string arguments)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
        var told = Milliseconds().Match(process.StandardOutput.ReadToEnd());
        process.WaitForExit();
        return double.Parse(told.Groups[1].Value, CultureInfo.InvariantCulture);
    }

    [GeneratedRegex(@"([\d.]+) ms a frame")]
    private static partial Regex Milliseconds();
}
