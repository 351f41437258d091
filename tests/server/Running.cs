using Server;

namespace Tests;

/// A server of the test's own, on free ports and an empty folder that goes with it.
public abstract class Running : IAsyncLifetime
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("kodama-server-");

    protected LocalServer Server { get; private set; } = null!;
    protected List<string> Log { get; } = [];

    public async ValueTask InitializeAsync() => Server = await Start();

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        folder.Delete(recursive: true);
    }

    /// The same machine after its server was stopped and started again.
    protected async Task Restart()
    {
        await Server.DisposeAsync();
        Server = await Start();
    }

    Task<LocalServer> Start() => LocalServer.Start(new() { Data = folder.FullName, Content = "content", Log = Log.Add });
}
