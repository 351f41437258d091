/*
 * Chooses the kind of run that the options ask for, and fills a world with either a scene that has
 * its server behind it or a lone template.
 */
using Engine;

namespace App;

static class Command
{
    public const string FirstScene = "Login";

    /// <summary>
    /// The first match wins, so a sheet goes before all else. --steps together with --shot goes to
    /// Play, but with --window added it is Shoot that runs.
    /// </summary>
    public static Task<int> Run(Options options) => options switch
    {
        { Sheet.Count: > 0 } => Sheet.Write(options.Sheet, options.Shot ?? "sheet.png"),
        { Steps: not null, Window: false } => SteppedRun.Play(options),
        { Shot: not null } => SteppedRun.Shoot(options),
        _ => WindowRun.Play(options),
    };

    /// <summary>Scenes come as in the game, with its server behind them; a template needs none.</summary>
    public static GameStart? Start(Options options, ContentFiles files, string data, TimeProvider time) =>
        files.HasScene(options.Show ?? FirstScene) ? new GameStart(data, time, options) : null;

    public static void Begin(World world, GameStart? game, Options options)
    {
        world.ScreenSize = options.Screen;
        world.Dice = new Dice(options.Seed).For("the client");
        world.IsDebugged = options.Debug;
        if (game != null) game.Enter(world, options.Show ?? FirstScene);
        else Exhibit.Put(world, options.Show!);
    }
}
