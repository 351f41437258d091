using Engine;
using LumoCommon.Util;

namespace HarkinGameLib;

/// <summary>What the SDK has to say. A call's arguments never go there: they may be passwords.</summary>
public static class HKLLog
{
    public static bool isDebugBuild => PlatformUtil.IsDebugEnable();

    public static void e(string text) => Log.Error(text);
    public static void w(string text) => Log.Warning(text);
    public static void i(string text) => d(text);

    public static void d(string text)
    {
        if (isDebugBuild) Log.Debug(text);
    }
}
