using App;
using Duzoru.Controller.Common;
using Duzoru.View.Common;
using Engine;
using Server;
using World = Engine.World;

namespace Bench;

/// <summary>The whole game without a window, for a bench that drives it by code and reaches into its server.</summary>
sealed class Visit(World world, LocalServer server)
{
    const float HurriedFrame = 0.1f;

    readonly Run60 run = new(world);

    public World World => world;
    public LocalServer Server => server;

    public static async Task As(AccountKind player, string scene, Action<Visit> measure)
    {
        var data = Directory.CreateTempSubdirectory("kodama-bench-");
        try
        {
            var options = Options.Read(["--player", $"{player}".ToLowerInvariant()]);
            await using var game = new GameStart(data.FullName, TimeProvider.System, options);
            using var world = new World(GameContent.Open(), new QuietDevice(data.FullName));
            game.Enter(world, scene);
            new Run60(world).Until(() => BaseController.Instance?.Scene?.Name == scene && IsReady());
            measure(new Visit(world, game.OwnServer!));
        }
        finally { data.Delete(recursive: true); }
    }

    /// <summary>After all that can be freed is freed.</summary>
    public static double ResidentMegabytes()
    {
        for (var i = 0; i < 3; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }
        return Environment.WorkingSet / 1e6;
    }

    /// <summary>Plays at the game's own pace until the scene that was asked for has come, and that button of it can be pressed.</summary>
    public T Arrive<T, TButton>() where T : BaseController where TButton : Component
    {
        var left = BaseController.Instance;
        run.Until(() => BaseController.Instance is T next && next != left && CanBePressed(world.Find<TButton>()));
        return (T)BaseController.Instance!;
    }

    /// <summary>Plays in long frames.</summary>
    public void Hurry(Func<bool> until)
    {
        while (!until())
        {
            world.Step(HurriedFrame);
            run.For(1 / 120f);
        }
    }

    bool CanBePressed(Component? button) => button != null && world.Reach(button.Node).Possible;

    static bool IsReady() => BaseController.IsLoadCommonScene && !EventMask.Instance!.IsLoading();
}
