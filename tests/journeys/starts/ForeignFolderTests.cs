/*
 * Starts the game on a data folder that holds somebody's files, links or a lack of rights, and
 * checks that it either plays well or refuses with a useful sentence. Play runs it in the outer
 * folder with data as its folder, and Write lays down files whose text is "hers", by which they
 * are known again. What a test moves out of data goes beside it, so that Dispose clears it away
 * too.
 */
using System.Runtime.Versioning;
using App;

namespace Tests;

/// <summary>A player may name any folder with --data. What lies there and isn't the game's stays as it is.</summary>
public sealed class ForeignFolderTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("foreign-").FullName;
    readonly string data;

    public ForeignFolderTests() => data = Directory.CreateDirectory(Path.Combine(folder, "data")).FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task One_with_other_files_is_refused_with_a_sentence()
    {
        Write("holiday.jpg");
        var before = Directory.GetLastWriteTimeUtc(data);
        var played = await Play();
        Assert.Equal(NotStarting.NoFolder, played.ExitCode);
        Assert.Contains("holds other files", played.Said, StringComparison.Ordinal);
        // The time of the folder also tells of a file that was written and removed again, which
        // the count wouldn't show.
        Assert.Equal((1, before), (Directory.GetFileSystemEntries(data).Length, Directory.GetLastWriteTimeUtc(data)));
    }

    [Fact]
    public async Task What_comes_into_the_games_own_later_stays_there()
    {
        (await Play("MyPage")).AssertWell();
        // The names come close to the game's own: a file in its cache, one that ends in .part, a
        // log, and a note beside each bundle. The first play has to come before, because it makes
        // the bundles.
        string[] hers =
        [
            Write("cache", "pictures", "me@home.png"), Write("thesis.pdf.part"), Write("logs", "mine.log"),
            .. Bundles.Select(bundle => Write(Path.GetDirectoryName(bundle)!, "notes.txt")),
        ];
        // A very old file in the cache mustn't be cleared away for its age.
        File.SetLastWriteTimeUtc(hers[0], DateTime.UnixEpoch);
        // they come again, and their folders are tidied up then
        foreach (var bundle in Bundles) File.Delete(bundle);
        // Unlike thesis.pdf.part this has the form of the game's own unfinished files, and so it
        // has to be gone after the next start.
        var unfinished = Write("server", $"keys.json.{Guid.NewGuid():N}.part");
        (await Play("MyPage")).AssertWell();
        Assert.All(hers, file => Assert.Equal("hers", File.ReadAllText(file)));
        Assert.False(File.Exists(unfinished));
    }

    /// <summary>An archive from a friend may hold some to anywhere.</summary>
    [Fact]
    public async Task Nothing_is_written_or_deleted_through_a_link_in_it()
    {
        (await Play("MyPage")).AssertWell();
        // Everything that a first start puts into the folder must bear one of the game's names, or
        // a later start could take it for foreign.
        Assert.All(Directory.GetFileSystemEntries(data), entry => Assert.Matches(OwnFiles.Names, Path.GetFileName(entry)));
        // The two dots lead out of data, so this file lies beside it, where the links will point.
        var (file, others) = (Write("..", "hers", "precious.txt"), Path.Combine(data, "link"));
        var home = Path.GetDirectoryName(file)!;
        File.CreateSymbolicLink(others, home);
        foreach (var bundle in Bundles) Link(Path.GetDirectoryName(bundle)!, home);
        Link(Path.Combine(data, "device"), home);
        // Each file directly in the folder becomes a link to hers, so writing or shortening one in
        // place would spoil her text.
        foreach (var table in Directory.GetFiles(data)) Link(table, file);

        (await Play("MyPage")).AssertWell();
        // Neither a new file beside hers nor a missing one is allowed.
        Assert.Equal([file], Directory.GetFileSystemEntries(home));
        // The link that isn't the game's has to stay, with its target.
        Assert.Equal(("hers", home), (File.ReadAllText(file), new FileInfo(others).LinkTarget));

        static void Link(string path, string target)
        {
            // If the path is already a link to a folder, this removes the link and leaves the
            // target alone. That matters when two bundles share a folder.
            if (Directory.Exists(path)) Directory.Delete(path, recursive: true);
            File.Delete(path);
            File.CreateSymbolicLink(path, target);
        }
    }

    [Fact, UnsupportedOSPlatform("windows")]
    public async Task One_that_cannot_be_used_is_refused_with_the_way_out()
    {
        (await Play()).AssertWell();
        var (preferences, server) = (Path.Combine(data, "preferences.json"), Path.Combine(data, "server"));
        // Kept so that the file can be read again in the later steps.
        var mode = File.GetUnixFileMode(preferences);
        File.SetUnixFileMode(preferences, UnixFileMode.None);
        // nothing keeps the system's own user out
        if (Environment.IsPrivilegedProcess) (await Play()).AssertWell();
        else await Refuse("chmod -R");
        File.SetUnixFileMode(preferences, mode);

        // the player's progress may lie behind these links: they aren't removed
        var copies = Path.Combine(server, "copies");
        Directory.Move(copies, $"{data}.copies");
        File.CreateSymbolicLink(copies, $"{data}.copies");
        await Refuse("is a link");
        // Takes away the link only. The real folder is moved back next, which needs the name to be
        // free.
        File.Delete(copies);
        Directory.Move($"{data}.copies", copies);

        Directory.Move(server, $"{data}.server");
        File.CreateSymbolicLink(server, $"{data}.server");
        await Refuse("is a link");
        Directory.Move(data, $"{data}.away");
        // The target doesn't exist, as with a disk that isn't mounted.
        File.CreateSymbolicLink(data, Path.Combine(folder, "disk", "data"));
        await Refuse("mount its disk");
        File.Delete(data);
        // The folder itself may be a link, provided that it leads somewhere: the last play has to
        // go well through it. The server's folder is put back through this link too.
        File.CreateSymbolicLink(data, $"{data}.away");
        File.Delete(server);
        Directory.Move($"{data}.server", server);
        (await Play()).AssertWell();

        // Wants the exit code for an unusable folder and, in the log, the words that tell the
        // player what to do.
        async Task Refuse(string wayOut)
        {
            var played = await Play();
            Assert.Equal(NotStarting.NoFolder, played.ExitCode);
            Assert.Contains(wayOut, played.Logged, StringComparison.Ordinal);
        }
    }

    /// <summary>
    /// Looked up anew at each use, and it throws if there is no bundle folder yet. The tests that
    /// need it play MyPage first.
    /// </summary>
    string[] Bundles => Directory.GetFiles(Path.Combine(data, "cache", "bundles"), "*.bundle", SearchOption.AllDirectories);

    Task<Played> Play(string scene = "Gallery") => Played.In(folder, ["--data", data, "--show", scene, "--shot", "scene.png"]);

    string Write(params string[] path)
    {
        var file = Path.Combine([data, .. path]);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, "hers");
        return file;
    }
}
