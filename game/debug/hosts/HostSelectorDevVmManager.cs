using Engine;
using LumoCommon.Util;

namespace Zephan.DebugUtilities;

/// <summary>Whether the game plays on a developer's own server, which needs to be told of the player first.</summary>
public static class HostSelectorDevVmManager
{
    const string devVmKey = "isDevVm";

    [Spare] public static void SetDevVm(bool isDevVm) => World.Current.Preferences.Set(devVmKey, isDevVm ? 1 : 0);
    public static bool IsDevVm() => PlatformUtil.IsDebugEnable() && World.Current.Preferences.GetInt(devVmKey) == 1;
}
