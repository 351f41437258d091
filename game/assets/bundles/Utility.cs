namespace LumoCommon.AssetBundles;

public static class Utility
{
    public enum Platform { Other, Android, IPhone, MacOS, Windows, WebGL }

    /// <summary>The folder of bundles on the server. Ours hold drawings as text, so one set serves all machines.</summary>
    public static string GetPlatformName() => GetPlatformForAssetBundles(Platform.Android)!;

    public static string? GetPlatformForAssetBundles(Platform platform) => platform switch
    {
        Platform.Android => "Android",
        Platform.IPhone => "iOS",
        Platform.MacOS => "OSX",
        Platform.Windows => "Windows",
        Platform.WebGL => "WebGL",
        _ => null,
    };
}
