using App.Steps;
using Engine;

namespace App;

/// <summary>Plays in a window, in real time.</summary>
static class WindowRun
{
    static string UsualData =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "kodama");

    public static int Play(Options options)
    {
        using var window = new GameWindow("こだまステージ", options.Screen);
        using var world = new World(GameContent.Open(), new SdlDevice(window, options.Data ?? UsualData));
        using var ear = Ear.Open(world.Sounds, options);
        Command.Begin(world, options);
        var steps = options.Steps is { } file ? StepsPlayer.Start(world, file, window.Close) : null;
        window.Run(world);
        return steps?.Report() ?? 0;
    }
}
