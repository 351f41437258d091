using App.Steps;
using Engine;
using Zephan;

namespace App;

/// <summary>Plays in a window, in real time.</summary>
static class WindowRun
{
    /// <param name="watch">Gets each world before its first frame, for whoever measures it; shots would spoil that,
    /// and are left out.</param>
    public static async Task<int> Play(Options options, Action<World, GameWindow>? watch = null)
    {
        LargeMemory.ReturnAtOnce();
        using var script = options.Steps is { } file ? new Script(file) { TakesShots = watch == null } : null;
        using var data = new DataFolder(options);
        var time = new ShiftedTime(TimeProvider.System, options.At);
        do
        {
            RunningGame.Begin();
            // the window and the world belong to this thread: they go first, before anything is awaited
            var pixels = new KeptPixels(data.PixelsFolder());
            var files = GameContent.Open(null, pixels);
            var sprites = DefaultContainer.Resolve<Sprites>();
            var icon = new WindowIcon(sprites);
            await using var game = Command.Start(options, files, data.Path, time);
            using var window = new GameWindow("こだまステージ", options.Screen, () => sprites.Draw("title/surround"));
            using var world = new World(files, new SdlDevice(window, data.Path), time);
            using var ear = Ear.Open(world.Sounds, options);
            pixels.Outside = world.Outside;
            ZephanCoroutine.Process(icon.PutOn(window));
            Command.Begin(world, game, options);
            if (script != null) StepsPlayer.Start(world, script, game, window.Close);
            watch?.Invoke(world, window);
            window.Run(world);
            options = options.Again;
        }
        while (script is { Restarts: true });
        return Script.Tell(script?.Report());
    }
}
