using System.Diagnostics;

namespace Tests;

/// <summary>Starts of the game on one machine: what one leaves behind, the next one finds.</summary>
sealed class Starts : IDisposable
{
    public string Data { get; } = Directory.CreateTempSubdirectory("starts-").FullName;

    /// <summary>Plays steps from the title on, and leaves the game in their midst.</summary>
    public async Task Play(string steps, params string[] options)
    {
        var file = Path.Combine(Data, "now.steps");
        await File.WriteAllTextAsync(file, steps);
        using var process = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "kodama"), [.. options, "--data", Data, "--steps", file])
        {
            RedirectStandardError = true,
            WorkingDirectory = Data,
        })!;
        var said = await process.StandardError.ReadToEndAsync();
        await process.WaitForExitAsync();
        Assert.True(process.ExitCode == 0, said);
    }

    public void Dispose() => Directory.Delete(Data, recursive: true);
}
