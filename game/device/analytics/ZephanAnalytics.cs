/*
 * Builds the AnalyticsTracker from the container's IAnalyticsConfig and owns it until the end.
 * Create has to be called for anything to be tracked. If the config asks for it, OnFrame then
 * reports the main scene's name each time the scene changes.
 */
using Engine;

namespace Zephan.Analytics;

/// <summary>Sets the tracker up, once. Scenes tell it their names themselves.</summary>
public sealed class ZephanAnalytics : RootSingleton<ZephanAnalytics>
{
    Scene? logged;
    bool logsScenes;

    public AnalyticsTracker? Tracker { get; set; }

    public void Create()
    {
        if (Tracker != null) return;
        var config = DefaultContainer.Resolve<IAnalyticsConfig>();
        logsScenes = config.GetAutoLogScene();
        // an object of its own: putting the root to sleep would end all routines
        var home = Node.AddChild(nameof(AnalyticsTracker));
        // The tracker reads its Settings in OnCreated, as it wakes. On a sleeping node it can be
        // added first and given them before that; on an active one it would find null.
        home.Active = false;
        Tracker = home.Add<AnalyticsTracker>();
        Tracker.Settings = new(
            [config.GetAndroidTrackingCode(), config.GetIOSTrackingCode(), config.GetOtherTrackingCode()],
            EngineApplicationVariables.productName, EngineApplicationVariables.bundleIdentifier, EngineApplicationVariables.version,
            config.GetDispatchPeriod(), config.GetSampleFrequency(), config.GetLogLevel(), config.GetAnonymizeIP(),
            config.GetUncaughtExceptionReporting(), config.GetSendLaunchEvent(), config.GetDryRun(), config.GetSessionTimeout());
        home.Active = true;
    }

    protected override void OnFrame()
    {
        // The scene is remembered within the call's argument, which isn't evaluated while Tracker
        // is null, so a scene isn't ticked off before it was really logged.
        if (logsScenes && World.Main is { } scene && scene != logged) Tracker?.LogScreen((logged = scene).Name);
    }

    protected override void OnDestroyed()
    {
        // The tracker sits on a child node, which may be gone before this one.
        if (!Tracker.IsAlive()) return;
        Tracker.Dispose();
        Tracker.Node.Destroy();
    }
}
