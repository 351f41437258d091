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

        var runs = new List<string[]>();
        foreach (var example in FilesOf("game", "server", "content", "tests").Where(IsGuide).SelectMany(ExamplesOf))
        {
            if (NamedFile.Match(example).Groups["file"].Value is { Length: > 0 } file)
            {
                await File.WriteAllTextAsync(Place(file), example, TestContext.Current.CancellationToken);
                if (file.EndsWith(".xml", StringComparison.Ordinal)) runs.Add(["--show", Path.GetFileNameWithoutExtension(file), "--shot", "example.png"]);
            }
            else if (example.StartsWith("# ./play", StringComparison.Ordinal))
            {
                var steps = Place($"{runs.Count}.steps");
                await File.WriteAllTextAsync(steps, example, TestContext.Current.CancellationToken);
                runs.Add(["--steps", steps]);
            }
        }
        Assert.NotEmpty(runs);

        // no compiler stays behind that would keep the output open
        (await Played.By("dotnet", copy, ["build", "app", "-v", "quiet", "-nologo", "-nodeReuse:false", "-p:UseSharedCompilation=false", "-p:RunAnalyzers=false"]))
            .AssertWell();
        foreach (var run in await Task.WhenAll(runs.Select(run => Played.By(Place("artifacts/bin/App/debug/kodama"), copy, run)))) run.AssertWell();
    }

    [GeneratedRegex(@"^```\w*\n(?<text>.*?)^```", RegexOptions.Multiline | RegexOptions.Singleline)]
    private static partial Regex Block { get; }

    [GeneratedRegex(@"\A(//|<!--) (?<file>\w+/\S+\.(cs|xml))")]
    private static partial Regex NamedFile { get; }

    static IEnumerable<string> FilesOf(params string[] folders) => folders
        .SelectMany(static folder => Directory.EnumerateFiles(Path.Combine(Played.Repository, folder), "*", SearchOption.AllDirectories));

    static bool IsGuide(string file) => Path.GetFileName(file) == "README.md";

    static IEnumerable<string> ExamplesOf(string guide) => Block.Matches(File.ReadAllText(guide)).Select(static block => block.Groups["text"].Value);

    string Place(string name)
    {
        var file = Path.Combine(copy, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        return file;
    }
}
