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
        var unfinished = Path.Combine(folder, "data", "resource-files", $"begun.{Guid.NewGuid():N}.part");
        await File.WriteAllTextAsync(unfinished, "", TestContext.Current.CancellationToken);
        (await Played.In(folder, Arguments(Played.Journey("start.steps")))).AssertWell();
        Assert.Empty(Directory.GetFiles(folder, "*.part", SearchOption.AllDirectories));
    }

    [Theory, InlineData("INT"), InlineData("TERM")]
    public async Task Ctrl_C_and_a_system_that_shuts_down_end_a_run_and_leave_nothing_of_it(string signal)
    {
        var cancel = TestContext.Current.CancellationToken;
        var steps = Path.Combine(folder, "steps");
        await File.WriteAllTextAsync(steps, "time here\nadvance 1000000000", cancel);
        // what a shell starts in the background, such as these tests, is deaf to Ctrl+C, and so are its children
        using var game = Process.Start(new ProcessStartInfo("env", ["--default-signal=INT", Program, "--show", "MyPage", "--steps", steps])
        {
            Environment = { ["TMPDIR"] = Directory.CreateDirectory(Path.Combine(folder, "passing")).FullName },
            RedirectStandardOutput = true,
        })!;
        await game.StandardOutput.ReadLineAsync(cancel);
        using (var kill = Process.Start("sh", ["-c", $"kill -{signal} {game.Id}"])) await kill.WaitForExitAsync(cancel);
        await game.WaitForExitAsync(cancel);
        Assert.Equal(130, game.ExitCode);
        Assert.Empty(Directory.GetDirectories(Path.Combine(folder, "passing"), "kodama-*"));
    }

    static string Program => Path.Combine(AppContext.BaseDirectory, "kodama");

    string[] Arguments(string steps) => ["--skip-tutorial", "--data", Path.Combine(folder, "data"), "--steps", steps];

    Process Start(string steps) =>
        Process.Start(new ProcessStartInfo(Program, Arguments(steps)) { RedirectStandardOutput = true, WorkingDirectory = folder })!;
}
