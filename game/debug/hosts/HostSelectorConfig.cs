using Engine;
using Zephan.Http;

namespace Zephan.DebugUtilities;

/// <summary>Lets a development build play on another game server. All others keep to the one they were made for.</summary>
public interface IHostSelectorConfig
{
    string Domain { get; set; }
    string? UUID { get; }
    void ResetHost();
    void RenewUUID();
}

public class HostSelectorConfigDefault(string defaultDomain) : IHostSelectorConfig
{
    public const string DomainKey = "debug_domain", UuidKey = "debug_uuid";

    public string Domain
    {
        get => LocalHosts.Chosen?.Name ?? defaultDomain;
        set => World.Current.Preferences.Set(DomainKey, value);
    }

    public string? UUID => NubboUserInfo.UUID;
    public void ResetHost() => World.Current.Preferences.Delete(DomainKey);
    public void RenewUUID() { }
}
