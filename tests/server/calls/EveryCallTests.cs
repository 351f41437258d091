/*
 * Tries the server as a stranger, a thief or a careless client would. Paths takes the calls from
 * CallBook by prefix, so one that is added there is tried here without a change. Save.Seal is the
 * witness: if it equals the earlier one, nothing was saved in between. Play brings the player into
 * a quest and returns the room's name and the seal, and the tests then come in by calls, relay
 * lines, plain GET requests and bare TLS connections.
 */
using System.Globalization;
using System.Net.Security;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Duzoru.Net.Http.QuestBattle;
using Engine;
using Server;

namespace Tests;

/// Whatever the server answers, asked by those who are not the player, and by a client that sends nonsense.
public sealed class EveryCallTests : InTown
{
    /// <summary>
    /// What a member can ask of the relay; each is tried on each path under /json/.
    /// </summary>
    static readonly string[] Requests = ["room_join", "server", "room_leave"];

    static string[] Paths(string folder) =>
        [.. CallBook.All.Keys.Where(path => path.StartsWith(folder, StringComparison.Ordinal)).Order(StringComparer.Ordinal)];

    /// The player in a quest, and all that the save holds by then.
    async Task<(string Room, long Seal)> Play()
    {
        // The quest has to be running, or the calls and the room tried later would have nothing to
        // give away. For a user with id 7 the room is quest_7_1.
        await Enter(AccountKind.Regular, debug: true);
        Assert.Equal(0, (await Visitor.Call(QuestBattleApi.InitializeStageUrl, new { questStageMstId = 16 })).Code);
        return (FormattableString.Invariant($"quest_{Visitor.UserId}_1"), Server.World.Save.Seal);
    }

    [Fact]
    public async Task The_game_is_answered_by_session_and_device_and_only_what_can_be_read()
    {
        var (_, seal) = await Play();
        using var nobody = new Visitor(Server, Visitor.Uuid);
        // A real session of the player, opened with 32 random bytes that are not passed on to the
        // thief. She has the session id and the uuid, and these two alone must not be enough.
        var signed = Server.Sessions.Open(Visitor.UserId, Visitor.Uuid, Convert.ToBase64String(RandomNumberGenerator.GetBytes(32)));
        using var thief = new Visitor(Server, Visitor.Uuid) { SessionId = signed.Id };
        foreach (var path in Paths("/api/"))
        {
            var entry = CallBook.All[path];
            // A call that is open to those without a session must not be one that changes
            // something. Login is the one exception.
            Assert.True(entry.Mark is { Open: false } or { Changes: false } || path == "/api/login", path);
            if (!entry.Mark.Open) Assert.Equal((path, 401), (path, (await nobody.Call(path)).Status));
            // The thief is turned away from open calls too: a session id that is sent along is
            // checked even where none is needed. The path stands in both tuples so that a failure
            // names it.
            Assert.Equal((path, 401), (path, (await thief.Call(path)).Status));
            // A function that takes nothing but the Call reads no payload, so it can't object to a
            // bad one.
            if (Array.TrueForAll(entry.Function.GetParameters(), taken => taken.ParameterType == typeof(Call))) continue;
            // The player herself sends a text and a list where an object belongs. Her session is
            // good, so the 400 is about the payload.
            foreach (var nonsense in (object[])["text", new[] { 1 }])
                Assert.Equal((path, 400), (path, (await Visitor.Call(path, nonsense)).Status));
        }
        Assert.Equal(seal, Server.World.Save.Seal);
    }

