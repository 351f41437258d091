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
            await File.WriteAllTextAsync(steps, $"""
                wait text タップして始める
                tap Start
                {(text == "ログイン" ? "" : $"wait text {text}")}
                time here
                advance 60
                """, TestContext.Current.CancellationToken);
            using var game = Start(steps);
            // the only thing that it prints is that it has come so far
            await game.StandardOutput.ReadLineAsync(TestContext.Current.CancellationToken);
            await Task.Delay(30, TestContext.Current.CancellationToken);
            game.Kill();
            await game.WaitForExitAsync(TestContext.Current.CancellationToken);
        }
        var unfinished = Path.Combine(folder, "data", "resource-files", "begun.part");
        await File.WriteAllTextAsync(unfinished, "", TestContext.Current.CancellationToken);
        (await Played.In(folder, Arguments(Played.Journey("start.steps")))).AssertWell();
        Assert.Empty(Directory.GetFiles(folder, "*.part", SearchOption.AllDirectories));
    }

    string[] Arguments(string steps) => ["--skip-tutorial", "--data", Path.Combine(folder, "data"), "--steps", steps];

    Process Start(string steps)
    {
        var program = Path.Combine(AppContext.BaseDirectory, "kodama");
        return Process.Start(new ProcessStartInfo(program, Arguments(steps)) { RedirectStandardOutput = true, WorkingDirectory = folder })!;
    }
}
