using Zephan;

namespace Duzoru.Config;

/// <summary>The game uses no proxy. Tools that ask for one find it empty.</summary>
public static class ProxyConfig
{
    public static ref string Hostname => ref RunningGame.Keeps(static () => "");
    public static ref string Username => ref RunningGame.Keeps(static () => "");
    public static ref string Password => ref RunningGame.Keeps(static () => "");
    public static bool loaded { get => RunningGame.Keeps<bool>(); private set => RunningGame.Keeps<bool>() = value; }

    public static void Load() => loaded = true;
    public static void Save() { }
    public static void SetWebClientProxy(object webClient) { }
    public static void SetHTTPManagerProxy() { }
}
