namespace LumoCommon.AssetBundles;

public static class Utility
{
    /// <summary>The folder of bundles on the server. It has one set of them for all machines.</summary>
    public static string GetPlatformName() => "Android";
}