    [Fact]
    public async Task On_the_relay_a_guessed_room_tells_nothing_and_a_uuid_opens_nothing()
    {
        var (room, _) = await Play();
        using var stranger = await new Visitor(Server, "stranger").Login();
        // Taken anew after the stranger has logged in, so that whatever her login saved is not
        // held against the requests below.
        var seal = Server.World.Save.Seal;
        // Three outsiders: the spy has a session of her own, the thief joins that session to the
        // player's uuid, and nobody has the uuid without a session.
        await using var spy = await Member.Enter(Server, stranger);
        await using var thief = await Member.Enter(Server, new Visitor(Server, Visitor.Uuid) { SessionId = stranger.SessionId });
        await using var nobody = await Member.Enter(Server, new Visitor(Server, Visitor.Uuid));
        // A path that no function answers is added at the end; it has to be refused like the
        // others.
        foreach (var path in Paths("/json/").Append("/json/quest_battle/nothing"))
        {
            foreach (var request in Requests)
            {
                await Refused(thief, request, path);
                await Refused(nobody, request, path);
                // who was never in a room may leave it: nobody hears of that
                if (request != "room_leave") await Refused(spy, request, path);
            }
        }
        // Two lookups that give two objects show that the relay keeps no such room: the refused
        // requests did not bring it into being.
        Assert.NotSame(Server.Relay.Room(room), Server.Relay.Room(room));

        await using var line = await Member.Enter(Server, Visitor);
        // Besides broken or misplaced JSON there is a number as room id and, last, half of a
        // surrogate pair, which is valid as an escape but not as text.
        foreach (var nonsense in (string[])["", "[]", "\"text\"", "{", """{"room_id":7}""", """{"room_id":"\ud800"}"""])
        {
            await Ask(line, "room_join", "/json/quest_battle/join_room", nonsense);
            Assert.Equal("""{"error_message":"E_INVALID_MESSAGE_FORMAT"}""", line.Next().Payload.ToJsonString());
        }
        Assert.Equal(seal, Server.World.Save.Seal);

        // Of each answer the first two characters are kept. That the last word still gets its 40
        // shows that the broken ones before it did not end the line.
        Assert.Equal(["0{", "40"], await Babble("42[null,null]", "42[\"room_join\",null]", "40"));

        await line.Join(room, "quest_battle");
        Assert.Equal("response:room_join_result", line.Next().Name);
        Assert.Equal([Visitor.Uuid], Server.Relay.Room(room).Members);
        // The player's join must not reach those who were refused. This works because Refused has
        // already taken the answer to each request off their lines.
        foreach (var other in (Member[])[spy, thief, nobody]) await other.HearsNothing();
        await Ask(line, "server", "/json/quest_battle/user_retire", "{}");
        Assert.Equal("response:quest_user_retire", line.Next().Name);
        // what a player does there is on the disk before she hears of it
        Assert.NotEqual(seal, Server.World.Save.Seal);
        // the spy was told that there is no such function
        Assert.All(Log, told => Assert.Equal("No function answers /json/quest_battle/nothing", told));
        Log.Clear();

        // Takes exactly one answer for each request. Either name counts as a refusal, since the
        // relay and a function may each be the one to object.
        async Task Refused(Member who, string request, string path)
        {
            await Ask(who, request, path, new JsonObject { ["room_id"] = room }.ToJsonString());
            Assert.Contains(who.Next().Name, (string[])["cause_error", "response:cause_app_error"]);
        }

        // A join passes no room to Ask, as the sender is not in one yet; the room stands in the
        // address instead.
        Task Ask(Member who, string request, string path, string payload) => who.Ask(request, request == "room_join" ? null : room,
            new() { ["redirect_url"] = $"http://inner{path}?room_id={room}", ["payload"] = payload });
    }

    /// Says what no client's library would. Two answers: the greeting, and one to the last word, since the others are worth none.
    async Task<string[]> Babble(params string[] words)
    {
        using var socket = new ClientWebSocket();
        socket.Options.RemoteCertificateValidationCallback = static (_, _, _, _) => true;
        await socket.ConnectAsync(new($"wss://{Server.Domain}/socket.io/"), TestContext.Current.CancellationToken);
        foreach (var word in words)
            await socket.SendAsync(Encoding.UTF8.GetBytes(word), WebSocketMessageType.Text, true, TestContext.Current.CancellationToken);
        // The answers are awaited in turn, so the greeting comes first in the array.
        return [await Hear(), await Hear()];

        async Task<string> Hear()
        {
            var answer = new byte[1 << 10];
            await socket.ReceiveAsync(answer, TestContext.Current.CancellationToken);
            return Encoding.UTF8.GetString(answer, 0, 2);
        }
    }

