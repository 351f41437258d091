using System.Diagnostics;

namespace Tests;

/// <summary>What was downloaded once stays, whatever else the next start writes.</summary>
public class SecondStartTests
{
    [Fact]
    public async Task The_next_start_downloads_nothing()
    {
        var data = Directory.CreateTempSubdirectory("second-start-").FullName;
        try
        {
            await Play(data);
            var first = Downloads(data);
            Assert.True(first.Count(static file => file.Name.EndsWith(".bundle", StringComparison.Ordinal)) > 30);
            Assert.True(first.Count(static file => file.Name.EndsWith(".acb", StringComparison.Ordinal)) > 30);
            await Play(data);
            Assert.Equal(first, Downloads(data));
        }
        finally { Directory.Delete(data, recursive: true); }
    }

    /// <summary>From the title to the player's home.</summary>
    static async Task Play(string data)
    {
        using var process = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "kodama"),
            ["--skip-tutorial", "--data", data, "--steps", Path.Combine(AppContext.BaseDirectory, "steps", "start.steps")]) { WorkingDirectory = data })!;
        await process.WaitForExitAsync();
        Assert.Equal(0, process.ExitCode);
    }

    /// <summary>Bundles by their versions and loose files, with the moment when each came. The lists of what there is are always new.</summary>
    static List<(string Name, DateTime Written)> Downloads(string data) =>
        [.. new[] { "cache/bundles", "resource-files" }.SelectMany(folder => new DirectoryInfo(Path.Combine(data, folder)).EnumerateFiles("*", SearchOption.AllDirectories))
            .Where(static file => !file.Name.StartsWith("0000", StringComparison.Ordinal)).Select(static file => (file.FullName, file.LastWriteTimeUtc)).Order()];
}
