using Duzoru.Manager.Common;
using Zephan;
using Zephan.Http;
using Zephan.Http.Util;

namespace Duzoru.Config;

/// <summary>Puts the client's configuration in place before the first screen does any work.</summary>
public static class AppConfig
{
    const string BadgePoll = "/api/footer/get_footer_badge_list";

    static readonly string[] silentApis = [BadgePoll];
    static readonly string[] nonRetryApis = [BadgePoll];
    static readonly string[] nonRecoverableErrorApis = ["api/login", "api/maintenance"];

    public static AppErrorHandler ErrorHandler { get; } = new();

    /// <summary>Failures of these show no popup.</summary>
    public static bool IsSilentApi(string url) => silentApis.Any(url.Contains);

    public static bool IsNonRetryApi(string url) => nonRetryApis.Any(url.Contains);

    /// <summary>Calls before the player is in: their errors have popups of their own.</summary>
    public static bool IsNonRecoverableErrorApi(string url) => nonRecoverableErrorApis.Any(url.Contains);

    public static void RemoveApiRequestHeader(string key) =>
        ((NubboMsgPackAPIFactory)DefaultContainer.Resolve<INubboAPIFactory>()).RequestHeader.Remove(key);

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
}
