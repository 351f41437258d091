/*
 * Supplies the app id, the limit on waiting exception files and the user id for crash reports. The
 * user id lives in the preferences, and setting it also hands it to ZephanCrashReporter for
 * crashes outside the game's code.
 */
using Engine;

namespace Zephan.CrashReport;

public interface ICrashReportConfig
{
    string GetAppId();
    int GetMaxLogCount();
    string GetUserId();
    void SetUserId(string id);
}

public class CrashReportConfigDefault : ICrashReportConfig
{
    const string UserIdKey = "5f0c7c1e-6a43-4f1b-9d0e-2b8f6c1a7e35";

    public virtual string GetAppId() => "";
    public virtual int GetMaxLogCount() => 20;
    public string GetUserId() => World.Current.Preferences.GetText(UserIdKey);

    public void SetUserId(string id)
    {
        World.Current.Preferences.Set(UserIdKey, id);
        ZephanCrashReporter.SetNativePluginUserId(id);
    }
}
