namespace Duzoru.Config;

/// <summary>Where the game's servers are.</summary>
public static class AppUrl
{
    /// <summary>Host, and port where it isn't the usual one.</summary>
    public static string GameDomain { get; set; } = "";
    public static string CdnDomain { get; set; } = "";

    /// <summary>Where the relay finds the game server; this client never goes there.</summary>
    public static string InternalDomain { get; set; } = "";

    public static string GetApiUrl(string path) => "https://" + GameDomain + path;
    public static string GetApiCdnUrl(string path) => "https://" + CdnDomain + path;
    public static string GetRelayReflectorApiUrl(string path) => "http://" + InternalDomain + path;
}
