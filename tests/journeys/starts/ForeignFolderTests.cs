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
        Assert.Equal((1, before), (Directory.GetFileSystemEntries(data).Length, Directory.GetLastWriteTimeUtc(data)));
    }

    [Fact]
    public async Task What_comes_into_the_games_own_later_stays_there()
    {
        (await Play()).AssertWell();
        string[] hers = [Write("thesis.pdf.part"), Write("logs", "mine.log"), Write("..", "precious.txt")];
        File.CreateSymbolicLink(Path.Combine(data, "server", "in-use"), hers[2]);
        File.Delete(Path.Combine(data, ".kodama"));
        File.CreateSymbolicLink(Path.Combine(data, ".kodama"), hers[2]);
        var unfinished = Write("server", $"keys.json.{Guid.NewGuid():N}.part");
        (await Play()).AssertWell();
        Assert.All(hers, file => Assert.Equal("hers", File.ReadAllText(file)));
        Assert.False(File.Exists(unfinished));
    }

    Task<Played> Play() => Played.In(folder, ["--data", data, "--show", "Gallery", "--shot", "gallery.png"]);

    string Write(params string[] path)
    {
        var file = Path.Combine([data, .. path]);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, "hers");
        return file;
    }
}
