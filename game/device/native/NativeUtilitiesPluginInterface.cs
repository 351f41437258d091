using Engine;
using LumoCommon.Util;
using Zephan.Http;
using Zephan.Http.Util;

namespace Zephan.NativeInterfaces;

public enum NetworkStatus { NotConnected = 0, Carrier = 1, Wifi = 2 }

/// <summary>What the game asks of the machine beyond pictures and sound. Sizes are bytes, as far as an int can tell them.</summary>
public static class NativeUtilitiesPluginInterface
{
    public static string GetVersionName() => EngineApplicationVariables.version;
    [Spare] public static int GetVersionCode() => 1;
    public static string GetApplicationPackageName() => EngineApplicationVariables.bundleIdentifier;
    [Spare]
    public static string GetBuildTime() =>
        $"{File.GetLastWriteTimeUtc(Environment.ProcessPath ?? AppContext.BaseDirectory):yyyy-MM-dd HH:mm:ss}";

    [Spare] public static int GetUsedMemorySize() => Saturate(Environment.WorkingSet);
    [Spare] public static int GetSystemMemorySize() => Saturate(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes);
    public static int GetFreeStorageSize() => Saturate(new DriveInfo(World.Current.Device.DataFolder).AvailableFreeSpace);

    /// <summary>A desktop counts as plugged in.</summary>
    [Spare] public static int GetBatteryPercentage() => 100;

    [Spare] public static long GetElapsedRealTimeSeconds() => (long)DeviceClock.SinceStart.TotalSeconds;

    public static void SetClipBoard(string text) => World.Current.Device.Clipboard = text;
    [Spare] public static void SetSleepModeDisabled(bool flag) => World.Current.Device.KeepAwake = flag;

    public static bool IsNetworkConnected() => Reachability.Reachable;
    [Spare] public static NetworkStatus GetNetworkStatus() => IsNetworkConnected() ? NetworkStatus.Wifi : NetworkStatus.NotConnected;

    [Spare] public static bool IsAppInstalled(string name) => false;
    [Spare] public static bool IsSubAccount() => false;

    /// <summary>A desktop shows no windows but the game's own: what is to be said stands in the log.</summary>
    public static void ShowAlert(string title, string message, string button, string objectName, string methodName)
    {
        Log.Warning($"{title}: {message}");
        World.Current.FindNode(objectName)?.Tell<IAlertListener>(listener => listener.OnAlertClosed(methodName));
    }

    [Spare] public static void OpenReviewPage(string reviewUrl) => World.Current.Device.OpenLink(reviewUrl);

    internal static int Saturate(long size) => (int)Math.Clamp(size, 0, int.MaxValue);
}

/// <summary>Hears that an alert was closed.</summary>
public interface IAlertListener
{
    void OnAlertClosed(string methodName);
}

public static class DraxwellIdentifierManager
{
    public static string? UUID => NubboUserInfo.UUID;
}
