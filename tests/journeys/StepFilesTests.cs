namespace Tests;

/// <summary>
/// Plays each file of steps/ as ./play does, in a process and with a player of its own. The variable JOURNEYS may hold the beginnings
/// of the only names that are wanted.
/// </summary>
public class StepFilesTests
{
    static readonly string[] wanted =
        Environment.GetEnvironmentVariable("JOURNEYS")?.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [];

    // the longest first, or the last of them would play alone
    static readonly Lazy<Dictionary<string, Task<string>>> runs =
        new(() => Names.OrderByDescending(static name => new FileInfo(Played.Journey(name)).Length).ToDictionary(name => name, Play));

    static IEnumerable<string> Names => Played.Journeys.Keys
        .Where(static name => wanted.Length == 0 || wanted.Any(begin => name.StartsWith(begin, StringComparison.Ordinal)));

    public static TheoryData<string> Files => [.. Names.Order(StringComparer.Ordinal)];

    [Theory, MemberData(nameof(Files))]
    public async Task Journey_comes_to_its_end(string file)
    {
        if (await runs.Value[file] is { Length: > 0 } failure) Assert.Fail(failure);
    }

    /// <summary>Answers what went wrong.</summary>
    static async Task<string> Play(string name)
    {
        var folder = Directory.CreateTempSubdirectory($"{name}-");
        var played = await Played.In(folder.FullName, ["--steps", Played.Journey(name)]);
        if (played.ExitCode != 0) return $"{played.Said}(pictures are in {folder})";
        folder.Delete(recursive: true);
        return "";
    }
}
