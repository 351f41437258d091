/*
 * Runs the client's start-up: it fills the DefaultContainer with configuration, starts the device
 * services, signs in to the game services and sets up the API factory. Initialize drives the steps
 * in a fixed order, because later ones resolve what earlier ones bound. UpdateGameServerDomain
 * repeats only the server bindings. The run-once flag, the path of the keys and the error handler
 * are held by RunningGame, not in static fields here.
 */
using Duzoru.Config.Chat;
using Duzoru.Data.GooglePlayGameServices;
using Duzoru.Manager.Common;
using Duzoru.View.Common;
using LumoCommon.Config;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Analytics;
using Zephan.Attribution;
using Zephan.CdnToken;
using Zephan.Chat;
using Zephan.CrashReport;
using Zephan.Crypto;
using Zephan.DebugUtilities;
using Zephan.FileManager;
using Zephan.GameLib;
using Zephan.GameLib.Login;
using Zephan.Http;
using Zephan.Http.Util;
using Zephan.Push;
using Zephan.Reflector;
using Zephan.Social;
using Zephan.SQLite;

namespace Duzoru.Config;

/// <summary>Puts the client's configuration in place before the first screen does any work.</summary>
public static partial class AppConfig
{
    /// <summary>
    /// A ref into RunningGame's storage, so that the assignment in Initialize lands there and not
    /// in a copy.
    /// </summary>
    static ref bool initialized => ref RunningGame.Keeps<bool>();

    /// <summary>Where the secrets lie that the game shares with its server.</summary>
    public static ref string KeysFile => ref RunningGame.Keeps(static () => Path.Combine(AppContext.BaseDirectory, "keys.json"));

    public static AppErrorHandler ErrorHandler => RunningGame.Owns<AppErrorHandler>();

    /// <summary>Works once in a process. A program that brings its own servers binds them first.</summary>
    public static void Initialize()
    {
        if (initialized) return;
        // Set before the steps run, so a nested call returns at once; after a step has thrown, a
        // later call doesn't repeat it either.
        initialized = true;

        // The keys come first because BindFramework resolves them for the message and login crypto
        // configurations. A missing file throws here and ends the start-up, so a different
        // KeysFile has to be set before Initialize.
        DefaultContainer.Bind(DeploymentKeys.Read(KeysFile));
        // Production is only the default: an environment bound earlier stays. One must be bound
        // before BindServers, which asks it for the game server's domain.
        if (!EnvironmentDefine.IsBound) EnvironmentDefine.Bind(new EnvironmentDefineProduction());
        BindFramework();
        BindSounds();
        BindFeatures();
        BindServers();
        BindScreens();
        StartDeviceServices();
        SignInToGameServices();
        initNubboAPI(APISigning.Sign);
        PageFetcher.Install();
    }

    /// <summary>After the environment has changed: whatever knows the game server learns the new one.</summary>
    public static void UpdateGameServerDomain()
    {
        BindServers();
        // Resolved after the rebinding, so the reset reaches the new host selector and not the one
        // it replaced.
        DefaultContainer.Resolve<IHostSelectorConfig>().ResetHost();
    }

    /// <summary>From here on every call reads the server's clock, meets the failure policy and goes out signed.</summary>
    public static void initNubboAPI(Action<INubboAPI, byte[]>? sign = null)
    {
        // One manager supplies the logical error, error and cancel handlers, so all three share
        // its listener and queue.
        var policy = new LumoAPIEventManager { EventListener = ErrorHandler, ErrorQueue = NubboAPIErrorQueue.Instance };
        // AddApiRequestHeader casts the bound factory to NubboMsgPackAPIFactory, so another class
        // bound here would make it throw. A further call binds a new factory and copies no headers
        // to it; without an argument, that factory has no default sign handler either.
        DefaultContainer.Bind<INubboAPIFactory>(new NubboMsgPackAPIFactory
        {
            DefaultFinishHandler = new ServerTimeUpdator().Handle,
            DefaultLogicalErrorHandler = policy.LogicalErrorHandler,
            DefaultErrorHandler = policy.ErrorHandler,
            DefaultCancelHandler = policy.CancelHandler,
            DefaultSignHandler = sign,
        });
    }

