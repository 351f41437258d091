namespace Server;

/// What a function may know of the call it answers, and what it may touch.
public sealed class Call(LocalServer server, Session? session, string? uuid)
{
    public World World => server.World;
    public Sessions Sessions => server.Sessions;
    public LocalServer Server => server;
    public DateTimeOffset Now { get; } = WorldTime.Now(server.Options.Clock);

    /// The player's identifier outside this server, known before a login too.
    public string? Uuid => uuid;

    /// The caller's id and rows. Without a session the client goes back to its title.
    public int UserId => session?.UserId ?? throw new SessionOver();
    public Drawer Player => World.Player(UserId);
}
