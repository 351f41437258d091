using App;
using App.Steps;

namespace Tests;

/// <summary>What the README tells a newcomer to type must work as it stands.</summary>
public sealed class ReadmeTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("readme-");

    public void Dispose() => folder.Delete(recursive: true);

    /// <summary>A command is followed by two blanks and what it does.</summary>
    public static TheoryData<string> Commands =>
    [
        .. File.ReadLines(Path.Combine(Played.Repository, "README.md"))
            .Where(static line => line.StartsWith("./play --", StringComparison.Ordinal)).Select(static line => line.Split("  ")[0]),
    ];

    [Theory, MemberData(nameof(Commands))]
    public async Task A_command_of_the_readme_works(string command)
    {
        string[] arguments = [.. Step.Of(command).Words.Skip(1).Select(FromRepository)];
        // one that opens a window is only read
        if (Options.Read(arguments) is { IsStepped: false, Sheet: [] }) return;
        (await Played.In(folder.FullName, arguments)).AssertWell();
        Assert.NotEmpty(folder.GetFiles("*.png"));
    }

    /// <summary>Only steps are read there: pictures may lie there too, left by whoever has followed the readme.</summary>
    static string FromRepository(string word) =>
        word.EndsWith(".steps", StringComparison.Ordinal) ? Path.Combine(Played.Repository, word) : word;
}