    static void BindFramework()
    {
        var keys = DefaultContainer.Resolve<DeploymentKeys>();
        DefaultContainer.Bind<IReflectorConfig>(new LumoReflectorConfig());
        DefaultContainer.Bind<IChatConfig>(new DuzoruChatConfig());
        DefaultContainer.Bind<IConnectionConfig>(new ConnectionConfig());
        DefaultContainer.Bind<IMsgPackConfig>(new MsgPackConfig(keys));
        DefaultContainer.Bind<ICryptoConfig>(new LoginCryptoConfig(keys));
        DefaultContainer.Bind<IFileManagerConfig>(new FileManagerConfig());
        DefaultContainer.Bind<IAppResourceConfig>(new AppResourceConfig());
        DefaultContainer.Bind<ISQLiteConfig>(new SQLiteConfigDefault());
        DefaultContainer.Bind<IBannerConfig>(new BannerConfig());
        DefaultContainer.Bind<IObjectTypeConfig>(new ObjectTypeConfig());
        DefaultContainer.Bind<IResourceFileConfig>(new ResourceFileDefaultConfig());
        DefaultContainer.Bind<ISTTokenConfig>(new CdnConfig());
        DefaultContainer.Bind<IDraxwellIdConfig>(new DraxwellIdDefaultConfig());
        DefaultContainer.Bind<IKeywordFilter>(new GameLibKeywordFilter());
    }

    static void BindSounds()
    {
        DefaultContainer.Bind<ISoundFileConfig>(new SoundFileDefaultConfig());
        // SoundTypeExtention.GetCategories takes its mixer groups from this one.
        DefaultContainer.Bind<ISoundCategoryConfig>(new SoundCategoryConfig());
        DefaultContainer.Bind<ICommonSeConfig>(new CommonSeDefaultConfig());
        DefaultContainer.Bind<ICommonBgmConfig>(new CommonBgmConfig());
    }

    /// <summary>
    /// Runs at start-up and again after a change of environment, so only bindings that may be
    /// replaced in a running game belong here.
    /// </summary>
    static void BindServers()
    {
        var server = EnvironmentDefine.GetGameServerDomain();
        DefaultContainer.Bind<IHostSelectorConfig>(new HostSelectorConfigDefault(server));
        DefaultContainer.Bind<INubboConfig>(new NubboConfig(AppUrl.ApiUrlScheme + server));
        DefaultContainer.Bind<GameLibLoginDefaultConfig>(new LoginConfig());
        DefaultContainer.Bind<IGameLibLoginConfig>(new LoginConfig());
        DefaultContainer.Bind<IAssetBundleConfig>(new AssetBundleDefaultConfig());
    }

    static void BindScreens()
    {
        // One object is bound under both interfaces, so whatever state it holds is common to the
        // failure screens and the input mask.
        var screens = new SceneScreens();
        DefaultContainer.Bind<IFailureScreens>(screens);
        DefaultContainer.Bind<IInputMask>(screens);
    }

    /// <summary>
    /// Each configuration is bound just before the call that starts its service, which may look it
    /// up while starting; keep the pairs in that order. There is no run-once guard here, unlike in
    /// Initialize.
    /// </summary>
    public static void StartDeviceServices()
    {
        DefaultContainer.Bind<ICrashReportConfig>(new CrashReportConfig());
        ZephanCrashReporter.Create();
        DefaultContainer.Bind<IPushConfig>(new PushConfig());
        Zephan.ZephanPush.ZephanPush.Register();
        DefaultContainer.Bind<IAnalyticsConfig>(new AnalyticsConfig());
        ZephanAnalytics.Instance.Create();
        DefaultContainer.Bind<IZephanAttributionConfig>(new AttributionConfig());
        DefaultContainer.Bind<IZephanAttributionCallback>(new AttributionCallback());
        ZephanAttribution.Create();
        DefaultContainer.Bind<IZephanSocialConfig>(new ZephanSocialDefaultConfig());
        ZephanSocial.Create();
    }

    /// <summary>At every start, whatever came of it the last time, until the player signs out in the options.</summary>
    static void SignInToGameServices()
    {
        // A missing record counts as a first boot, so a fresh install gives true.
        var isFirstBoot = Kvs.Instance.GetDataSync<FirstBootValue>()?.isFirstBoot ?? true;
        // On a first boot the stored choice isn't read. Later a missing choice counts as true, so
        // only a stored false skips the sign-in. Initialize calls this after StartDeviceServices,
        // which creates ZephanSocial.
        if (isFirstBoot || (Kvs.Instance.GetDataSync<GPGSAutoLoginValue>()?.isGPGSAutoLogin ?? true))
            ZephanSocial.Authenticate(_ => Kvs.Instance.SetData(new GPGSAutoLoginValue { isGPGSAutoLogin = true }));
        // Doesn't depend on the sign-in's answer: the next start is no longer a first boot even if
        // none came.
        if (isFirstBoot) Kvs.Instance.SetData(new FirstBootValue { isFirstBoot = false });
    }
}
