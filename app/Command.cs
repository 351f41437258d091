using App.Steps;
using Engine;

namespace App;

static class Command
{
    const string FirstScene = "MyPage";

    public static Task<int> Run(Options options) => options switch
    {
        { Steps: not null, Window: false } => SteppedRun.Play(options),
        { Shot: not null } => SteppedRun.Shoot(options),
        _ => WindowRun.Play(options),
    };

    /// <summary>Lets in what the options name, or else the game's first scene. Scenes come as in the game; templates stand alone.</summary>
    public static void Begin(World world, GameStart game, Options options)
    {
        world.ScreenSize = options.Screen;
        var name = options.Show ?? FirstScene;
        if (world.Files.HasScene(name)) game.Enter(world, name);
        else Exhibit.Put(world, name);
    }
}
