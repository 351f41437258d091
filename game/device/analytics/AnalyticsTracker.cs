using Engine;
using LumoCommon.Util;
using Zephan.Services;

namespace Zephan.Analytics;

/// <param name="SampleFrequency">In percent: how many starts of the game are counted at all.</param>
/// <param name="SessionTimeout">Seconds without a screen after which the next one begins a new session.</param>
public sealed record TrackerSettings(string[] TrackingCodes, string ProductName, string BundleIdentifier, string BundleVersion,
    int DispatchPeriod, int SampleFrequency, int LogLevel, bool AnonymizeIP, bool UncaughtExceptionReporting, bool SendLaunchEvent,
    bool DryRun, int SessionTimeout);

/// <summary>Notes launches, sessions and screens in the journal of this machine.</summary>
public sealed class AnalyticsTracker : Component, IDisposable
{
    const int Verbose = 3;

    DateTime? lastHit;
    bool isCounted;

    /// <summary>Set before it wakes up.</summary>
    public TrackerSettings Settings { get; set; } = null!;

    public void LogScreen(string name) => Hit($"screen {name}");

    public void Dispose() => isCounted = false;

    protected override void OnCreated()
    {
        Journal.Instance.DispatchPeriod = Settings.DispatchPeriod;
        isCounted = !Settings.DryRun && (Settings.SampleFrequency >= 100 || World.Dice.Next(100) < Settings.SampleFrequency);
        if (Settings.SendLaunchEvent) Hit($"launch {Settings.BundleIdentifier} {Settings.BundleVersion}");
    }

    void Hit(string line)
    {
        if (Settings.LogLevel >= Verbose) Log.Debug($"Analytics: {line}");
        if (!isCounted) return;
        var now = DeviceClock.UtcNow;
        if (lastHit is not { } last || (now - last).TotalSeconds >= Settings.SessionTimeout) Journal.Instance.Add("session");
        lastHit = now;
        Journal.Instance.Add(line);
    }
}
