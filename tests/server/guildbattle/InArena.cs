using Server;
using Server.GuildBattle;

namespace Tests;

/// A town whose clock stands near the evening battle of the prepared accounts' guilds.
public abstract class InArena : InTown
{
    protected static readonly DateTime Evening = Wednesday.Date.AddHours(21);

    private protected Meeting Latest => Do(call => call.Player.Get<LatestMeeting>().Meeting!);
    private protected List<Report> Reports => Do(call => Diary.Of(call).Reports);

    /// Who only watches isn't paid.
    protected void EnterAndSing() => Do(call =>
    {
        var arena = Arena.Of(call);
        arena.Enter();
        arena.Take(Move.Attack);
    });

    /// With the game running all the while.
    protected void MoveTo(DateTime time)
    {
        Clock.Advance(time - WorldTime.Now(Clock).DateTime);
        Server.Secretary.KeepDue();
    }

    private protected async Task<System.Text.Json.Nodes.JsonNode> Ask(string path, object? payload = null)
    {
        var reply = await Visitor.Call(path, payload);
        Assert.True(reply.Code == 0, $"{path}: {reply.Error}");
        return reply.Payload!;
    }
}
