using System.Diagnostics;
using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using Server;
using Zephan;
using Zephan.Http;
using Zephan.Http.Util;

namespace Tests;

/// <summary>The game's own client in a world without a screen, against a server of its own.</summary>
sealed class ApiClient : IDisposable
{
    static readonly TimeSpan Frame = TimeSpan.FromMilliseconds(2);

    public ApiClient(LocalServer server, TimeProvider? time = null)
    {
        RunningGame.Begin();
        World = new Engine.World(new NoFiles(), new QuietDevice(server.Options.Data), time);
        server.Outside = World.Outside;
        Scene = World.NewScene("Test");

        // the server is on this machine, whether or not that has a network
        Reachability.Ask = static () => true;
        HttpTransfer.TrustsAlso = certificate => certificate?.GetCertHashString() == server.Thumbprint;
        EnvironmentDefine.Bind(new EnvironmentSettings
        {
            GameServer = server.Domain,
            GameServerInternal = "inner",
            WebContents = server.FilesDomain,
        });
        AppConfig.KeysFile = server.KeysFile;
        AppConfig.Initialize();
        DefaultContainer.Bind<IFailureScreens>(Screens);
        DefaultContainer.Bind<IInputMask>(Screens);
    }

    public Engine.World World { get; }
    public Engine.Scene Scene { get; }
    public LoggedScreens Screens { get; } = new();
    public List<string> Told => Screens.Told;
    public static ConnectionConfig Connections => (ConnectionConfig)DefaultContainer.Resolve<IConnectionConfig>();

    /// <summary>Plays frames until something has happened. The game's time stands still while the machine works for it.</summary>
    /// <param name="speed">How many times faster than real time, for what waits long.</param>
    public void Until(Func<bool> happened, float speed = 1)
    {
        var begun = Stopwatch.GetTimestamp();
        while (!happened())
        {
            var isStuck = Stopwatch.GetElapsedTime(begun) > Running.Patience;
            Assert.False(isStuck, "nothing happened; the player was told: " + string.Join(" | ", Told));
            World.Outside.WaitUntilQuiet(Running.Patience);
            // others than this client need real time, and a processor
            SpinWait.SpinUntil(static () => false, Frame);
            World.Step((float)Frame.TotalSeconds * speed);
        }
    }

    public void Dispose() => World.Dispose();

    sealed class NoFiles : ISceneFiles
    {
        public bool HasScene(string name) => false;
        public IReadOnlyList<Node> BuildScene(string name) => throw new FileNotFoundException(name);
        public Node Template(string name) => throw new FileNotFoundException(name);
    }
}
