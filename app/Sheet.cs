/*
 * Runs the journeys whose names begin as asked, each in a process of its own, and draws the
 * pictures they took as one captioned grid. Write finds the step files, lets Play start the
 * processes, learns from ShotsOf which pictures to expect, and gives those that exist to Draw.
 * Place names a journey's folder after its file: the pictures land there, and Draw takes the
 * caption from it. These folders are temporary and are deleted also after a failure.
 */
using System.Diagnostics;
using App.Steps;
using SkiaSharp;

namespace App;

/// <summary>Plays journeys and lays their pictures side by side, for looking at a whole feature.</summary>
static class Sheet
{
    const int Width = 375, Gap = 12, Caption = 26, MostInARow = 6;

    static string Journeys => Path.Combine(GameContent.Folder, "..", "tests", "journeys", "steps");

    /// <param name="names">The beginnings of the journeys' names.</param>
    public static async Task<int> Write(IReadOnlyList<string> names, string output)
    {
        // Sorted by ordinal path, so the sheet keeps its order whichever process ends first.
        var files = Directory.EnumerateFiles(Journeys, "*.steps", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .Where(file => names.Any(name => Path.GetFileName(file).StartsWith(name, StringComparison.Ordinal))).ToList();
        if (files.Count == 0) throw new ArgumentException($"No journey's name begins with {string.Join(" or ", names)}.");
        var folder = Directory.CreateTempSubdirectory("kodama-sheet-");
        try
        {
            var failed = 0;
            var few = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
            // Play gives 0 or 1, so the Or leaves 1 once a journey has failed, and the others
            // still run.
            await Parallel.ForEachAsync(files, few, async (file, _) => Interlocked.Or(ref failed, await Play(file, Place(file))));
            // a journey that failed shows how far it came
            Draw([.. files.SelectMany(file => ShotsOf(file).Select(shot => Path.Combine(Place(file), shot))).Where(File.Exists)], output);
            Console.WriteLine(Path.GetFullPath(output));
            return failed;
        }
        finally { folder.Delete(recursive: true); }

        string Place(string file) => folder.CreateSubdirectory(Path.GetFileNameWithoutExtension(file)).FullName;
    }

    /// <summary>
    /// A name shot twice in one journey counts once, as both mean the same file.
    /// </summary>
    static IEnumerable<string> ShotsOf(string file) =>
        Step.Read(file).Where(static step => step.Words is ["shot", _]).Select(static step => step.Words[1]).Distinct();

    static async Task<int> Play(string file, string folder)
    {
        // The process works in the journey's folder, so relative picture names land there; for the
        // same reason the steps file needs its full path.
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "kodama"), ["--steps", Path.GetFullPath(file)]);
        start.WorkingDirectory = folder;
        using var process = Process.Start(start)!;
        await process.WaitForExitAsync();
        return process.ExitCode == 0 ? 0 : 1;
    }

    static void Draw(List<string> pictures, string output)
    {
        if (pictures.Count == 0) throw new ArgumentException("These journeys have taken no picture.");
        // A 750x1334 picture shrinks to 375x667, which makes a cell of 387x705 with caption and
        // gap.
        var tallest = pictures.Select(SKBitmap.DecodeBounds).Max(static size => Width * size.Height / size.Width);
        var cell = new SKSizeI(Width + Gap, tallest + Caption + Gap);
        var columns = Math.Min(pictures.Count, MostInARow);
        // Rounds up: 8 pictures take (8 + 5) / 6 = 2 rows.
        var rows = (pictures.Count + MostInARow - 1) / MostInARow;
        using var surface = SKSurface.Create(new SKImageInfo(columns * cell.Width + Gap, rows * cell.Height + Gap));
        using var font = new SKFont(SKTypeface.Default, 16);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        surface.Canvas.Clear(new SKColor(0x3b, 0x2a, 0x4a));
        foreach (var (at, file) in pictures.Index())
        {
            using var image = SKImage.FromEncodedData(file);
            // Index 7 falls in column 1 of row 1, counted from 0: x = 12 + 387 = 399, and y = 12 +
            // 705 + 26 = 743.
            var x = Gap + at % MostInARow * cell.Width;
            var y = Gap + at / MostInARow * cell.Height + Caption;
            var caption = $"{Path.GetFileName(Path.GetDirectoryName(file))}: {Path.GetFileNameWithoutExtension(file)}";
            surface.Canvas.DrawText(caption, x, y - 8, SKTextAlign.Left, font, ink);
            var place = SKRect.Create(x, y, Width, Width * image.Height / image.Width);
            surface.Canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        using var sheet = surface.Snapshot();
        Engine.Picture.Save(sheet, output);
    }
}