    [Fact]
    public async Task A_link_changes_nothing_even_with_her_cookie()
    {
        var (_, seal) = await Play();
        using var http = new HttpClient(Visitor.Trusting(Server)) { Timeout = Running.Patience };
        // This is her real session, as a browser would send it along when she follows a link from
        // elsewhere.
        http.DefaultRequestHeaders.Add("Cookie", $"PHPSESSID={Visitor.SessionId}");
        foreach (var path in Paths("/"))
        {
            using var answer = await http.GetAsync($"https://{Server.Domain}{path}", TestContext.Current.CancellationToken);
            // The functions of the relay are not to be found by GET. For the other paths the
            // status is left open and the seal decides.
            if (path.StartsWith("/json/", StringComparison.Ordinal)) Assert.Equal((path, 404), (path, (int)answer.StatusCode));
        }
        Assert.Equal(seal, Server.World.Save.Seal);
    }

    /// Another user may have put something there: a pipe that nobody writes to would keep the reader, and with it the game.
    [Fact]
    public async Task Files_are_given_out_by_the_names_of_their_table_and_no_other()
    {
        await Enter();
        using var http = new HttpClient { Timeout = Running.Patience };
        var elsewhere = $"{Server.Options.Data}/hers";
        // The file has to exist, or its 404 would prove nothing: it must come from the name not
        // being in the table.
        await File.WriteAllTextAsync($"{elsewhere}.sheet", "", TestContext.Current.CancellationToken);
        foreach (var (name, status) in new[] { ("card/card_001010", 200), ("card/card_99999999", 404), (elsewhere, 404) })
        {
            using var answer = await http.GetAsync(
                $"http://{Server.FilesDomain}/resource-files/Android/{SoundFiles.SheetOf(name)}", TestContext.Current.CancellationToken);
            Assert.Equal((name, status), (name, (int)answer.StatusCode));
        }
    }

    /// Each of these announces a long body and keeps its last byte to itself.
    [Fact]
    public async Task A_crowd_of_long_bodies_is_turned_away_while_the_player_is_answered()
    {
        await Enter();
        List<SslStream> crowd = [];
        for (var i = 0; i < 12; i++) crowd.Add(await Connect());
        try
        {
            var head = $"POST /api/login HTTP/1.1\r\nHost: localhost\r\nContent-Length: {Intake.Longest}\r\n\r\n";
            // One byte short of the announced length, so the server goes on waiting for the rest
            // of each body.
            byte[] body = [.. Encoding.ASCII.GetBytes(head), .. new byte[Intake.Longest - 1]];
            var refused = crowd.Select(async one =>
            {
                await one.WriteAsync(body, TestContext.Current.CancellationToken);
                // Twelve bytes hold the start of the status line up to the code: 8 for HTTP/1.1, a
                // space and 3 digits.
                var answer = new byte[12];
                await one.ReadExactlyAsync(answer, TestContext.Current.CancellationToken);
                return Encoding.ASCII.GetString(answer);
            }).ToArray();
            // One refusal is enough; the others may still be waiting. The player is then served
            // while all twelve connections are open.
            var first = await Task.WhenAny(refused).WaitAsync(Running.Patience, TestContext.Current.CancellationToken);
            Assert.Equal("HTTP/1.1 400", await first);
            Assert.Equal(200, (await Visitor.Call("/api/user/get_user_data", new { userId = Visitor.UserId })).Status);
        }
        finally
        {
            // Closing the lines also ends the reads that are still waiting for an answer.
            foreach (var one in crowd) await one.DisposeAsync();
        }
    }

    async Task<SslStream> Connect()
    {
        // A domain such as localhost:8443 gives the host and the port. Anything that isn't two
        // parts gives a null host, and connecting throws.
        var (host, port) = Server.Domain.Split(':') is [var h, var p] ? (h, int.Parse(p, CultureInfo.InvariantCulture)) : default;
        var client = new TcpClient();
        await client.ConnectAsync(host, port, TestContext.Current.CancellationToken);
        // The stream owns the one beneath it, so disposing it closes the connection as well; that
        // is why the TcpClient needn't be returned.
        var line = new SslStream(client.GetStream(), false, static (_, _, _, _) => true);
        await line.AuthenticateAsClientAsync("localhost");
        return line;
    }
}
