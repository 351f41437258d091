using System.Globalization;

namespace Engine;

/// <summary>
/// The sheets of a content folder. One file may stand for many sheets: with `copies 1 30` at its head, `login/voice.sheet`
/// is `login/voice_001` to `login/voice_030`, and `{n}` in its text the number. `copies` alone allows any number.
/// </summary>
public sealed class SoundFolder(string root)
{
    const string SheetEnding = ".sheet";
    const string MusicEnding = ".music";

    public string SettingsFile => Path.Combine(root, "sounds.txt");

    /// <summary>The names of all sheets, those of copies included as far as their numbers are known.</summary>
    public IEnumerable<string> Names =>
        Directory.EnumerateFiles(root, "*" + SheetEnding, SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(root, file)[..^SheetEnding.Length].Replace('\\', '/'))
            .Order(StringComparer.Ordinal)
            .SelectMany(name => Copies(File.ReadLines(FileOf(name)).First()) switch
            {
                null => [name],
                (_, int.MaxValue) => [],
                var (first, last) => Enumerable.Range(first, last - first + 1).Select(number => $"{name}_{Digits(number)}"),
            });

    /// <summary>Nothing for a name that no file stands for.</summary>
    public SheetText? Find(string name)
    {
        if (File.Exists(FileOf(name))) return Copies(File.ReadLines(FileOf(name)).First()) is null ? Read(name) : null;
        var cut = name.LastIndexOf('_');
        if (cut < 0 || !int.TryParse(name[(cut + 1)..], NumberStyles.None, CultureInfo.InvariantCulture, out var number)) return null;
        if (!File.Exists(FileOf(name[..cut]))) return null;
        var model = Read(name[..cut]);
        if (Copies(model.Text) is not { } copies || number < copies.First || number > copies.Last) return null;
        // the first line stays as a comment, so that mistakes are reported at their own line
        return model with { Name = name, Text = "# " + model.Text.Replace("{n}", name[(cut + 1)..], StringComparison.Ordinal) };
    }

    static string Digits(int number) => number.ToString("000", CultureInfo.InvariantCulture);

    string FileOf(string name) => Path.Combine(root, name + SheetEnding);

    SheetText Read(string name)
    {
        var music = Path.Combine(root, name + MusicEnding);
        return SheetText.Read(name, FileOf(name), File.Exists(music) ? music : null);
    }

    static (int First, int Last)? Copies(string text)
    {
        var words = text.Split('\n')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        return words switch
        {
            ["copies"] => (0, int.MaxValue),
            ["copies", var first, var last] =>
                (int.Parse(first, CultureInfo.InvariantCulture), int.Parse(last, CultureInfo.InvariantCulture)),
            _ => null,
        };
    }
}
