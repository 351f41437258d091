/*
 * Plays the game's own chat client and relay connector against a test server whose connection is
 * cut, silenced or closed on purpose. A test usually logs visitors in through Meet, binds the game
 * to one of them with Enter, and then advances it by client.Until or client.World.Step, because
 * its callbacks come with the frames that are played. Setting Server.Trouble starts a failure and
 * a fresh Trouble ends it. A second visitor on the relay, a Member, shows what others hear.
 * ReflectorConnector.Instance and CertificateVerifier.Default are static, so a test sets them as
 * it needs before it opens the relay.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using HarkinGameLib.KeywordFilter;
using Server;
using Zephan;
using Zephan.Chat;
using Zephan.Http;
using Zephan.Reflector;

namespace Tests;

/// <summary>
/// xunit runs the tests of one collection one after another. These need that, since they overwrite
/// statics such as CertificateVerifier.Default and the user's session.
/// </summary>
[Collection("client")]
public class ChatClientTests : Running
{
    sealed class Filter : IKeywordFilter
    {
        /// <summary>
        /// The verdict is given before the method returns, so verdicts come in the order in which
        /// the texts were sent.
        /// </summary>
        bool IKeywordFilter.Filter(string text, Action<Result> onComplete)
        {
            onComplete(text.Contains("ばか", StringComparison.Ordinal) ? Result.BLACK : Result.OK);
            return true;
        }
    }

    /// <summary>
    /// Puts the visitor's session into the statics that the game reads. The UUID is fixed as "rin",
    /// so the visitor passed in has to be rin.
    /// </summary>
    ApiClient Enter(Visitor visitor)
    {
        var client = new ApiClient(Server);
        CertificateVerifier.Default = null;
        DefaultContainer.Bind<IKeywordFilter>(new Filter());
        (NubboUserInfo.UUID, NubboUserInfo.UserId, NubboUserInfo.SessionId) = ("rin", (uint)visitor.UserId, visitor.SessionId);
        return client;
    }

    /// <summary>
    /// Cuts the prefix off by its length without checking it: "chat_room_17" gives 17.
    /// </summary>
    static int IdOf(string room) => int.Parse(room.AsSpan("chat_room_".Length), CultureInfo.InvariantCulture);

    string Relay => $"https://{Server.Domain}/socket.io/";

    [Fact]
    public async Task The_game_talks_loses_its_line_returns_and_fetches_what_it_missed()
    {
        var (kotoha, rin, name) = await Meet("kotoha", "rin");
        var id = IdOf(name);
        await using var member = await Member.Enter(Server, kotoha);
        await member.Join(name);
        // Drops the answer to the member's own join, so that the next message she gets is about
        // the game's.
        member.Next();

        // from here on this thread is the game's: it must not wait for others but by playing frames
        using var client = Enter(rin);
        var chat = client.Scene.Add("Chat").Add<InGameChat>();
        chat.ReflectorUrl = Relay;
        List<Message> heard = [];
        var entered = 0;
        // Counting the entries, instead of noting one, lets the test see below that the chat
        // enters again by itself after the line was lost.
        chat.JoinRoom(id, _ => chat.EnterRoom(id, _ => entered++, (_, messages) => heard = messages), null);
        client.Until(() => entered == 1);
        Assert.Equal("response:room_join_result", member.Next().Name);

        var judged = new List<Result>();
        chat.SendTextMessageToReflector(id, "ばか", 0, judged.Add);
        chat.SendTextMessageToReflector(id, "おはよう", 0, judged.Add);
        client.Until(() => heard.Count == 1);
        Assert.Equal([Result.BLACK, Result.OK], judged);
        // The member's next message is the second text, so the one judged BLACK never went out.
        Assert.Equal("おはよう", member.Next().Payload["data"]!.GetValue<string>());

        Server.Trouble = Trouble.Parse("relay=cut");
        client.Until(() => !ReflectorConnector.Instance.IsOpen());
        // Goes by HTTP while the relay is down, so the game can't hear it as a push. The task is
        // polled between frames because awaiting it would stop the game.
        var said = kotoha.Call("/api/chat/send_text_message", new { roomId = id, data = "まだいる？", messageType = 0 });
        client.Until(() => said.IsCompleted);
        Server.Trouble = new Trouble();
        // Two messages are the one heard before the cut and the one missed during it.
        client.Until(() => entered == 2 && chat.RoomMap[id].MessageList.Count == 2);
        Assert.Equal("まだいる？", chat.RoomMap[id].MessageList[1].data);

        ChatRoom? left = null;
        chat.ExitRoom(id, room => left = room);
        client.Until(() => left != null);
        Assert.Equal(0, chat.EnteredRoomId);
    }

    [Fact]
    public async Task A_room_shares_values_and_a_strange_certificate_is_refused_until_the_list_is_fetched_anew()
    {
        var (kotoha, rin, name) = await Meet("kotoha", "rin");
        await using var member = await Member.Enter(Server, kotoha);
        await member.Join(name);
        member.Next();

        using var client = Enter(rin);
        CertificateVerifier.Default = new CertificateVerifier([new string('0', 40)]);
        var connector = ReflectorConnector.Instance;
        connector.Open(Relay);
        // The refusal has to be seen first and the opening second. The test calls Open only once,
        // so the connector itself gets from one to the other.
        client.Until(() => CertificateVerifier.Default.Failed);
        client.Until(connector.IsOpen);

        var room = new ReflectorRoom(name);
        var targets = new List<string>();
        room.Connection.Attach("target", text =>
            targets.Add($"{JsonUtility.ResponseToJson(text!, out var from)!["value"]} from {from}"));
        room.Join();
        // Sent before the room is joined, this value must vanish: both the listener and the member
        // get "3" as their first value.
        room.SetSharedStorage("target", "me", "too early");
        client.Until(() => room.HasJoinedRoom);
        room.SetSharedStorage("target", "me", "3");
        client.Until(() => targets.Count == 1);
        Assert.Equal(["3 from rin"], targets);
        Assert.Equal("response:room_join_result", member.Next().Name);
        Assert.Equal("3", member.Next().Payload["value"]!.GetValue<string>());

        // whoever asks for the connection while the line is lost must not take the listeners away
        Server.Trouble = Trouble.Parse("relay=cut");
        client.Until(() => !connector.IsOpen());
        Assert.Same(room.Connection, connector.CreateDefaultConnection());
        Server.Trouble = new Trouble();
        // The room joins again without a second call of Join here.
        client.Until(() => connector.IsOpen() && room.HasJoinedRoom);
        // The stored value outlives the cut, and the answer arrives at the listener attached
        // before it.
        room.GetSharedStorage("target", "me");
        client.Until(() => targets.Count == 2);
        Assert.Equal("3 from rin", targets[1]);
    }

    [Fact]
    public async Task A_push_that_comes_twice_or_for_a_scene_already_left_is_not_heard_again()
    {
        var (kotoha, rin, name) = await Meet("kotoha", "rin");
        var id = IdOf(name);

        using var client = Enter(rin);
        var chat = client.Scene.Add("Chat").Add<InGameChat>();
        chat.ReflectorUrl = Relay;
        var (entered, heard) = (false, 0);
        chat.JoinRoom(id, _ => chat.EnterRoom(id, _ => entered = true, (_, _) => heard++), null);
        client.Until(() => entered);
        var echoes = 0;
        // Counts each arrival on the connection itself, so the test knows that a push has come
        // before it asserts that the chat ignored it.
        ReflectorConnector.Instance.CreateDefaultConnection().Attach("response:received_chat_message", _ => echoes++);

        Push(1);
        Push(1);
        Push(2);
        client.Until(() => echoes == 3);
        // Three pushes arrived with the ids 1, 1 and 2, and the repeated one counts once.
        Assert.Equal(2, heard);
        chat.Node.Destroy();
        client.World.Step(0.03f);
        Push(3);
        client.Until(() => echoes == 4);
        Assert.Equal(2, heard);

        // Speaks through the server's room directly, which lets the test choose the messageId and
        // repeat it.
        void Push(int messageId)
        {
            var message = new JsonObject { ["messageId"] = messageId, ["roomId"] = id, ["data"] = "はい" };
            var text = message.ToJsonString();
            Server.World.Run(() => Server.Relay.Room(name).Tell("response:received_chat_message", "kotoha", text));
        }
    }

    [Fact]
    public void A_relay_closed_before_its_certificates_were_known_opens_the_next_time()
    {
        using var client = new ApiClient(Server);
        CertificateVerifier.Default = null;
        Server.Trouble = Trouble.Parse("/api/server/cert_hash_list=silent");
        var connector = ReflectorConnector.Instance;
        // The list of certificates is asked for and gets no answer, so Close comes in the middle
        // of opening. That must leave nothing behind that blocks the second Open.
        connector.Open(Relay);
        client.World.Step(0.03f);
        connector.Close();
        Server.Trouble = new Trouble();
        connector.Open(Relay);
        client.Until(connector.IsOpen);
    }

    [Fact]
    public async Task A_join_on_a_lost_line_is_repeated_and_a_leave_ends_with_its_relay()
    {
        var (_, rin, name) = await Meet("kotoha", "rin");
        using var client = Enter(rin);
        var connector = ReflectorConnector.Instance;
        // An empty address comes first and must not keep the real one from opening.
        connector.Open("");
        connector.Open(Relay);
        var told = new List<string>();
        var room = new ReflectorRoom(name) { OnJoin = _ => told.Add("in"), OnLineLost = () => told.Add("lost") };
        room.Join();
        client.Until(() => room.HasJoinedRoom);

        Server.Trouble = Trouble.Parse("relay=cut");
        client.Until(() => !room.HasJoinedRoom);
        // Asked for while the line is down, this join must lead to a single "in" once the relay is
        // back.
        room.Join();
        Server.Trouble = new Trouble();
        client.Until(() => room.HasJoinedRoom);

        room.Leave(() => told.Add("left"));
        connector.Close();
        // Seven seconds of game time give a late callback the chance to show itself. Neither
        // "left" nor a second "lost" may follow the close.
        for (var second = 0; second < 7; second++) client.World.Step(1);
        Assert.Equal(["in", "lost", "in"], told);
    }
}
