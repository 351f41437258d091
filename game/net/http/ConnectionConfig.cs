/*
 * Sets the limits connections work under; the schedulers read theirs in their constructors, so a
 * replacement for the defaults must be in the container before a scheduler is made.
 */
namespace Zephan.Http;

public interface IConnectionConfig
{
    float GetRequestTimeout();
    int GetConnectMaxRetry();
    int GetMaxConcurrentConnection();
    int GetMaxConcurrentLocalConnection();
    int GetDownloaderBufferSize();
}

public class ConnectionDefaultConfig : IConnectionConfig
{
    public virtual float GetRequestTimeout() => 30;
    public virtual int GetConnectMaxRetry() => 1;
    public virtual int GetMaxConcurrentConnection() => 5;
    public virtual int GetMaxConcurrentLocalConnection() => 0;
    public virtual int GetDownloaderBufferSize() => 65536;
}
