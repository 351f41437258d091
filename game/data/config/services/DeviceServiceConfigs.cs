using Zephan.Analytics;
using Zephan.Attribution;
using Zephan.CdnToken;
using Zephan.CrashReport;
using Zephan.Push;

namespace Duzoru.Config;

// Beta builds report under names of their own, so that testers don't count as players. The names are ours to choose as
// long as no service stands behind them.

public class CrashReportConfig : CrashReportConfigDefault
{
    public override string GetAppId() => AppDefine.IsBeta ? "00000000000000000000000000000b7a" : "00000000000000000000000000000001";
}

public class PushConfig : IPushConfig
{
    public string GetAppCode() => "0C0DA-00001";
    public string GetGcmProjectNumber() => "000000000001";
    public void OnRegisteredForPushNotifications(string token) { }
    public void OnFailedToRegisteredForPushNotifications(string error) { }
    public void OnPushNotificationsReceived(string payload) { }
}

public class AnalyticsConfig : AnalyticsConfigDefault
{
    public override string GetAndroidTrackingCode() => AppDefine.IsBeta ? "KODAMA-BETA" : "KODAMA-1";
}

public class AttributionConfig : ZephanAttributionDefaultConfig
{
    public override string GetAppToken() => "kodamastage001";
    public override int GetAttributionEnvironment => 1;
}

public class AttributionCallback : ZephanAttributionDefaultCallback;

public class CdnConfig : ISTTokenConfig
{
    public string CreateTokenUrl() => AppUrl.GetApiUrl("/api/akamai/create_token");
}
