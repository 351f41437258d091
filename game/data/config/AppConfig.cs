using Zephan;
using Zephan.Http;

namespace Duzoru.Config;

/// <summary>The server's codes and calls that need special care, and what all calls carry.</summary>
public static partial class AppConfig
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

    public const string BadgePoll = "/api/footer/get_footer_badge_list";

    static readonly string[] silentApis = [BadgePoll];
    static readonly string[] NonRetryApiList = [BadgePoll];
    static readonly string[] NonRecoverableErrorApiList = ["api/login", "api/maintenance"];

    static NubboMsgPackAPIFactory Factory => (NubboMsgPackAPIFactory)DefaultContainer.Resolve<INubboAPIFactory>();

    /// <summary>Failures of these show no popup.</summary>
    public static bool IsSilentApi(string targetUrl) => silentApis.Any(targetUrl.Contains);

    public static bool IsNonRetryApi(string url) => NonRetryApiList.Any(url.Contains);

    /// <summary>Calls before the player is in: their errors have popups of their own.</summary>
    public static bool IsNonRecoverableErrorApi(string url) => NonRecoverableErrorApiList.Any(url.Contains);

    /// <summary>Goes out with every call from here on.</summary>
    public static void AddApiRequestHeader(string key, string value) => Factory.RequestHeader[key] = value;

    public static void RemoveApiRequestHeader(string key) => Factory.RequestHeader.Remove(key);
}
