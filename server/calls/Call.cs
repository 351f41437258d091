using System.Globalization;

namespace Server;

/// What a function may know of the call it answers, and what it may touch.
public sealed class Call(LocalServer server, string path, Session? session, string? uuid)
{
    public string Path => path;
    public World World => server.World;
    public Master Master => server.MasterAt(Now);
    public Sessions Sessions => server.Sessions;
    public LocalServer Server => server;
    public DateTimeOffset Now { get; private set; } = WorldTime.Now(server.Options.Clock);

    /// This function's own die: what other calls roll doesn't change its luck.
    public Random Dice => server.Dice.For(path);

    /// The player's identifier outside this server, known before a login too.
    public string? Uuid => uuid;

    /// Only for calls that come through the relay: the room they are about, and the address's query.
    public Room? Room { get; init; }
    public IReadOnlyDictionary<string, string> Query { get; init; } = new Dictionary<string, string>();

    /// A number of the address's query.
    public int Number(string name, int otherwise = 0) =>
        int.TryParse(Query.GetValueOrDefault(name), CultureInfo.InvariantCulture, out var number) ? number : otherwise;

    /// Set by a function that lets a member into a room: without it she stays outside.
    public Welcome? Welcome { get; set; }

    /// The caller's id and rows. Without a session the client goes back to its title.
    public int UserId => actor ?? session?.UserId ?? throw new SessionOver();
    public bool HasPlayer => actor != null || session != null;
    public Drawer Player => World.Player(UserId);

    int? actor;

    /// The same call on behalf of another player, or of one who has no session now.
    public Call As(int userId)
    {
        var other = (Call)MemberwiseClone();
        other.actor = userId;
        return other;
    }

    /// The same call as if it were made at another time, with the rows of that week.
    public Call At(DateTime time)
    {
        var other = (Call)MemberwiseClone();
        other.Now = WorldTime.Read(time);
        return other;
    }
}
