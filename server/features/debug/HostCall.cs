namespace Server.Debugging;

static class HostCall
{
    /// All are names for this server. The game knows what each means for its line.
    [Answers("/api/debug/hostgroups", Open = true, Debug = true)]
    static object Groups() => new[] { Group("local", "localhost", "127.0.0.1"), Group("bad line", "slow.localhost", "lossy.localhost") };

    static object Group(string env, params string[] hosts) => new { env, hosts };
}
