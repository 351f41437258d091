/*
 * Sends calls through a Visitor to the test's server and checks the rules around a single call:
 * the echo, repetition by token, refusals, restarts and bodies that can't be read. CreateRoom
 * makes a change and Rooms reads it back, so the number of rooms tells how often the change was
 * really made. Server.Trouble acts on the calls that come after it is set, so a test clears it
 * before a call that has to succeed.
 */
using System.Security.Cryptography;
using Server;

namespace Tests;

public class CallTests : Running
{
    [Fact]
    public async Task A_call_goes_there_and_back()
    {
        using var visitor = new Visitor(Server);
        var reply = await visitor.Call("/api/test/echo", new { text = "こだま", number = -70000, unknown = new { depth = new[] { 1, 2 } } });
        Assert.Equal("こだま", (string)reply.Payload!["text"]!);
        Assert.Equal(-70000, (int)reply.Payload["number"]!);
        var time = reply.Headers.GetValues("X-SERVERTIME").Single();
        Assert.Matches(@"^[A-Z][a-z]{2}, \d{1,2} [A-Z][a-z]{2} \d{4} \d\d:\d\d:\d\d \+09:00$", time);
    }

    [Fact]
    public async Task A_change_sent_again_after_its_answer_was_lost_is_made_once()
    {
        using var visitor = await new Visitor(Server).Login();
        // Kept from before the lost call. The token changes once an answer arrives, which the
        // check after the repeat relies on.
        var token = visitor.Token;
        Server.Trouble = Trouble.Parse("/api/chat/create_room=lost");
        await Assert.ThrowsAsync<HttpRequestException>(() => CreateRoom(visitor));
        Server.Trouble = new();

        // something else is saved meanwhile
        using var other = await new Visitor(Server, "somebody").Login();
        // The repeat must be recognised although another user's change came in between, so
        // remembering just the latest change would not be enough.
        await CreateRoom(other);

        var second = await CreateRoom(visitor);
        Assert.NotEqual(token, visitor.Token);
        // The header marks the answer to a change that was made before. Together with the single
        // room it shows that the repeat was not carried out again.
        Assert.Contains("X-ACTION-FINISHED", second.Headers.Select(h => h.Key));
        Assert.Single(await Rooms(visitor));

        // the same wish with the token of the answer is a new one
        await CreateRoom(visitor);
        Assert.Equal(2, (await Rooms(visitor)).Length);
    }

    [Fact]
    public async Task A_refused_change_leaves_no_trace_and_is_not_remembered()
    {
        using var visitor = await new Visitor(Server).Login();
        Server.Trouble = Trouble.Parse("/api/chat/create_room=13010");
        var token = visitor.Token;
        Assert.Equal(13010, (await CreateRoom(visitor)).Code);
        Assert.NotEqual(token, visitor.Token);
        (Server.Trouble, visitor.Token) = (new(), new('x', 900_000));
        Assert.Equal(Require.Wrong, (await CreateRoom(visitor)).Code);
        // Had the refusal been remembered under this token, the call would bring 13010 again
        // instead of 0 and a room.
        visitor.Token = token;
        Assert.Equal(0, (await CreateRoom(visitor)).Code);
        Assert.Single(await Rooms(visitor));
    }

    [Fact]
    public async Task Progress_outlives_the_server_but_a_session_does_not()
    {
        using var visitor = await new Visitor(Server).Login();
        await CreateRoom(visitor);
        var (thumbprint, keys) = (Server.Thumbprint, Server.Keys);
        // One data folder serves one server at a time: a second start with the same options has to
        // fail while the first still runs.
        await Assert.ThrowsAsync<FolderInUseException>(() => LocalServer.Start(Server.Options));
        await Restart();
        Assert.Equal((thumbprint, keys), (Server.Thumbprint, Server.Keys));

        using var again = new Visitor(Server) { SessionId = visitor.SessionId };
        Assert.Equal(401, (await again.Call("/api/chat/get_room_list")).Status);
        await again.Login();
        Assert.Equal(visitor.UserId, again.UserId);
        Assert.Single(await Rooms(again));
    }

    [Fact]
    public async Task Bodies_that_are_no_calls_are_turned_away()
    {
        using var http = new HttpClient(Visitor.Trusting(Server));
        var cipher = new BodyCipher(Server.Keys);
        // Some of these are raw bytes and some are sealed with the server's own keys. The sealed
        // ones must fail for what they contain, not for their seal.
        byte[][] bodies = [[], [0], new byte[32], cipher.Seal([]), cipher.Seal([0xc0]),
            cipher.Seal([0x81, 0xa7, .. "payload"u8, 0xdd, 255, 255, 255, 255]),
            cipher.Seal([0x81, 0xa7, .. "payload"u8, .. Enumerable.Repeat((byte)0x91, 1_000_000)]), RandomNumberGenerator.GetBytes(64)];
        foreach (var body in bodies)
        {
            using var content = new ByteArrayContent(body);
            using var response =
                await http.PostAsync($"https://{Server.Domain}/api/test/echo", content, TestContext.Current.CancellationToken);
            Assert.Equal(400, (int)response.StatusCode);
        }
        Assert.Empty(Log);
    }

    static Task<Visitor.Reply> CreateRoom(Visitor visitor) =>
        visitor.Call("/api/chat/create_room", new { roomType = 1, roomName = "れんしゅう" });

    static async Task<object?[]> Rooms(Visitor visitor) =>
        [.. (await visitor.Call("/api/chat/get_room_list")).Payload!["rooms"]!.AsArray()];
}
