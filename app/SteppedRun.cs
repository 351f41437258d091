/*
 * Plays the game frame by frame on a stepped clock, either through a file of steps or just far
 * enough to save one picture. Both ways pass their work as a callback to Live, which builds game
 * and world, runs it and disposes of them. Data folder and clock are made outside Live, so a
 * restarted game goes on from the time the last one reached.
 */
using App.Steps;
using Engine;

namespace App;

/// <summary>Runs without a window.</summary>
static class SteppedRun
{
    // by then whatever comes in with a movement has arrived
    const float SecondsBeforeShot = 1.5f;
    const float LongestStart = 60;

    public static async Task<int> Play(Options options, Action<World>? watch = null) => Script.Tell(await FailureOf(options, watch));

    /// <summary>Answers what went wrong, or null.</summary>
    /// <param name="watch">Is shown the world before each frame.</param>
    public static async Task<string?> FailureOf(Options options, Action<World>? watch = null)
    {
        using var script = new Script(options.Steps!);
        using var data = new DataFolder(options);
        var time = ClockFor(options);
        do
        {
            await Live(options, data, time, (world, stepper, game) =>
            {
                var steps = StepsPlayer.Start(world, script, game);
                // The test runs before each frame, so the watcher sees the world once more when
                // the steps are done, with no frame after it.
                stepper.Play(() =>
                {
                    watch?.Invoke(world);
                    return steps.Done;
                });
            });
            options = options.Again;
        }
        while (script.Restarts);
        return script.Report();
    }

    public static async Task<int> Shoot(Options options)
    {
        using var errors = new LoggedErrors();
        using var data = new DataFolder(options);
        await Live(options, data, ClockFor(options), (world, stepper, _) =>
        {
            // Stops waiting once the world's clock passes 60 as well; the next line tells the two
            // endings apart.
            stepper.Play(() => HasBegun() || world.Now > LongestStart);
            if (!HasBegun()) throw new FormatException($"{options.Show} doesn't come; the lines above may say why.");
            var come = world.Now;
            stepper.Play(() => world.Now - come >= SecondsBeforeShot);
            Picture.Save(world, options.Shot!);
            foreach (var frown in new Frowns(world).Find()) Console.Error.WriteLine($"warning: {frown}");

            bool HasBegun() => world.Main is { Name: not GameStart.Opening };
        });
        // No step grants an allowance here, so any error logged gives 1, even though the picture
        // was saved; frowns only warn.
        return errors.First == null ? 0 : 1;
    }

    static SteppedTime ClockFor(Options options) => new(options.At!.Value.ToUniversalTime());

    /// <summary>One life of the game. It ends without a word to its objects, as when the machine is switched off.</summary>
    static async Task Live(Options options, DataFolder data, SteppedTime time, Action<World, Stepper, GameStart?> run)
    {
        Zephan.RunningGame.Begin();
        var files = GameContent.Open(null, DataFolder.IsOwn(options) ? new KeptPixels(data.PixelsFolder()) : null);
        await using var game = Command.Start(options, files, data.Path, time);
        using var world = new World(files, new QuietDevice(data.Path), time);
        using var ear = options.Wav == null ? null : Ear.Open(world.Sounds, options);
        // Its constructor puts the world in lockstep, so it is made before the game begins.
        var stepper = new Stepper(world, time);
        Command.Begin(world, game, options);
        run(world, stepper, game);
    }
}
