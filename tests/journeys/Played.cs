using System.Diagnostics;
using App;

namespace Tests;

/// <summary>A run of the program, in a process of its own, that has ended.</summary>
sealed record Played(int ExitCode, string Printed, string Logged)
{
    const int LastLines = 40;

    // in lockstep a game keeps one processor busy
    static readonly SemaphoreSlim room = new(Math.Max(2, Environment.ProcessorCount));

    public static string Repository { get; } = Path.GetDirectoryName(GameContent.Folder)!;

    /// <summary>For whoever must find out what went wrong.</summary>
    public string Said => string.Join('\n', Printed.Split('\n').TakeLast(LastLines)) + Logged;

    /// <summary>The files of steps by their names, whichever feature's folder they lie in.</summary>
    public static IReadOnlyDictionary<string, string> Journeys { get; } = Directory
        .EnumerateFiles(Path.Combine(Repository, "tests", "journeys", "steps"), "*.steps", SearchOption.AllDirectories)
        .ToDictionary(static file => Path.GetFileName(file));

    public static string Journey(string name) => Journeys[name];

    /// <param name="home">Takes the place of the folder that all games on this machine share.</param>
    public static Task<Played> In(string folder, string[] arguments, string? home = null) =>
        By(Path.Combine(AppContext.BaseDirectory, "kodama"), folder, arguments, home);

    public static async Task<Played> By(string program, string folder, string[] arguments, string? home = null)
    {
        var start = new ProcessStartInfo(program, arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            WorkingDirectory = folder,
        };
        // as in many offices and schools; nothing answers there
        start.Environment["http_proxy"] = start.Environment["https_proxy"] = "http://127.0.0.1:9";
        if (home != null) start.Environment["XDG_DATA_HOME"] = home;
        await room.WaitAsync();
        try
        {
            using var process = Process.Start(start)!;
            var said = await Task.WhenAll(process.StandardOutput.ReadToEndAsync(), process.StandardError.ReadToEndAsync());
            await process.WaitForExitAsync();
            return new(process.ExitCode, said[0], said[1]);
        }
        finally { room.Release(); }
    }

    public void AssertWell() => Assert.True(ExitCode == 0, Said);
}
