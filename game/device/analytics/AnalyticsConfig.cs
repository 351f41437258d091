/*
 * The settings that ZephanAnalytics reads once, when it creates the tracker, with defaults that a
 * game can override one by one.
 */
namespace Zephan.Analytics;

public interface IAnalyticsConfig
{
    string GetAndroidTrackingCode();
    string GetIOSTrackingCode();
    string GetOtherTrackingCode();
    int GetDispatchPeriod();
    int GetSampleFrequency();
    int GetLogLevel();
    bool GetAnonymizeIP();
    bool GetUncaughtExceptionReporting();
    bool GetSendLaunchEvent();
    bool GetDryRun();
    int GetSessionTimeout();
    bool GetAutoLogScene();
}

public class AnalyticsConfigDefault : IAnalyticsConfig
{
    public virtual string GetAndroidTrackingCode() => "";
    /// <summary>
    /// This and the next fall back on the Android code, so overriding that one alone sets all
    /// three.
    /// </summary>
    public virtual string GetIOSTrackingCode() => GetAndroidTrackingCode();
    public virtual string GetOtherTrackingCode() => GetAndroidTrackingCode();
    public virtual int GetDispatchPeriod() => 5;
    /// <summary>
    /// At 100 the tracker counts every start without rolling dice; at 20 it would count about one
    /// in five.
    /// </summary>
    public virtual int GetSampleFrequency() => 100;
    /// <summary>
    /// 3 is the lowest level at which the tracker also writes its hits to the log.
    /// </summary>
    public virtual int GetLogLevel() => 3;
    public virtual bool GetAnonymizeIP() => false;
    public virtual bool GetUncaughtExceptionReporting() => false;
    public virtual bool GetSendLaunchEvent() => true;
    public virtual bool GetDryRun() => false;
    /// <summary>
    /// In seconds: a hit that comes 1800 or more after the last one is preceded by a new session.
    /// </summary>
    public virtual int GetSessionTimeout() => 1800;
    public virtual bool GetAutoLogScene() => false;
}
