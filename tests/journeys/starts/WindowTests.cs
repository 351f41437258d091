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

        // it picks a free display by itself and tells its number
        var server = Start("Xvfb", ["-displayfd", "1", "-screen", "0", $"{Width}x{Height}x24", "-fbdir", folder, "-nocursor"]);
        var display = await server.StandardOutput.ReadLineAsync(stop);
        var game = Start("kodama", ["--show", "Gallery", "--data", folder], $":{display}");

        var different = 1.0;
        for (var time = Stopwatch.StartNew(); different > 0.01 && !game.HasExited && time.Elapsed.TotalMinutes < 5;)
        {
            await Task.Delay(200, stop);
            different = Difference(wanted, File.ReadAllBytes(Path.Combine(folder, "Xvfb_screen0")));
        }
        Assert.True(different <= 0.01, $"{different:P1} of the pixels differ");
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
        var colors = Header(screen, 19);
        var pixels = screen[(Header(screen, 0) + colors * 12)..];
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

    static int Header(ReadOnlySpan<byte> screen, int number) => BinaryPrimitives.ReadInt32BigEndian(screen[(number * 4)..]);
}
