using System.Text.RegularExpressions;

namespace Tests;

/// <summary>
/// What the guides print must work as it stands. An example whose first line names a file is written there, in a copy of the game that
/// is then built; one that begins with "# ./play" is played.
/// </summary>
public sealed partial class ExampleTests : IDisposable
{
    readonly string copy = Directory.CreateTempSubdirectory("examples-").FullName;

    public void Dispose() => Directory.Delete(copy, recursive: true);

    [Fact]
    public async Task Every_example_of_the_guides_builds_and_plays()
    {
        foreach (var file in Directory.EnumerateFiles(Played.Repository).Concat(FilesOf("app", "engine", "game", "server", "content")))
            File.Copy(file, Place(Path.GetRelativePath(Played.Repository, file)));
        File.Delete(Place("Kodama.slnx"));
        var examples = FilesOf("game", "server", "content", "tests").Where(IsGuide).SelectMany(ExamplesOf);
        string[][] runs = [.. examples.Select(Write).OfType<string[]>()];
        Assert.NotEmpty(runs);

        // a compiler that stays behind would keep the output open
        string[] alone = ["-nodeReuse:false", "-p:UseSharedCompilation=false"], brief = ["-v", "quiet", "-nologo", "-p:RunAnalyzers=false"];
        (await Played.By("dotnet", copy, ["build", "app", .. alone, .. brief])).AssertWell();
        var game = Place("artifacts/bin/App/debug/kodama");
        foreach (var played in await Task.WhenAll(runs.Select(run => Played.By(game, copy, run)))) played.AssertWell();
    }

    /// <summary>Answers what the game must be asked to try it: nothing for code, which the build has tried.</summary>
    string[]? Write(string example)
    {
        var isJourney = example.StartsWith("# ./play", StringComparison.Ordinal);
        var name = isJourney ? $"{Guid.NewGuid():N}.steps" : NamedFile.Match(example).Groups["file"].Value;
        if (name == "") return null;
        File.WriteAllText(Place(name), example);
        if (isJourney) return ["--steps", name];
        return Path.GetExtension(name) == ".xml" ? ["--show", Path.GetFileNameWithoutExtension(name), "--shot", $"{name}.png"] : null;
    }

    [GeneratedRegex(@"^```\w*\n(?<text>.*?)^```", RegexOptions.Multiline | RegexOptions.Singleline)]
    private static partial Regex Block { get; }

    [GeneratedRegex(@"\A(//|<!--) (?<file>\w+/\S+\.(cs|xml))")]
    private static partial Regex NamedFile { get; }

    static IEnumerable<string> FilesOf(params string[] folders) => folders
        .SelectMany(static folder => Directory.EnumerateFiles(Path.Combine(Played.Repository, folder), "*", SearchOption.AllDirectories));

    static bool IsGuide(string file) => Path.GetFileName(file) == "README.md";

    static IEnumerable<string> ExamplesOf(string guide) =>
        Block.Matches(File.ReadAllText(guide)).Select(static block => block.Groups["text"].Value);

    string Place(string name)
    {
        var file = Path.Combine(copy, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        return file;
    }
}
