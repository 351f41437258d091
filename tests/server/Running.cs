using Server;

namespace Tests;

/// A server of the test's own, on free ports and an empty folder that goes with it.
public abstract class Running : IAsyncLifetime
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("kodama-server-");

    /// The content folder of this test's server, empty but for the folder of its tables.
    protected string Content => folder.CreateSubdirectory("content").FullName;

    /// How long a test waits for what must come: only a fault takes so long, however busy the machine is.
    internal static TimeSpan Patience { get; } = TimeSpan.FromMinutes(2);

    internal static string Repository { get; } = FindRepository(AppContext.BaseDirectory);

    protected virtual TimeProvider Clock => TimeProvider.System;

    /// Whether it answers the calls that are for developers only.
    protected virtual bool IsDebugged => false;

    protected LocalServer Server { get; private set; } = null!;
    protected List<string> Log { get; } = [];

    public async ValueTask InitializeAsync() => Server = await Start();

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        folder.Delete(recursive: true);
    }

    /// The same machine after its server was stopped and, at a time, started again: at the same address.
    protected async Task Restart(Task? time = null)
    {
        await Server.DisposeAsync();
        await (time ?? Task.CompletedTask);
        Server = await Start(PortOf(Server.Domain), PortOf(Server.FilesDomain));
    }

    /// Two players who have logged in, and the room of the relay that only they may join.
    private protected async Task<(Visitor One, Visitor Other, string Room)> Meet(string one, string other)
    {
        var (host, guest) = (await new Visitor(Server, one).Login(), await new Visitor(Server, other).Login());
        var roomId = (int)(await host.Call("/api/chat/create_room", new { roomType = 0, roomName = "_" })).Payload!["room"]!["roomId"]!;
        await host.Call("/api/chat/add_room_user", new { roomId, addUserIdList = new[] { guest.UserId } });
        return (host, guest, $"chat_room_{roomId}");
    }

    /// Gives this test's server the game's own rows of these tables.
    protected void TakeTables(params string[] tables)
    {
        foreach (var table in tables)
            File.Copy(Master.FileOf(Path.Combine(Repository, "content"), table), Master.FileOf(Content, table), overwrite: true);
    }

    static int PortOf(string domain) => new Uri($"http://{domain}").Port;

    Task<LocalServer> Start(int port = 0, int filesPort = 0)
    {
        Directory.CreateDirectory(Path.Combine(Content, "master"));
        return LocalServer.Start(new()
        {
            Data = Path.Combine(folder.FullName, "data"),
            Content = Content,
            Port = port,
            FilesPort = filesPort,
            Log = Log.Add,
            Clock = Clock,
            Debug = IsDebugged,
        });
    }

    static string FindRepository(string folder) =>
        File.Exists(Path.Combine(folder, "Kodama.slnx")) ? folder : FindRepository(Path.GetDirectoryName(folder)!);
}
