using System.IO.Enumeration;
using System.Text.RegularExpressions;
using Engine;

namespace App;

/// <summary>
/// Looks through a data folder before the game goes in. It may have come in a friend's archive, with links to anywhere, or from a
/// backup that another user has put back.
/// </summary>
static partial class OwnFiles
{
    static readonly EnumerationOptions everything = new() { AttributesToSkip = 0, RecurseSubdirectories = true };

    /// <summary>Whatever else lies in the folder isn't the game's, and stays as it is.</summary>
    [GeneratedRegex(@"^(\.kodama|cache|device|logs|receipts|resource-files|server)$|^(gamelib|preferences)\.json|^[0-9A-F]{40}")]
    public static partial Regex Names { get; }

    /// <summary>The game puts new files there, and does without one that it can't use.</summary>
    [GeneratedRegex("^(cache|logs|resource-files|server/(copies|damaged))/")]
    private static partial Regex Dispensable { get; }

    /// <param name="folder">May be missing, but not lead to nowhere.</param>
    public static void RequireMine(string folder)
    {
        for (var above = Path.GetFullPath(folder); above != null; above = Path.GetDirectoryName(above))
            if (!Directory.Exists(above) && new FileInfo(above).LinkTarget is { } nowhere)
                throw new UnusableFolderException(above,
                    $"leads to {nowhere}, which isn't there: mount its disk, or name another folder with --data DIR.");
        // whoever owns it knows the keys in it
        foreach (var own in new[] { folder, Path.Combine(folder, "server") })
            if (!FileOwner.IsMe(own) || !FileOwner.LetsMeIn(own)) throw Locked(own, folder);
    }

    public static void Inspect(string folder)
    {
        var all = In(folder).Select(entry => (entry.Path, Name: Path.GetRelativePath(folder, entry.Path), entry.IsLink)).ToList();
        // whoever is refused finds everything as it was
        foreach (var (path, name, isLink) in all)
        {
            // the player's own progress may lie behind it
            if (isLink && name.Split('/')[0] == "server")
                throw new UnusableFolderException(path,
                    "is a link, through which the game doesn't write: put there what it leads to, or make the whole data folder a link.");
            if (!isLink && !FileOwner.LetsMeIn(path) && !(Dispensable.IsMatch(name) && File.Exists(path))) throw Locked(path, folder);
        }
        // the game looks for none where it writes and deletes: only the folder itself, or one above it, may be a link
        foreach (var (path, _, _) in all.Where(static entry => entry.IsLink))
        {
            Log.Warning($"{path} was a link, and the game follows none: it is removed");
            File.Delete(path);
        }
    }

    static FileSystemEnumerable<(string Path, bool IsLink)> In(string folder) =>
        new(folder, static (ref entry) => (entry.ToFullPath(), IsLink(entry)), everything)
        {
            ShouldIncludePredicate = static (ref entry) => IsOwn(entry),
            ShouldRecursePredicate = static (ref entry) => IsOwn(entry) && !IsLink(entry),
        };

    static bool IsLink(in FileSystemEntry entry) => entry.Attributes.HasFlag(FileAttributes.ReparsePoint);

    static bool IsOwn(in FileSystemEntry entry) => entry.Directory.Length > entry.RootDirectory.Length || Names.IsMatch(entry.FileName);

    static UnusableFolderException Locked(string path, string folder) => new(path, FileOwner.IsMe(path)
        ? $"can't be read and written. This allows it: chmod -R u+rwX \"{folder}/\""
        : $"belongs to another user. If it was yours before, this gives it back: sudo chown -R {Environment.UserName} \"{folder}/\"");
}
