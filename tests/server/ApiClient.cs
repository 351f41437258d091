using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using Server;
using Zephan;
using Zephan.Http;

namespace Tests;

/// <summary>The game's own client in a world without a screen, against a server of its own.</summary>
sealed class ApiClient : IDisposable
{
    public ApiClient(LocalServer server, TimeProvider? time = null)
    {
        RunningGame.Begin();
        World = new Engine.World(new NoFiles(), new QuietDevice(server.Options.Data), time);
        Scene = World.NewScene("Test");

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

    /// <summary>Plays frames until something has happened.</summary>
    /// <param name="speed">How many times faster than real time, for what waits long.</param>
    public void Until(Func<bool> happened, int seconds = 10, float speed = 1)
    {
        var begun = World.RealNow;
        var last = begun;
        while (!happened())
        {
            Assert.True(World.RealNow - begun < seconds, "nothing happened; the player was told: " + string.Join(" | ", Told));
            var now = World.RealNow;
            World.Step((float)(now - last) * speed);
            last = now;
            Thread.Yield();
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
