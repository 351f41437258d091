using Engine;

namespace App;

static class Command
{
    // by then whatever comes in with a movement has arrived
    const float SecondsBeforeShot = 1.5f;

    public static int Run(Options options) => options.Shot != null ? Shoot(options) : Play(options);

    static int Play(Options options)
    {
        using var window = new GameWindow("こだまステージ", options.Screen);
        using var world = new World(GameContent.Open(), new SdlDevice(window, options.Data)) { ScreenSize = options.Screen };
        Begin(world, options);
        window.Run(world);
        return 0;
    }

    static int Shoot(Options options)
    {
        using var world = new World(GameContent.Open(), new QuietDevice(options.Data)) { ScreenSize = options.Screen };
        Begin(world, options);
        for (var time = 0f; time < SecondsBeforeShot; time += 1f / world.FrameRate) world.Step(1f / world.FrameRate);
        Picture.Save(world, options.Shot!);
        return 0;
    }

    static void Begin(World world, Options options)
    {
        if (options.Show is { } name) Exhibit.Put(world, name);
        else world.Load(world.Files.HasScene("Login") ? "Login" : "Gallery");
    }
}
