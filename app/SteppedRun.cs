using App.Steps;
using Engine;

namespace App;

/// <summary>Runs without a window.</summary>
static class SteppedRun
{
    // by then whatever comes in with a movement has arrived
    const float SecondsBeforeShot = 1.5f;
    const float LongestStart = 60;

    public static Task<int> Play(Options options) => Open(options, (world, stepper, game) =>
    {
        var steps = StepsPlayer.Start(world, options.Steps!, game);
        stepper.Play(() => steps.Done);
        return steps.Report();
    });

    public static Task<int> Shoot(Options options) => Open(options, (world, stepper, _) =>
    {
        stepper.Play(() => HasBegun() || world.Now > LongestStart);
        if (!HasBegun()) throw new FormatException($"{options.Show} doesn't come; the lines above may say why.");
        var come = world.Now;
        stepper.Play(() => world.Now - come >= SecondsBeforeShot);
        Picture.Save(world, options.Shot!);
        return 0;

        bool HasBegun() => world.Main is { Name: not GameStart.Opening };
    });

    static async Task<int> Open(Options options, Func<World, Stepper, GameStart?, int> run)
    {
        // each run begins with a new player, unless one is named
        var ownData = options.Data == null ? Directory.CreateTempSubdirectory("kodama-") : null;
        var data = options.Data ?? ownData!.FullName;
        try
        {
            var time = new SteppedTime(options.At!.Value.ToUniversalTime());
            var files = GameContent.Open();
            await using var game = Command.Start(options, files, data, time);
            using var world = new World(files, new QuietDevice(data), time);
            using var ear = options.Wav == null ? null : Ear.Open(world.Sounds, options);
            Command.Begin(world, game, options);
            return run(world, new Stepper(world, time), game);
        }
        finally { ownData?.Delete(recursive: true); }
    }
}
