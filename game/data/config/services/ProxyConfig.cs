namespace Duzoru.Config;

/// <summary>The game uses no proxy. Tools that ask for one find it empty.</summary>
public static class ProxyConfig
{
    public static string Hostname { get; set; } = "";
    public static string Username { get; set; } = "";
    public static string Password { get; set; } = "";
    public static bool loaded { get; private set; }

    public static void Load() => loaded = true;
    public static void Save() { }
    public static void SetWebClientProxy(object webClient) { }
    public static void SetHTTPManagerProxy() { }
}
