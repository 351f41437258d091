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
        foreach (var (path, isLink) in In(folder).ToList())
        {
            if (isLink) Unlink(path, folder);
            else if (!FileOwner.LetsMeIn(path)) throw Locked(path, folder);
        }
    }

    /// <summary>The game looks for none where it writes and deletes. Only the folder itself, or one above it, may be a link.</summary>
    static void Unlink(string path, string folder)
    {
        // the player's own progress may lie behind these
        if (Path.GetRelativePath(folder, path) is "server" or "server/save.db")
            throw new UnusableFolderException(path,
                "is a link, through which the game doesn't write: put there what it leads to, or make the whole data folder a link.");
        Log.Warning($"{path} was a link, and the game follows none: it is removed");
        File.Delete(path);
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
