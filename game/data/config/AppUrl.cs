using Zephan;

namespace Duzoru.Config;

/// <summary>Every address that the game talks to.</summary>
public static class AppUrl
{
    public const string ApiUrlScheme = "https://";
    public const string WebUrlScheme = "https://";
    public const string RefUrlScheme = "http://";

    static ref string? gameServerDomain => ref RunningGame.Keeps<string?>();
    static ref string? cdnServerDomain => ref RunningGame.Keeps<string?>();

    public static string APIURL_HOST_SELECT => GetApiUrl("/api/debug/hostgroups");

    public static string GetGameServerDomain()
    {
        if (gameServerDomain == null) UpdateGameServerDomain();
        return gameServerDomain!;
    }

    public static string GetApiUrl(string path) => ApiUrlScheme + GetGameServerDomain() + path;
    [Spare] public static string GetWebUrl(string path) => WebUrlScheme + GetGameServerDomain() + path;

    /// <summary>The environment may say how its files travel; otherwise they come unciphered, as everybody may have them.</summary>
    public static string GetWebContentsUrl(string path)
    {
        var domain = EnvironmentDefine.GetResourceFileWebContentsServerDomain();
        return (domain.Contains("://", StringComparison.Ordinal) ? "" : RefUrlScheme) + domain + path;
    }

    public static string GetApiCdnUrl(string path)
    {
        if (cdnServerDomain == null) UpdateGameServerDomain();
        return ApiUrlScheme + cdnServerDomain + path;
    }

    /// <summary>Where the relay finds the game server; this client never goes there.</summary>
    public static string GetRelayReflectorApiUrl(string path) => RefUrlScheme + EnvironmentDefine.GetGameServerDomainInternal() + path;

    public static string GetChatReflectorConnectionUrl(string? id) => GetReflectorConnectionUrl(ReflectorType.Chat, id);
    public static string GetGvgReflectorConnectionUrl(string? id) => GetReflectorConnectionUrl(ReflectorType.Gvg, id);
    public static string GetQuestReflectorConnectionUrl(string? id) => GetReflectorConnectionUrl(ReflectorType.Quest, id);

    /// <summary>Chooses the game server again, after the environment has changed. The CDN stays the one it was.</summary>
    public static void UpdateGameServerDomain()
    {
        gameServerDomain = EnvironmentDefine.GetGameServerDomain();
        cdnServerDomain ??= EnvironmentDefine.GetCdnServerDomain();
    }

    static string GetReflectorConnectionUrl(ReflectorType type, string? id) =>
        $"https://{EnvironmentDefine.GetReflectorConnectionUrl(type, id ?? "")}{(string.IsNullOrEmpty(id) ? "" : "/" + id)}/socket.io/";
}
