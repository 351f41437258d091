using App.Steps;
using Engine;

namespace App;

/// <summary>Plays in a window, in real time.</summary>
static class WindowRun
{
    public static string UsualData =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "kodama");

    public static async Task<int> Play(Options options)
    {
        if (options.Data != null || options.Player == null) return await Play(options, options.Data ?? UsualData);
        var borrowed = Directory.CreateTempSubdirectory("kodama-");
        try
        {
            return await Play(options, borrowed.FullName);
        }
        finally { borrowed.Delete(recursive: true); }
    }

    static async Task<int> Play(Options options, string data)
    {
        // the window and the world belong to this thread: they go first, before anything is awaited
        var files = GameContent.Open();
        var time = new ShiftedTime(TimeProvider.System, options.At);
        await using var game = Command.Start(options, files, data, time);
        using var window = new GameWindow("こだまステージ", options.Screen);
        using var world = new World(files, new SdlDevice(window, data), time);
        using var ear = Ear.Open(world.Sounds, options);
        Command.Begin(world, game, options);
        var steps = options.Steps is { } file ? StepsPlayer.Start(world, file, game, window.Close) : null;
        window.Run(world);
        return steps?.Report() ?? 0;
    }
}
