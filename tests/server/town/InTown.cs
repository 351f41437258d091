using Engine;
using Server;
using Server.Login;

namespace Tests;

/// A server with the game's own rows and the whole town, on a clock that only the test moves. It begins on a Wednesday at 15:00.
public abstract class InTown : IAsyncLifetime
{
    protected static readonly DateTime Wednesday = new(2030, 1, 16, 15, 0, 0);

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("kodama-town-");
    LocalServer? server;
    ServerOptions? options;
    Visitor? visitor;

    protected SteppedTime Clock { get; private set; } = new(WorldTime.Read(Wednesday).ToUniversalTime());
    protected LocalServer Server => server!;

    /// Whatever stands here at the end fails the test.
    protected List<string> Log { get; } = [];

    /// The player, for calls over the wire.
    private protected Visitor Visitor => visitor!;

    public ValueTask InitializeAsync() => default;

    public async ValueTask DisposeAsync()
    {
        await Stop();
        folder.Delete(recursive: true);
        Assert.Empty(Log);
    }

    /// A new world with this player in it. A newcomer has skipped the tutorial, unless told otherwise.
    protected async Task Enter(AccountKind player = AccountKind.Newcomer, int seed = 1, bool skipTutorial = true, bool debug = false)
    {
        await Stop();
        options = new()
        {
            Data = Path.Combine(folder.FullName, $"{folder.GetDirectories().Length}"),
            Content = Path.Combine(Running.Repository, "content"),
            Player = player,
            Seed = seed,
            SkipTutorial = skipTutorial,
            Debug = debug,
            Flushes = false,
            Log = Log.Add,
        };
        await Restart();
    }

    /// A new world that begins at another time, also an earlier one.
    protected async Task EnterAt(DateTime time, AccountKind player, int seed = 1, bool skipTutorial = true)
    {
        await Stop();
        (visitor, server, Clock) = (null, null, new(WorldTime.Read(time).ToUniversalTime()));
        await Enter(player, seed, skipTutorial);
    }

    /// Closes the game and opens it again, at another time if one is given.
    /// <param name="isRight">What the player says of a clock that is behind. Null if she wasn't asked; throws if she has to be.</param>
    protected async Task Restart(DateTime? at = null, int? seed = null, bool? isRight = true)
    {
        await Stop();
        options = options! with { Seed = seed ?? options.Seed };
        if (at is { } time) Clock = new(WorldTime.Read(time).ToUniversalTime());
        server = await LocalServer.Start(options! with { Clock = Clock });
        server.World.IsStrict = true;
        await LogIn(isRight);
    }

    protected async Task LogIn(bool? isRight)
    {
        Server.World.Run(() => ClockQuestion.Settle(new Call(Server, "/test", null, null), isRight), changes: true);
        visitor?.Dispose();
        visitor = await new Visitor(Server).Login();
    }

    /// Runs rules as one call of the player's, which is saved.
    protected T Do<T>(Func<Call, T> rules) => Server.World.Run(() => rules(new Call(Server, "/test", null, null).As(Visitor.UserId)), true);

    protected void Do(Action<Call> rules) => Do(call =>
    {
        rules(call);
        return true;
    });

    async Task Stop()
    {
        visitor?.Dispose();
        if (server != null) await server.DisposeAsync();
    }
}
