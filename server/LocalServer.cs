using System.Security.Cryptography.X509Certificates;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.Extensions.DependencyInjection;
using Server.Download;
using Server.Login;
using Server.Masters;

namespace Server;

/// The game's server in this process, heard on this machine only: calls, pages and the relay over TLS, files over plain HTTP.
public sealed partial class LocalServer : IAsyncDisposable
{
    readonly X509Certificate2 certificate;
    readonly WebApplication web;
    readonly RelayDoor relayDoor;
    readonly CancellationTokenSource closing = new();
    readonly FileStream claim;
    readonly MasterWeeks weeks;

    LocalServer(ServerOptions options)
    {
        Clock = new TownClock(options.Clock);
        Options = options = options with { Clock = Clock };
        Dice = new Engine.Dice(options.Seed);
        claim = Claim(options.Data);
        KeysFile = Path.Combine(options.Data, "keys.json");
        Keys = SharedKeys.In(KeysFile);
        certificate = ServerCertificate.In(options.Data);
        Thumbprint = certificate.Thumbprint;
        LastingSeed = TownSeed.In(options.Data, options.Seed);
        World = new World(options, Clock);
        weeks = new MasterWeeks(options.Content);
        Secretary = new Secretary(this);
        Bundles = new Bundles(options.Content, Master);
        ResourceFiles = new ResourceFiles(options, Master);
        Relay = new Relay(this);
        relayDoor = new RelayDoor(this);
        Trouble = options.Trouble;
        web = Build();
    }

    public ServerOptions Options { get; }
    internal TownClock Clock { get; }
    public World World { get; }
    public DateTime Now => WorldTime.Now(Options.Clock).DateTime;
    public Master Master => MasterAt(WorldTime.Now(Options.Clock));
    public Engine.Dice Dice { get; }
    internal int LastingSeed { get; }
    public Sessions Sessions { get; } = new();
    public Relay Relay { get; }
    internal Intake Intake { get; } = new();
    internal Secretary Secretary { get; }
    internal Bundles Bundles { get; }
    internal ResourceFiles ResourceFiles { get; }

    /// Host and port of calls, pages and the relay ("https://"), and of files ("http://").
    public string Domain { get; private set; } = "";
    public string FilesDomain { get; private set; } = "";

    /// Where the keys lie that client and server share.
    public string KeysFile { get; }
    public SharedKeys Keys { get; }

    /// By this the client knows the certificate: SHA-1 in 40 hexadecimal digits.
    public string Thumbprint { get; }

    /// That of the game in this process, which is told what waits for its clock and what is on its way through the relay.
    public Engine.Outside Outside { get; set; } = new();

    /// May be changed at any moment.
    public Trouble Trouble
    {
        get;
        set
        {
            field = value;
            if (value.Relay == RelayTrouble.Cut) relayDoor.CutAll();
        }
    }

    internal Master MasterAt(DateTimeOffset time) => weeks.Of(time);

    public static async Task<LocalServer> Start(ServerOptions options)
    {
        // making keys takes a while, and the caller may have a window to open
        var server = await Task.Run(() => new LocalServer(options));
        try
        {
            await server.web.StartAsync();
        }
        catch
        {
            await server.DisposeAsync();
            throw;
        }
        var addresses = server.web.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses;
        server.Domain = new Uri(addresses.Single(a => a.StartsWith("https:", StringComparison.Ordinal))).Authority;
        server.FilesDomain = new Uri(addresses.Single(a => a.StartsWith("http:", StringComparison.Ordinal))).Authority;
        return server;
    }

    /// For a game that is to begin as if it had been downloaded already.
    public void CopyFilesTo(string folder) => ResourceFiles.CopyTo(folder);

    /// Works out what the first login would otherwise wait for.
    public void GetReady()
    {
        _ = ResourceFiles.Version;
        foreach (var table in MasterTables.ById.Values) _ = Master.Version(table);
    }

    /// Does something so much later by the game's clock, as a call of its own: it may change the world and tell rooms, whose members
    /// hear of it in that very frame. Disposing of the answer calls it off.
    /// <param name="unsaved">Comes in its place when the disk doesn't take it, and changes nothing.</param>
    public IDisposable After(TimeSpan delay, Action work, bool changes = true, Action? unsaved = null) => Options.Clock.CreateTimer(_ =>
    {
        try
        {
            World.Run(() => { if (!closing.IsCancellationRequested) work(); }, changes);
        }
        catch (Refusal refusal) when (refusal.IsUnsaved && unsaved != null)
        {
            World.Run(unsaved);
        }
        catch (Exception fault)
        {
            Options.Log($"Something that was due failed: {fault}");
        }
    }, null, delay > TimeSpan.Zero ? delay : TimeSpan.Zero, Timeout.InfiniteTimeSpan);

    public async ValueTask DisposeAsync()
    {
        if (closing.IsCancellationRequested) return;
        await closing.CancelAsync();
        await web.StopAsync();
        await web.DisposeAsync();
        Secretary.Dispose();
        KeepCopies();
        World.Dispose();
        // whatever was due just now has been saved once the gate is free
        World.Run(static () => { });
        certificate.Dispose();
        await claim.DisposeAsync();
    }

    void KeepCopies()
    {
        try
        {
            World.Run(() => TransferCalls.KeepCopies(World, Options));
        }
        catch (Exception problem) when (SaveFile.IsDiskTrouble(problem))
        {
            Options.Log($"Accounts that may move are kept as they were before: {problem.Message}");
        }
    }

    /// Two servers over one folder would each write over the other's progress.
    static FileStream Claim(string folder)
    {
        var claim = Path.Combine(folder, "in-use");
        try
        {
            Directory.CreateDirectory(folder);
            return new(claim, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose);
        }
        catch (IOException) when (File.Exists(claim))
        {
            throw new FolderInUseException(folder);
        }
    }
}
