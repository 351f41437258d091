using System.Security.Cryptography;
using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using Server;
using Zephan;
using Zephan.Crypto;
using Zephan.Http;

namespace Tests;

/// <summary>The game's own client in a world without a screen, against a server of its own.</summary>
sealed class ApiClient : IDisposable
{
    public ApiClient(LocalServer server)
    {
        World = new Engine.World(new NoFiles(), new QuietDevice(server.Options.Data));
        Scene = World.NewScene("Test");
        ProcessState.Forget();
        NubboUserInfo.Reset();

        AppUrl.GameDomain = server.Domain;
        HttpTransfer.TrustsAlso = certificate => certificate?.GetCertHashString() == server.Thumbprint;
        DefaultContainer.Bind<IConnectionConfig>(Connections);
        DefaultContainer.Bind<INubboConfig>(new NubboDefaultConfig("https://" + server.Domain));
        DefaultContainer.Bind<ICryptoConfig>(new Keys(server.Keys));
        DefaultContainer.Bind<IMsgPackConfig>(new Keys(server.Keys));
        DefaultContainer.Bind<IFailureScreens>(Screens);
        DefaultContainer.Bind<IInputMask>(Screens);
        Screens.Told += Told.Add;
        AppConfig.initNubboAPI();
        Duzoru.Net.Common.AppMsgPackDataApi.RestConnectionCount();
    }

    public Engine.World World { get; }
    public Engine.Scene Scene { get; }
    public LoggedScreens Screens { get; } = new();
    public List<string> Told { get; } = [];
    public Limits Connections { get; } = new();

    /// <summary>Plays frames in real time until something has happened.</summary>
    public void Until(Func<bool> happened, int seconds = 10)
    {
        var begun = World.RealNow;
        var last = begun;
        while (!happened())
        {
            Assert.True(World.RealNow - begun < seconds, "nothing happened; the player was told: " + string.Join(" | ", Told));
            var now = World.RealNow;
            World.Step((float)(now - last));
            last = now;
            Thread.Yield();
        }
    }

    public void Dispose() => World.Dispose();

    public sealed class Limits : ConnectionDefaultConfig
    {
        public float Timeout { get; set; } = 10;
        public override float GetRequestTimeout() => Timeout;
    }

    sealed class Keys(SharedKeys keys) : ICryptoConfig, IMsgPackConfig
    {
        public KeyedHashAlgorithm GetHashAlgorithm(byte[] secretKey) => new HMACSHA256(secretKey);
        public string HashKey => keys.HashKey;
        public string HashSalt => keys.HashSalt;
        public string CryptoKey => "0123456789abcdef";
        public string GetCryptKey() => keys.PayloadKey;
        public string[] GetSubjectNamespacesForTypemapGenerator() => ["Zephan", "Duzoru"];
    }

    sealed class NoFiles : ISceneFiles
    {
        public bool HasScene(string name) => false;
        public IReadOnlyList<Node> BuildScene(string name) => throw new FileNotFoundException(name);
        public Node Template(string name) => throw new FileNotFoundException(name);
    }
}
