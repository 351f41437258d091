using Server;

namespace Tests;

/// A server of the test's own, on free ports and an empty folder that goes with it.
public abstract class Running : IAsyncLifetime
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("kodama-server-");

    /// The content folder of this test's server, empty but for the folder of its tables.
    protected string Content => folder.CreateSubdirectory("content").FullName;

    internal static string Repository { get; } = FindRepository(AppContext.BaseDirectory);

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

    Task<LocalServer> Start()
    {
        Directory.CreateDirectory(Path.Combine(Content, "master"));
        return LocalServer.Start(new() { Data = Path.Combine(folder.FullName, "data"), Content = Content, Log = Log.Add });
    }

    static string FindRepository(string folder) =>
        File.Exists(Path.Combine(folder, "Kodama.slnx")) ? folder : FindRepository(Path.GetDirectoryName(folder)!);
}
