using System.Net;
using System.Text.Json;
using Duzoru.Config;
using Engine;
using Xunit.Sdk;
using Xunit.v3;
using Zephan;
using Zephan.Http.Util;

[assembly: Parallelization(Mode = ParallelMode.None)]

namespace Tests;

/// <summary>
/// A fresh start of the game's process-wide state, with a world to live in and a data folder of its own.
/// The game's statics are why these tests take turns.
/// </summary>
sealed class GameWorld : IDisposable
{
    static readonly DeploymentKeys keys = new("hash", "salt", "payload", "pay", "payment", "mod", "moderation");

    /// <summary>The game's servers have no address here: whoever calls them is refused at once, and no name is looked up outside.</summary>
    static GameWorld() => HttpClient.DefaultProxy = new WebProxy("127.0.0.1:1", BypassOnLocal: true);

    readonly TestWorld test;
    readonly DirectoryInfo? ownFolder;

    /// <param name="folder">A folder that an earlier start has left behind.</param>
    /// <param name="files">Scenes and templates, for tests that enter any.</param>
    public GameWorld(string? folder = null, ISceneFiles? files = null, TimeProvider? time = null)
    {
        RunningGame.Begin();
        Folder = folder ?? (ownFolder = Directory.CreateTempSubdirectory("kodama")).FullName;
        test = new TestWorld(Folder, files, time);
        AppConfig.KeysFile = Path.Combine(Folder, "keys.json");
        File.WriteAllText(AppConfig.KeysFile, JsonSerializer.Serialize(keys, JsonSerializerOptions.Web));
        AppConfig.Initialize();
        // no test asks the machine
        Reachability.Ask = static () => true;
    }

    public string Folder { get; }
    public World World => test.World;
    public Scene Scene => test.Scene;
    public Node Canvas => test.Canvas;

    public void Frames(int count, float seconds = 0.1f)
    {
        for (var i = 0; i < count; i++)
        {
            // what workers do takes no time here
            World.Outside.WaitUntilQuiet(TimeSpan.FromMinutes(2));
            World.Step(seconds);
        }
    }

    public void Dispose()
    {
        World.Dispose();
        ownFolder?.Delete(recursive: true);
    }
}
