/*
 * Reads the films of the content folder in ordinal order of their paths and looks up the pictures
 * that their layers name. A film brings one problem at most, because the first exception ends its
 * check.
 */
namespace Engine;

/// <summary>Finds films that can't be shown, and pictures that they name in vain.</summary>
public static class FilmCheck
{
    /// <summary>
    /// Runs lazily: files are read only as the caller enumerates.
    /// </summary>
    public static IEnumerable<Problem> Run(ContentFiles files)
    {
        var folder = Path.Combine(files.Folder, "films");
        if (!Directory.Exists(folder)) yield break;
        foreach (var path in Directory.EnumerateFiles(folder, "*.film").Order(StringComparer.Ordinal))
        {
            foreach (var message in Mistakes(files, path))
                yield return new Problem(new FileLine($"films/{Path.GetFileName(path)}", 1), message);
        }
    }

    static List<string> Mistakes(ContentFiles files, string path)
    {
        var mistakes = new List<string>();
        try
        {
            // The sprite is thrown away; what counts is whether reading it throws.
            foreach (var layer in Film.Read(File.ReadAllText(path)).Layers)
                if (layer.Picture != null) files.Values.Read<Sprite?>(layer.Picture);
        }
        catch (FormatException exception) { mistakes.Add(exception.Message); }
        return mistakes;
    }
}
