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
using Zephan.GameLib.Login;
using Zephan.Http;
using Zephan.Http.Util;
using Zephan.Push;
using Zephan.Reflector;
using Zephan.Social;
using Zephan.SQLite;

namespace Duzoru.Config;

/// <summary>Puts the client's configuration in place before the first screen does any work.</summary>
public static class AppConfig
{
    public const int ForceUpdateCode = 2000;
    public const int UrgentMaintenanceCode = 2001;
    public const int NormalMaintenanceCode = 2002;
    public const int ForceUpdateMstCode = 2003;
    public const int InitAccountError = 40001;
    public const int ErrorNotFound = 40004;
    public const int ErrorNubboAccountBan = 41001;

    /// <summary>Carries the client's version of the master data.</summary>
    public const string ApiRequestHeaderKeyForResuorceMst = "X-RESOURCE-MST-VERSION";

    const string BadgePoll = "/api/footer/get_footer_badge_list";

    static readonly string[] silentApis = [BadgePoll];
    static readonly string[] NonRetryApiList = [BadgePoll];
    static readonly string[] NonRecoverableErrorApiList = ["api/login", "api/maintenance"];

    static bool initialized;

    public static AppErrorHandler ErrorHandler { get; } = new();

    /// <summary>Where the secrets lie that the game shares with its server.</summary>
    public static string KeysFile { get; set; } = Path.Combine(AppContext.BaseDirectory, "keys.json");

    static NubboMsgPackAPIFactory Factory => (NubboMsgPackAPIFactory)DefaultContainer.Resolve<INubboAPIFactory>();

    /// <summary>Works once in a process. A program that brings its own servers binds them first.</summary>
    public static void Initialize()
    {
        if (initialized) return;
        initialized = true;
        ProcessState.OnForget(static () => initialized = false);

        DefaultContainer.Bind(DeploymentKeys.Read(KeysFile));
        if (!EnvironmentDefine.IsBound) EnvironmentDefine.Bind(EnvironmentSettings.Named(EnvironmentSettings.Production));
        BindFramework();
        BindServers(new HostSelectorConfigDefault(EnvironmentDefine.GetGameServerDomain()));
        BindScreens();
        StartDeviceServices();
        SignInToGameServices();
        initNubboAPI();
    }

    /// <summary>Failures of these show no popup.</summary>
    public static bool IsSilentApi(string targetUrl) => silentApis.Any(targetUrl.Contains);

    public static bool IsNonRetryApi(string url) => NonRetryApiList.Any(url.Contains);

    /// <summary>Calls before the player is in: their errors have popups of their own.</summary>
    public static bool IsNonRecoverableErrorApi(string url) => NonRecoverableErrorApiList.Any(url.Contains);

    /// <summary>Goes out with every call from here on.</summary>
    public static void AddApiRequestHeader(string key, string value) => Factory.RequestHeader[key] = value;

    public static void RemoveApiRequestHeader(string key) => Factory.RequestHeader.Remove(key);

    /// <summary>After the environment has changed: whatever knows the game server learns the new one.</summary>
    public static void UpdateGameServerDomain()
    {
        var host = new HostSelectorConfigDefault(EnvironmentDefine.GetGameServerDomain());
        host.ResetHost();
        BindServers(host);
    }

    /// <summary>From here on every call reads the server's clock, meets the failure policy and goes out signed.</summary>
    public static void initNubboAPI(Action<INubboAPI, byte[]>? sign = null)
    {
        var policy = new LumoAPIEventManager { EventListener = ErrorHandler, ErrorQueue = NubboAPIErrorQueue.Instance };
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
        DefaultContainer.Bind<ISTTokenConfig>(new CdnConfig());
    }

    static void BindServers(IHostSelectorConfig host)
    {
        DefaultContainer.Bind(host);
        DefaultContainer.Bind<INubboConfig>(new NubboConfig(AppUrl.ApiUrlScheme + host.Domain));
        DefaultContainer.Bind<GameLibLoginDefaultConfig>(new LoginConfig());
        DefaultContainer.Bind<IGameLibLoginConfig>(new LoginConfig());
    }

    static void BindScreens()
    {
        var screens = new SceneScreens();
        DefaultContainer.Bind<IFailureScreens>(screens);
        DefaultContainer.Bind<IInputMask>(screens);
    }

    static void StartDeviceServices()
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
        var isFirstBoot = Kvs.Instance.GetDataSync<FirstBootValue>()?.isFirstBoot ?? true;
        if (isFirstBoot || (Kvs.Instance.GetDataSync<GPGSAutoLoginValue>()?.isGPGSAutoLogin ?? true))
            ZephanSocial.Authenticate(_ => Kvs.Instance.SetData(new GPGSAutoLoginValue { isGPGSAutoLogin = true }));
        if (isFirstBoot) Kvs.Instance.SetData(new FirstBootValue { isFirstBoot = false });
    }
}
