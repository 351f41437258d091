/*
 * Draws the chosen pictures in rows on one PNG, each with its name beneath. The words are sorted
 * into scale, ground and names; the pictures are then loaded, which is also timed, and laid out in
 * full before anything is drawn, because the height of the sheet is known only after the last row.
 * Words must not be empty, as their first character decides what they are.
 */
using System.Diagnostics;
using System.Globalization;
using Engine;
using SkiaSharp;

namespace Bench;

// Many pictures on one sheet, to look at them as a player would. A word is a picture or a folder;
// "@0.5" halves the size, "#3b2a4a" sets the ground.
internal static class ContactSheet
{
    private const int Width = 1500, Gap = 14;

    public static void Write(string output, string[] words)
    {
        var folder = Path.Combine(Root(), "content/pictures");
        var store = new PictureStore(folder, Console.Error.WriteLine);
        // Only the first such word counts; without one the scale is 1.
        var scale = words.Where(word => word[0] == '@')
            .Select(word => float.Parse(word[1..], CultureInfo.InvariantCulture)).FirstOrDefault(1);
        var ground = words.Where(word => word[0] == '#').Select(SKColor.Parse).FirstOrDefault(new SKColor(0xe6, 0xda, 0xf2));
        var names = words.Where(word => word[0] is not ('@' or '#')).SelectMany(word => Names(folder, word)).ToArray();
        var watch = Stopwatch.StartNew();
        // ToArray loads the pictures here, while the watch runs.
        var images = names.Select(name => (name, image: store.Get(name, scale))).ToArray();
        var each = watch.Elapsed.TotalMilliseconds / names.Length;
        Console.WriteLine(FormattableString.Invariant($"{names.Length} pictures, {each:0.0} ms each"));

        var places = new List<SKPoint>();
        float x = Gap, y = Gap, row = 0;
        foreach (var (_, image) in images)
        {
            // Starts a new row when the picture and its gap would cross the edge: with pictures
            // 700 wide, two fit, as the second ends at 1442 with its gap, and the third moves
            // down. One at the start of a row stays there however wide it is, or it would leave an
            // empty row above. The 16 are room for the caption.
            if (x > Gap && x + image.Width + Gap > Width)
                (x, y, row) = (Gap, y + row + Gap + 16, 0);
            places.Add(new(x, y));
            // A narrow picture still takes 110, so that its caption has some room before the next
            // one.
            x += Math.Max(image.Width, 110) + Gap;
            row = Math.Max(row, image.Height);
        }
        using var surface = SKSurface.Create(new SKImageInfo(Width, (int)(y + row + Gap + 20)));
        surface.Canvas.Clear(ground);
        using var font = new SKFont(SKTypeface.Default, 11);
        // Red alone decides between dark and light ink: the usual ground has 230 and gets black,
        // "#3b2a4a" has 59 and gets white.
        using var ink = new SKPaint { Color = ground.Red > 128 ? SKColors.Black : SKColors.White, IsAntialias = true };
        foreach (var ((name, image), place) in images.Zip(places))
        {
            surface.Canvas.DrawImage(image, place, SKSamplingOptions.Default);
            surface.Canvas.DrawText(name, place.X, place.Y + image.Height + 12, SKTextAlign.Left, font, ink);
        }
        using var sheet = surface.Snapshot();
        using var file = File.Create(output);
        sheet.Encode(SKEncodedImageFormat.Png, 90).SaveTo(file);
    }

    private static IEnumerable<string> Names(string folder, string word)
    {
        var path = Path.Combine(folder, word);
        // Where a folder and a picture share a name, the picture wins. A folder gives only the
        // pictures directly in it, in an order that doesn't depend on the machine's language.
        return Directory.Exists(path) && !File.Exists(path + ".svg")
            ? Directory.EnumerateFiles(path, "*.svg").Select(file => $"{word}/{Path.GetFileNameWithoutExtension(file)}")
                .Order(StringComparer.Ordinal)
            : [word];
    }

    private static string Root()
    {
        var folder = AppContext.BaseDirectory;
        // Climbs from the program's own folder, so the current directory doesn't matter. Above the
        // root there is no parent, and the search ends with the exception.
        while (!Directory.Exists(Path.Combine(folder, "content")))
            folder = Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("content");
        return folder;
    }
}
