/*
 * Runs the client's own calls and relay connection through a server that stops and starts again.
 * Two calls are under way when it goes and a third is made while it is down; one Retry must then
 * finish all three, and the room must be joined again. Restart waits for a task that the test
 * completes, so the outage lasts just until the checks in between are done.
 */
using Duzoru.Net.Common;
using Zephan.Http;
using Zephan.Reflector;

namespace Tests;

/// <summary>The server dies in the middle of everything and comes back.</summary>
[Collection("client")]
public class OutageTests : Running
{
    [Fact]
    public async Task The_player_is_told_once_and_everything_goes_on_where_it_was()
    {
        var (kotoha, rin, name) = await Meet("kotoha", "rin");
        await using var member = await Member.Enter(Server, kotoha);
        await member.Join(name);
        using var client = new ApiClient(Server);
        CertificateVerifier.Default = null;
        (NubboUserInfo.UUID, NubboUserInfo.SessionId) = (rin.Uuid, rin.SessionId);
        var connector = ReflectorConnector.Instance;
        connector.Open($"https://{Server.Domain}/socket.io/");
        client.Until(connector.IsOpen);
        var room = new ReflectorRoom(name);
        var (joined, answers) = (0, 0);
        var waves = new List<int>();
        room.OnJoin = _ => joined++;
        room.Connection.Attach("wave", text => waves.Add((int)JsonUtility.ResponseToJson(text!, out _)!));
        room.Join();
        client.Until(() => joined == 1);

        // Continuations run elsewhere, so SetResult returns at once and the restart doesn't run
        // inside the test's own step.
        var time = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        var restart = Restart(time.Task);
        INubboAPI Post() =>
            AppMsgPackDataApi.Post<ApiClientTests.EchoReq, ApiClientTests.EchoRes>("/api/test/echo", new(), _ => answers++, null);
        INubboAPI[] calls = [Post(), Post()];
        client.Until(() => calls.All(call => call.connection!.LastError != null));
        calls = [.. calls, Post()];
        client.Until(() => calls[^1].connection!.LastError != null);
        // Three calls have failed by now, yet the player has been told once.
        Assert.Single(client.Told);
        Assert.Empty(client.Screens.Masks);
        time.SetResult();
        client.Until(() => restart.IsCompleted);
        // sessions end with their server
        var again = rin.Login();
        client.Until(() => again.IsCompleted);
        // The client must have the new session before Retry, since the repeated calls would
        // otherwise carry one that died with the old server.
        NubboUserInfo.SessionId = rin.SessionId;
        room.Join();

        client.Screens.Retry!();
        // Three answers for three calls, and two joins: the one before the outage and the one
        // after.
        client.Until(() => answers == 3 && joined == 2);
        int[] sent = [.. Enumerable.Range(0, 200)];
        foreach (var wave in sent) room.EmitBroadcast("wave", wave);
        client.Until(() => waves.Count >= sent.Length);
        // Ten more steps of 0.1, so that an answer or a wave delivered twice would still show up
        // in the counts below.
        for (var i = 0; i < 10; i++) client.World.Step(0.1f);
        Assert.Equal((3, 2, 1), (answers, joined, client.Told.Count));
        Assert.Equal(sent, waves);
        Assert.Empty(client.Screens.Masks);
    }
}
