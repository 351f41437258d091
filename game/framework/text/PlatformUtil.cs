using Engine;

namespace LumoCommon.Util;

/// <summary>The game runs as its phone version does, on a window in the shape of a phone.</summary>
public static class PlatformUtil
{
    [Spare] public static bool IsEditor() => false;
    public static bool IsAndroid() => true;
    public static bool IsIPhonePlayer() => false;

    [Spare] public static void InvokeIfEditor(Action action) { }
    [Spare] public static void InvokeIfAndroid(Action action) => action();
    [Spare] public static void InvokeIfIPhonePlayer(Action action) { }

    /// <summary>The screen's shape against the 9:16 that the layouts are made for.</summary>
    public static float GetResolutionRatio() => World.Current.ScreenSize.X / World.Current.ScreenSize.Y / 0.5625f;

    public static bool IsTallerThanBaseResolution() => GetResolutionRatio() < 0.9f;

    public static bool IsDebugEnable() => World.IsMainThread && World.Current.IsDebugged;
}
