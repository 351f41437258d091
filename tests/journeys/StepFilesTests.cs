using System.Diagnostics;

namespace Tests;

/// <summary>
/// Plays each file of steps/ as ./play does, in a process and with a player of its own. A first line such as
/// <c># ./play --show Gallery</c> gives further options.
/// </summary>
public class StepFilesTests
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "steps");

    // side by side, but not all: the other suites want the machine too
    static readonly SemaphoreSlim room = new(Math.Max(1, Environment.ProcessorCount / 2));
    static readonly Lazy<Dictionary<string, Task<string>>> runs = new(() => Names.ToDictionary(name => name, Play));

    static IEnumerable<string> Names => Directory.Exists(folder) ? Directory.EnumerateFiles(folder, "*.steps").Select(file => Path.GetFileName(file)) : [];

    public static TheoryData<string> Files => [.. Names.Order(StringComparer.Ordinal)];

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Files))]
    public async Task Journey_comes_to_its_end(string file) => Assert.Equal("", await runs.Value[file]);

    /// <summary>Answers what went wrong.</summary>
    static async Task<string> Play(string name)
    {
        await room.WaitAsync();
        try
        {
            var file = Path.Combine(folder, name);
            var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "kodama"), ["--steps", file])
            {
                RedirectStandardError = true,
                WorkingDirectory = Directory.CreateTempSubdirectory($"{name}-").FullName,
            };
            using var process = Process.Start(start)!;
            var said = await process.StandardError.ReadToEndAsync();
            await process.WaitForExitAsync();
            return process.ExitCode != 0 ? $"{said}(pictures are in {start.WorkingDirectory})" : "";
        }
        finally { room.Release(); }
    }
}
