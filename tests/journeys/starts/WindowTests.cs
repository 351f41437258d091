using System.Buffers.Binary;
using System.Diagnostics;
using SkiaSharp;

namespace Tests;

/// <summary>The game in a real window, on a display of the test's own.</summary>
public sealed class WindowTests : IDisposable
{
    const int Width = 750, Height = 1334;

    readonly string folder = Directory.CreateTempSubdirectory("window-").FullName;
    readonly List<Process> running = [];

    public void Dispose()
    {
        foreach (var process in running)
        {
            process.Kill(entireProcessTree: true);
            process.WaitForExit();
            process.Dispose();
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task A_window_shows_what_is_drawn_without_one()
    {
        var stop = TestContext.Current.CancellationToken;
        var file = Path.Combine(folder, "wanted.png");
        await Start("kodama", ["--show", "Gallery", "--shot", file, "--data", folder]).WaitForExitAsync(stop);
        using var wanted = SKBitmap.Decode(file);

        // with steps, since a game that couldn't open would wait for somebody to close its message
        await File.WriteAllTextAsync(Steps, "advance 600", stop);
        var game = Start("kodama", ["--show", "Gallery", "--data", folder, "--steps", Steps, "--window"], await OpenDisplay());
        var different = 1.0;
        await Watch(game, screen => (different = Difference(wanted, screen)) <= 0.01);
        Assert.True(different <= 0.01, $"{different:P1} of the pixels differ");
    }

    /// <summary>Steps have nobody who would close the message.</summary>
    [Fact]
    public async Task Whoever_starts_the_game_by_a_click_sees_why_it_does_not_open()
    {
        var data = Path.Combine(folder, "data");
        File.CreateSymbolicLink(data, Path.Combine(folder, "disk"));
        await File.WriteAllTextAsync(Steps, "advance 1", TestContext.Current.CancellationToken);
        var display = await OpenDisplay();
        var stepped = Start("kodama", ["--data", data, "--steps", Steps, "--window"], display);
        await stepped.WaitForExitAsync(TestContext.Current.CancellationToken);
        Assert.Equal(App.NotStarting.NoFolder, stepped.ExitCode);
        Assert.True(await Watch(Start("kodama", ["--data", data], display), static screen => Pixels(screen).ContainsAnyExcept((byte)0)));
    }

    string Steps => Path.Combine(folder, "steps");

    async Task<string> OpenDisplay()
    {
        // it picks a free one by itself and tells its number
        var server = Start("Xvfb", ["-displayfd", "1", "-screen", "0", $"{Width}x{Height}x24", "-fbdir", folder, "-nocursor"]);
        return $":{await server.StandardOutput.ReadLineAsync(TestContext.Current.CancellationToken)}";
    }

    /// <summary>Whether it comes to be so on the screen while the game runs.</summary>
    async Task<bool> Watch(Process game, Func<byte[], bool> isSo)
    {
        for (var time = Stopwatch.StartNew(); !game.HasExited && time.Elapsed.TotalMinutes < 5;)
        {
            await Task.Delay(200, TestContext.Current.CancellationToken);
            if (isSo(File.ReadAllBytes(Path.Combine(folder, "Xvfb_screen0")))) return true;
        }
        return false;
    }

    Process Start(string program, string[] arguments, string? display = null)
    {
        var own = Path.Combine(AppContext.BaseDirectory, program);
        var start = new ProcessStartInfo(File.Exists(own) ? own : program, arguments) { RedirectStandardOutput = true };
        if (display != null) start.Environment["DISPLAY"] = display;
        var process = Process.Start(start)!;
        running.Add(process);
        return process;
    }

    /// <summary>How many of the pixels are off by more than a hair, as a part of all.</summary>
    /// <param name="screen">The display's memory: a header of numbers, a table of colours, then rows of blue, green,
    /// red and nothing.</param>
    static double Difference(SKBitmap wanted, ReadOnlySpan<byte> screen)
    {
        var pixels = Pixels(screen);
        var (row, different) = (Header(screen, 12), 0);
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
            {
                var seen = pixels[(y * row + x * 4)..];
                var color = wanted.GetPixel(x, y);
                if (Math.Abs(seen[0] - color.Blue) > 8 || Math.Abs(seen[1] - color.Green) > 8 || Math.Abs(seen[2] - color.Red) > 8)
                    different++;
            }
        return different / (double)(Width * Height);
    }

    static ReadOnlySpan<byte> Pixels(ReadOnlySpan<byte> screen) => screen[(Header(screen, 0) + Header(screen, 19) * 12)..];

    static int Header(ReadOnlySpan<byte> screen, int number) => BinaryPrimitives.ReadInt32BigEndian(screen[(number * 4)..]);
}
