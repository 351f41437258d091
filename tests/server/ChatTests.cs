/*
 * Tests chat rooms with up to two players, rin and kotoha, who act in two ways: a Visitor makes
 * calls, and a Member is a live connection on which events arrive. Messages sent either way must
 * reach the live connections. Room and message numbers come from earlier answers or from the order
 * of sending, so the calls in a test depend on their order. Events are read one by one with Next,
 * and one left unread would be taken for the next expected.
 */
using System.Text.Json.Nodes;
using Duzoru.Net.Common;

namespace Tests;

public class ChatTests : Running
{
    [Fact]
    public async Task What_one_member_says_all_hear_and_find_later()
    {
        using var rin = await new Visitor(Server, "rin").Login();
        using var kotoha = await new Visitor(Server, "kotoha").Login();
        var room = (int)(await rin.Call("/api/chat/create_room", new { roomType = 1, roomName = "れんしゅう" })).Payload!["room"]!["roomId"]!;
        // Kotoha is logged in but not yet in the room, so her connection is refused at first. The
        // same connection serves again once she has joined.
        await using var stranger = await Member.Enter(Server, "kotoha", kotoha.SessionId);
        await stranger.Join($"chat_room_{room}");
        var refusal = stranger.Next();
        // The code arrives as text, so the constant is turned into text for the comparison.
        Assert.Equal(("response:cause_app_error", $"{NetErrorCode.NOT_JOINED_MEMBER_IN_CHAT_ROOM}"),
            (refusal.Name, (string)refusal.Payload["code"]!));

        await kotoha.Call("/api/chat/join_room", new { roomId = room });
        var lines = new[] { await Member.Enter(Server, "rin", rin.SessionId), stranger };
        // Rin enters first and hears both entries, her own and kotoha's, hence one Next for her in
        // each round. Kotoha hears only her own, which is read after the loop. Without these reads
        // the message below wouldn't be the next event.
        foreach (var line in lines)
        {
            await line.Join($"chat_room_{room}");
            lines[0].Next();
        }
        stranger.Next();

        // The payload is JSON written as a string inside the request, not a nested object.
        var text = new JsonObject { ["roomId"] = room, ["messageType"] = 0, ["data"] = "おはよう", ["status"] = 2 }.ToJsonString();
        await lines[0].Ask("server", $"chat_room_{room}",
            new() { ["payload"] = text, ["redirect_url"] = "http://inner/json/chat/send_text_message" });
        foreach (var line in lines)
        {
            var news = line.Next();
            Assert.Equal(("response:received_chat_message", "rin"), (news.Name, news.From));
            // Numbers begin at 1 in a new room, which the later checks for messages 1 and 2 rely
            // on.
            Assert.Equal((1, rin.UserId), ((int)news.Payload["messageId"]!, (int)news.Payload["userId"]!));
            Assert.Equal(("おはよう", 2), ((string)news.Payload["data"]!, (int)news.Payload["status"]!));
            // The cast already demands a readable date; the range rules out an unset one, which
            // would lie in the year 1.
            Assert.InRange((DateTime)news.Payload["createdTime"]!, DateTime.UnixEpoch, DateTime.MaxValue);
        }

        // Sent by a plain call this time, and still heard on rin's live connection.
        await kotoha.Call("/api/chat/send_text_message", new { roomId = room, data = "はい！", messageType = 0 });
        Assert.Equal("はい！", (string)lines[0].Next().Payload["data"]!);
        // Only what came after lastMessageId is returned: of messages 1 and 2, asking with 1 gives
        // just the second.
        var missed = (await rin.Call("/api/chat/get_message_list", new { roomId = room, lastMessageId = 1 }))
            .Payload!["messages"]!.AsArray();
        Assert.Equal("はい！", (string)Assert.Single(missed)!["data"]!);
        var badge = (await rin.Call("/api/footer/get_footer_badge_list")).Payload!["footerBadge"]!["newMessageList"]![0]!;
        Assert.Equal((room, 2), ((int)badge["roomId"]!, (int)badge["lastMessageId"]!));
        await lines[0].DisposeAsync();
    }

    [Fact]
    public async Task A_room_passes_on_and_ends_with_its_last_member()
    {
        using var rin = await new Visitor(Server, "rin").Login();
        using var kotoha = await new Visitor(Server, "kotoha").Login();
        var created = await rin.Call("/api/chat/create_room", new { roomType = 1, roomName = "あ" });
        // One request body for all the calls below.
        var asked = new { roomId = (int)created.Payload!["room"]!["roomId"]!, userId = 0 };
        await kotoha.Call("/api/chat/join_room", asked);
        // Kotoha is a member, but rin made the room, so only rin counts as its master. When rin
        // leaves, the role passes to kotoha, and when she leaves too, the room can't be found any
        // more.
        Assert.Equal(NetErrorCode.NOT_CHAT_MASTER_USER, (await kotoha.Call("/api/chat/remove_room", asked)).Code);
        await rin.Call("/api/chat/leave_room", asked);
        Assert.Equal(kotoha.UserId, (int)(await kotoha.Call("/api/chat/get_room_info", asked)).Payload!["room"]!["masterUserId"]!);
        await kotoha.Call("/api/chat/leave_room", asked);
        Assert.Equal(NetErrorCode.CHAT_ROOM_NOT_FOUND, (await kotoha.Call("/api/chat/get_room_info", asked)).Code);
    }

    [Fact]
    public async Task A_message_counts_each_reporter_once()
    {
        using var rin = await new Visitor(Server, "rin").Login();
        var room = (int)(await rin.Call("/api/chat/create_room", new { roomType = 1, roomName = "あ" })).Payload!["room"]!["roomId"]!;
        await rin.Call("/api/chat/send_text_message", new { roomId = room, data = "…", messageType = 0 });
        // The first message of a new room has number 1. Sending the same report twice gives result
        // 1 and then an error code.
        var report = new { roomId = room, messageId = 1, comment = "うるさい" };
        Assert.Equal(1, (int)(await rin.Call("/api/chat/report_message", report)).Payload!["result"]!);
        Assert.Equal(NetErrorCode.CHAT_ALREADY_REPORT_MESSAGE, (await rin.Call("/api/chat/report_message", report)).Code);
    }
}
