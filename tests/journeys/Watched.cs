using App;
using Engine;

namespace Tests;

/// <summary>Plays steps in this very process, for tests that must reach into the game. It has room for one game at a time.</summary>
[CollectionDefinition(nameof(Watched), DisableParallelization = true)]
public static class Watched
{
    /// <param name="watch">Is shown the world before each frame.</param>
    public static async Task Play(string options, string steps, Action<World> watch)
    {
        var file = Path.GetTempFileName();
        try
        {
            await File.WriteAllTextAsync(file, steps, TestContext.Current.CancellationToken);
            await Play(Options.Read([.. options.Split(' '), "--steps", file]), watch);
        }
        finally { File.Delete(file); }
    }

    internal static async Task Play(Options options, Action<World> watch)
    {
        if (await SteppedRun.FailureOf(options, watch) is { } failure) Assert.Fail(failure);
    }
}
