using Zephan.Http;

namespace Duzoru.Config;

/// <summary>A screen that loads much gives its calls more time and takes it back afterwards.</summary>
public class ConnectionConfig : ConnectionDefaultConfig
{
    float requestTimeout = AppDefine.TargetTimeOut;

    public override float GetRequestTimeout() => requestTimeout;
    public void SetRequestTimeout(float seconds) => requestTimeout = seconds;
}
