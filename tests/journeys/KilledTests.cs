/*
 * Kills the game at four points of its loading, then starts it once more and expects it to end
 * with code 0. All runs share one data folder, so each finds what the killed ones before it left.
 */
using System.Diagnostics;

namespace Tests;

/// <summary>Whoever switches the machine off while the game loads finds it whole at the next start.</summary>
public sealed class KilledTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("killed-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task The_next_start_goes_on()
    {
        // in the login, among the tables, among the pictures and among the files
        foreach (var text in new[] { "ログイン", "コーチデータダウンロード中", "データチェック中", "ファイルダウンロード中" })
        {
            var steps = Path.Combine(folder, "steps");
            // For the login there is no further text to wait for, so that line stays empty. The
            // long advance keeps the game busy until it is killed.
            await File.WriteAllTextAsync(steps, $"""
                wait text タップしてはじめる
                tap Start
                {(text == "ログイン" ? "" : $"wait text {text}")}
                time here
                advance 60
                """, TestContext.Current.CancellationToken);
            using var game = Start(steps);
            // Reads until the "time here" step has printed; a null line means the game ended by
            // itself, and stops the loop too.
            while (await game.StandardOutput.ReadLineAsync(TestContext.Current.CancellationToken) is { } line && !line.StartsWith("here", StringComparison.Ordinal)) { }
            await Task.Delay(30, TestContext.Current.CancellationToken);
            game.Kill();
            await game.WaitForExitAsync(TestContext.Current.CancellationToken);
        }
        using var last = Start(Path.Combine(AppContext.BaseDirectory, "steps", "start.steps"));
        // The output is redirected, so it must be read to its end, or a full pipe could hold the
        // game up.
        await last.StandardOutput.ReadToEndAsync(TestContext.Current.CancellationToken);
        await last.WaitForExitAsync(TestContext.Current.CancellationToken);
        Assert.Equal(0, last.ExitCode);
    }

    Process Start(string steps) => Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "kodama"),
        ["--skip-tutorial", "--data", Path.Combine(folder, "data"), "--steps", steps]) { RedirectStandardOutput = true, WorkingDirectory = folder })!;
}
