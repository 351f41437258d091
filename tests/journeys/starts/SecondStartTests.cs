using System.Runtime.Versioning;
using App;

namespace Tests;

/// <summary>What was downloaded once stays, whatever else the next start writes.</summary>
public class SecondStartTests
{
    static readonly string ToHome = File.ReadAllText(Played.Journey("start.steps"));

    [Fact]
    public async Task The_next_start_downloads_nothing()
    {
        using var starts = new Starts();
        await starts.Play(ToHome, "--skip-tutorial");
        var first = Downloads(starts.Data);
        Assert.True(first.Count(static file => file.Name.EndsWith(".bundle", StringComparison.Ordinal)) > 30);
        Assert.True(first.Count(static file => file.Name.EndsWith(".acb", StringComparison.Ordinal)) > 30);
        await starts.Play(ToHome);
        Assert.Equal(first, Downloads(starts.Data));
    }

    /// <summary>Identity and keys lie in it, also where an older build has left it open.</summary>
    [Fact, UnsupportedOSPlatform("windows")]
    public void Nobody_else_looks_into_the_data_folder()
    {
        const UnixFileMode ownerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        var folder = Directory.CreateTempSubdirectory("private-");
        var old = folder.CreateSubdirectory("old").FullName;
        File.SetUnixFileMode(old, ownerOnly | UnixFileMode.GroupRead | UnixFileMode.OtherRead | UnixFileMode.OtherExecute);
        foreach (var name in new[] { old, Path.Combine(folder.FullName, "new") })
        {
            using var data = new DataFolder(Options.Read(["--data", name]));
            Assert.Equal(ownerOnly, File.GetUnixFileMode(data.Path));
        }
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// Bundles by their versions and loose files, with the moment when each came. The lists of what there is are always new.
    /// </summary>
    static List<(string Name, DateTime Written)> Downloads(string data) =>
    [
        .. from folder in new[] { "cache/bundles", "resource-files" }
           from file in new DirectoryInfo(Path.Combine(data, folder)).EnumerateFiles("*", SearchOption.AllDirectories)
           where !file.Name.StartsWith("0000", StringComparison.Ordinal)
           orderby file.FullName
           select (file.FullName, file.LastWriteTimeUtc),
    ];
}
