using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Data.Mst;
using Duzoru.Data.MyPage;
using Duzoru.Model.MyPage;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Manager.ResourceFile;
using LumoCommon.Util;
using Server;
using Zephan;
using Zephan.DebugUtilities;
using Zephan.Http;

namespace App;

/// <summary>Starts the game's own server, tells the game of it, and opens the first scene.</summary>
sealed class GameStart : IAsyncDisposable
{
    /// <summary>The scene that is seen until the first one is ready.</summary>
    public const string Opening = "Opening";

    readonly Task starting;
    readonly bool beginsDownloaded, hasSeenPosters;
    LocalServer? server;

    /// <param name="data">Where the player's data and progress are kept.</param>
    public GameStart(string data, TimeProvider clock, Options options)
    {
        (DeviceClock.Source, Seed) = (clock, options.Seed);
        beginsDownloaded = DataFolder.IsOwn(options) && !options.Download && options.KnowsTheGame;
        hasSeenPosters = options.KnowsTheGame && !options.FirstVisits;
        starting = Start(new()
        {
            Data = Path.Combine(data, "server"),
            Content = GameContent.Folder,
            Clock = clock,
            Log = Log.Error,
            Flushes = !DataFolder.IsOwn(options),
            TrustsClock = options.At != null || options.Show is not (null or Command.FirstScene),
            Seed = options.Seed,
            Debug = options.Debug,
            Player = options.Player ?? AccountKind.Newcomer,
            FirstVisits = options.FirstVisits,
            SkipTutorial = options.SkipTutorial || options.Show is not (null or Command.FirstScene),
            Transfers = DataFolder.IsOwn(options) ? Path.Combine(data, "transfers") : DataFolder.Usual("kodama-transfers"),
        });
    }

    public int Seed { get; }

    /// <summary>The server answers, and the game knows where.</summary>
    public bool IsConnected { get; private set; }

    /// <summary>For tests that ask it how things stand. Nothing until it has started.</summary>
    public LocalServer? OwnServer => server;

    /// <summary>What befalls the game's calls, once the server answers.</summary>
    public Trouble Trouble { set => server!.Trouble = value; }

    public void Enter(Engine.World world, string scene)
    {
        ZephanCoroutine.Process(Steps());

        IEnumerator Steps()
        {
            var opening = world.Load(Opening);
            yield return opening;
            yield return Wait.For(world.Outside.Begin("the game's own server", () => starting));
            if (server == null)
            {
                // whoever disposes of this hears why
                world.Device.Quit();
                yield break;
            }
            server.Outside = world.Outside;
            // where the player says that the machine's is wrong, the game goes by the town's
            DeviceClock.Source = server.Options.Clock;
            WholeFile.DropUnfinished(world.Device.DataFolder);
            Connect(server);
            var isQuick = scene != Command.FirstScene;
            var files = ResourceFileManager.Instance.LocalPathBase;
            if (isQuick || beginsDownloaded && !Directory.Exists(files))
                yield return Wait.For(world.Outside.Run("the game's files", () => server.CopyFilesTo(files)));
            if (hasSeenPosters) PutPostersBehind(server);
            IsConnected = true;
            if (isQuick) yield return QuickLogin.Steps();
            var first = world.Load(scene);
            yield return first;
            // what draws it comes a little later
            if (BaseController.Instance != null) yield return Wait.Until(static () => BaseController.IsLoadCommonScene);
            world.Unload(opening.Scene!);
            if (isQuick) yield return QuickLogin.Sounds(world);
            else GetReadyForLogin(world, server);
        }
    }

    public async ValueTask DisposeAsync()
    {
        await starting;
        await server!.DisposeAsync();
    }

    async Task Start(ServerOptions options) => server = await LocalServer.Start(options);

    /// <summary>The one thing of a prepared account that only its device knows.</summary>
    static void PutPostersBehind(LocalServer server)
    {
        if (Kvs.Instance.GetDataSync<MyPageSettingValue>() != null) return;
        foreach (var poster in server.Master.Rows<AppealMstRecord>()) MyPageSetting.NoteWatched(poster.appealMstId, server.Now);
    }

    /// <summary>The first line to the server and its first answers take long: the player looks at the title meanwhile.</summary>
    static void GetReadyForLogin(Engine.World world, LocalServer server)
    {
        _ = world.Outside.Run("what a login asks for", server.GetReady);
        GetConnection.Create($"https://{server.Domain}{AppDefine.OfficialSiteUrl}").Start();
    }

    static void Connect(LocalServer server)
    {
        HttpTransfer.TrustsAlso = certificate => certificate?.GetCertHashString() == server.Thumbprint;
        // the server runs beside the game, whether or not the machine has a network
        Zephan.Http.Util.Reachability.Ask = static () => true;
        var hosts = new EnvironmentSettings { GameServer = server.Domain, GameServerInternal = "inner", WebContents = server.FilesDomain };
        EnvironmentDefine.Bind(hosts);
        if (LocalHosts.Chosen is { } host) server.Trouble = Trouble.Parse(host.Trouble);
        PageFetcher.Install();
        AppConfig.KeysFile = server.KeysFile;
        AppConfig.Initialize();
    }
}
