/*
 * Supplies settings through DefaultContainer: each NubboAPI passes the retry count and delay to
 * its strategy when constructed, and NubboDataAPI.GetURL reads the base URL.
 */
namespace Zephan.Http;

public interface INubboConfig
{
    float GetPollingInterval();
    int GetPollingTimeout();
    int GetMaxRetryCount();
    float GetMaxRetryDelay();
    string GetBaseURL();
}

public class NubboDefaultConfig(string baseUrl) : INubboConfig
{
    public virtual float GetPollingInterval() => 1;
    public virtual int GetPollingTimeout() => 5;
    public virtual int GetMaxRetryCount() => 0;
    public virtual float GetMaxRetryDelay() => 30;
    public virtual string GetBaseURL() => baseUrl;
}
