namespace Zephan.DebugUtilities;

public interface IHostGroupRes
{
    string GetEnvName();
    string[] GetHosts();
}

/// <summary>The hosts of one environment, as the server offers them.</summary>
public sealed class HostGroupsRes : IHostGroupRes
{
    public string? env { get; set; }
    public string[]? hosts { get; set; }

    public string GetEnvName() => env ?? "";
    public string[] GetHosts() => hosts ?? [];
}
