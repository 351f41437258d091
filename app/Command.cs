using App.Steps;
using Engine;

namespace App;

static class Command
{
    public static int Run(Options options) => options switch
    {
        { Steps: not null, Window: false } => SteppedRun.Play(options),
        { Shot: not null } => SteppedRun.Shoot(options),
        _ => WindowRun.Play(options),
    };

    /// <summary>Lets in what the options name, or else the game's first scene.</summary>
    public static void Begin(World world, Options options)
    {
        world.ScreenSize = options.Screen;
        if (options.Show is { } name) Exhibit.Put(world, name);
        else world.Load("MyPage");
    }
}
