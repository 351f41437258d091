using Zephan.DebugUtilities;

namespace Server.Debugging;

static class HostCall
{
    [Answers("/api/debug/hostgroups", Debug = true)]
    static object Groups() => LocalHosts.All.GroupBy(host => host.Group, host => host.Name)
        .Select(group => new HostGroupsRes { env = group.Key, hosts = [.. group] }).ToArray();
}
