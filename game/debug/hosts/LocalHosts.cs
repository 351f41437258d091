using Engine;
using LumoCommon.Util;

namespace Zephan.DebugUtilities;

/// <summary>
/// The game talks to no server but its own, whose port differs from run to run. So a host is a name for that server,
/// and tells only how good the line to it is.
/// </summary>
public static class LocalHosts
{
    public sealed record Host(string Name, string Trouble = "");

    static readonly Host[] all =
        [new("localhost"), new("127.0.0.1"), new("slow.localhost", "delay=500ms"), new("lossy.localhost", "loss=10%")];

    /// <summary>Nothing for a player, whatever is stored.</summary>
    public static Host? Chosen
    {
        get
        {
            if (!PlatformUtil.IsDebugEnable() || !World.Current.Preferences.Has(HostSelectorConfigDefault.DomainKey)) return null;
            var stored = World.Current.Preferences.GetText(HostSelectorConfigDefault.DomainKey);
            var host = all.FirstOrDefault(host => host.Name == stored);
            if (host == null) Log.Warning($"The stored host \"{stored}\" is unknown, and counts as absent");
            return host;
        }
    }

}
