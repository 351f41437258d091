/*
 * Checks who may do what in group, guild and direct rooms, over the chat's HTTP calls and over the
 * relay. A test enters a prepared account, brings in other visitors, and then repeats calls while
 * membership, ownership or ties change between them, so the order of the steps matters. CodeOf
 * serves where a refusal is expected or the code is compared, while Ask and the helpers built on
 * it fail the test on any code but 0. Do reaches into the server's state for what no call offers,
 * such as filling a room or blocking someone.
 */
using System.Text.Json.Nodes;
using Duzoru.View.Chat;
using Server;
using Server.Chat;
using Server.Social;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public class ChatRightsTests : InChat
{
    [Fact]
    public async Task A_group_is_read_by_its_members_and_run_by_its_owner()
    {
        await Enter(AccountKind.Regular);
        using var member = await Friend("kotoha");
        using var stranger = await Friend("rin");
        var roomId = await Create(Visitor, ChatRoomType.Group);
        // An empty message means that everyone named was let in.
        Assert.Equal("", await Add(Visitor, roomId, member.UserId));
        var messageId = (int)(await Say(Visitor, roomId, "おはよう"))["messageId"]!;
        // One request carries the fields of all the calls below. Its removeUserId names the owner
        // herself, which decides what remove_room_user answers further down.
        var request = new
        {
            roomId, messageId, data = "はい", comment = "うるさいです", roomName = "あ", addUserIdList = new[] { stranger.UserId },
            removeUserId = Visitor.UserId,
        };

        string[] ofMembers =
            ["get_room_info", "get_room_member_list", "get_message_list", "send_text_message", "report_message", "join_room"];
        string[] ofTheOwner = ["set_chat_name", "add_room_user", "remove_room_user", "remove_room"];
        // The call's name is part of the compared pair so that a failure tells which call it was.
        foreach (var call in ofMembers.Concat(ofTheOwner).Append("leave_room"))
            Assert.Equal((call, NOT_JOINED_MEMBER_IN_CHAT_ROOM), (call, await CodeOf(stranger, call, request)));
        foreach (var call in ofMembers) Assert.Equal((call, 0), (call, await CodeOf(member, call, request)));
        foreach (var call in ofTheOwner) Assert.Equal((call, NOT_CHAT_MASTER_USER), (call, await CodeOf(member, call, request)));
        // A leave_room that names someone else counts as removing her, and so needs the owner.
        Assert.Equal(NOT_CHAT_MASTER_USER, await CodeOf(member, "leave_room", new { roomId, userId = Visitor.UserId }));
        // The owner can neither leave nor remove herself. Her way out is remove_room, which ends
        // the room for the member too.
        foreach (var call in (string[])["leave_room", "remove_room_user"])
            Assert.Equal(CANNOT_REMOVE_ROOM_USER_FROM_CHAT, await CodeOf(Visitor, call, request));

        // The order of the list matters: remove_room stands last, as the other calls need the
        // room. The call left out would be refused, since the request names the owner.
        foreach (var call in ofTheOwner.Except(["remove_room_user"])) Assert.Equal((call, 0), (call, await CodeOf(Visitor, call, request)));
        Assert.DoesNotContain(roomId, await Listed(member));
    }

    [Fact]
    public async Task On_the_relay_only_members_hear_and_speak()
    {
        await Enter(AccountKind.Regular);
        using var kotoha = await Friend("kotoha");
        var roomId = await Create(Visitor, ChatRoomType.Group);
        var room = $"chat_room_{roomId}";
        await using var line = await Member.Enter(Server, kotoha);
        await line.Join(room);
        // The relay refuses the join with the same code as the HTTP calls, and the line stays
        // usable for a second try.
        Assert.Equal($"{NOT_JOINED_MEMBER_IN_CHAT_ROOM}", (string)line.Next().Payload["code"]!);

        await Add(Visitor, roomId, kotoha.UserId);
        await line.Join(room);
        // Drops the answer to the join, so that the next message is the spoken one.
        line.Next();
        await Speak("ばかだなあ");
        var heard = line.Next().Payload;
        // Speak claims status 2 and gives no userId. What arrives bears the server's own verdict
        // and the speaker's id.
        Assert.Equal(("ばかだなあ", kotoha.UserId, (int)Verdict.Doubtful),
            ((string)heard["data"]!, (int)heard["userId"]!, (int)heard["status"]!));

        // a message that the server hasn't judged reaches nobody, by whichever request
        const string push = "response:received_chat_message";
        foreach (var request in (string[])["broadcast", "unicast", "set_shared_storage_in_room"])
        {
            // These arguments serve all three requests. The event of a chat message is named in
            // both fields, and the target is the sender herself, so a forged push would come back
            // on this very line.
            await line.Ask(request, room, new()
            {
                ["cast_event_name"] = push, ["on_change_event_name"] = push, ["target_uuid"] = "kotoha", ["key"] = "k", ["payload"] = "{}",
            });
            Assert.Equal("cause_error", line.Next().Name);
        }

        await Ask(Visitor, "remove_room_user", new { roomId, removeUserId = kotoha.UserId });
        // Said after her removal. The next thing on her line is the refusal of her own words,
        // which proves that this text didn't reach her.
        await Say(Visitor, roomId, "ないしょの話");
        await Speak("まだいるよ");
        Assert.Equal($"{NOT_JOINED_MEMBER_IN_CHAT_ROOM}", (string)line.Next().Payload["code"]!);

        // Speaks as the game does on the relay, which hands the payload on to the server's call
        // named by redirect_url.
        Task Speak(string data) => line.Ask("server", room, new()
        {
            ["payload"] = new JsonObject { ["roomId"] = roomId, ["data"] = data, ["status"] = 2 }.ToJsonString(),
            ["redirect_url"] = "http://inner/json/chat/send_text_message",
        });
    }

    [Fact]
    public async Task Friends_who_fit_join_and_the_others_are_named()
    {
        await Enter(AccountKind.Veteran);
        var roomId = await Create(Visitor, ChatRoomType.Group);
        // The room just made brought the veteran to the limit, so one more is refused.
        Assert.Equal(CHAT_CREATE_ROOM_LIMIT, await CodeOf(Visitor, "create_room", new { roomType = 1, roomName = "11こめ" }));
        // Picks one coach who follows back and one who doesn't, with the latter's name to look for
        // in the answer.
        var (friend, other, name) = Do(call =>
        {
            var relations = new Relations(call);
            var unanswered = relations.Followed.First(id => !relations.IsFollowedBy(id));
            return (relations.Followed.First(relations.IsFollowedBy), unanswered, call.Coach(unanswered).Name);
        });
        Assert.Contains(name, await Add(Visitor, roomId, other, friend), StringComparison.Ordinal);
        // One misfit doesn't spoil the call: the friend is in, the other is only named.
        Assert.Equal([Visitor.UserId, friend], Do(call => new Chats(call).Joined(roomId).Members));

        // Herself and 49 others make a full room of 50. The friend is kept out of it so that she
        // can fail for lack of space alone.
        Do(call => new Chats(call).Joined(roomId).Members = [call.UserId, .. call.Fellows.Select(f => f.Id).Except([friend]).Take(49)]);
        Assert.NotEqual("", await Add(Visitor, roomId, friend));
    }

    [Fact]
    public async Task A_guilds_room_follows_the_guild_and_no_call_of_the_chat()
    {
        await Enter(AccountKind.Leader);
        var request = new { roomId = GuildRoom, roomName = "あ", roomType = 2, addUserIdList = new[] { 101 } };
        // Even the room's own member with the Leader account is refused each of these, and
        // create_room can't make another of type 2.
        foreach (var call in (string[])["set_chat_name", "join_room", "leave_room", "remove_room", "add_room_user", "create_room"])
            Assert.NotEqual(0, await CodeOf(Visitor, call, request));

        // Only the guild is saved here, yet the room shows the new name. In the same way, leaving
        // the guild closes the room below.
        Do(call => new Guilds(call).Save(new Guilds(call).Own! with { Name = "あたらしい名前" }));
        Assert.Equal("あたらしい名前", (string)(await Ask(Visitor, "get_room_info", request))["room"]!["roomName"]!);
        Do(call => new Guilds(call).Save(new Guilds(call).Own!.Without(call.UserId)));
        Assert.Equal(NOT_JOINED_MEMBER_IN_CHAT_ROOM, await CodeOf(Visitor, "get_message_list", request));
    }

    [Fact]
    public async Task Two_coaches_have_one_room_which_outlasts_their_leaving()
    {
        await Enter(AccountKind.Regular);
        using var kotoha = await new Visitor(Server, "kotoha").Login();
        using var rin = await new Visitor(Server, "rin").Login();
        var roomId = await Create(kotoha, ChatRoomType.Direct);
        // A direct room stays off the list until a partner is added, and asking again gives the
        // same empty room instead of a second.
        Assert.DoesNotContain(roomId, await Listed(kotoha));
        Assert.Equal(roomId, await Create(kotoha, ChatRoomType.Direct));
        // Adding the same partner twice is harmless, while a third person is refused.
        Assert.Equal(("", ""), (await Add(kotoha, roomId, Visitor.UserId), await Add(kotoha, roomId, Visitor.UserId)));
        Assert.NotEqual(0, await CodeOf(kotoha, "add_room_user", new { roomId, addUserIdList = new[] { rin.UserId } }));
        var second = new { roomId = await Create(Visitor, ChatRoomType.Direct), addUserIdList = new[] { kotoha.UserId } };
        // The other side tries to start a room of her own with the same partner and is told that
        // the two already share one.
        Assert.Equal(ALREADY_JOINED_MEMBER_IN_CHAT_ROOM, await CodeOf(Visitor, "add_room_user", second));

        await Say(kotoha, roomId, "はじめまして");
        // For a direct room this takes it off her own list only; the partner keeps it.
        await Ask(Visitor, "remove_room", new { roomId });
        Assert.DoesNotContain(roomId, await Listed(Visitor));
        Assert.Contains(roomId, await Listed(kotoha));
        var contact = new { addUserId = kotoha.UserId };
        Assert.Equal(roomId, (int)(await Ask(Visitor, "get_direct_room_contact", contact))["roomId"]!);
        Assert.NotEqual(0, await CodeOf(rin, "join_room", new { roomId }));
        // She may come back because the room is hers, where rin is refused. The message said
        // before she left is still there.
        await Ask(Visitor, "join_room", new { roomId });
        Assert.Equal("はじめまして", Assert.Single(Messages(roomId)).data);

        Do(call => new Relations(call).Block(kotoha.UserId));
        Assert.NotEqual(0, await CodeOf(Visitor, "get_direct_room_contact", contact));
        // Only one of them has blocked the other, but neither can write any more.
        foreach (var who in (Visitor[])[Visitor, kotoha])
            Assert.NotEqual(0, await CodeOf(who, "send_text_message", new { roomId, data = "ねえ" }));
    }

    [Fact]
    public async Task Under_a_penalty_she_reads_reports_and_leaves_but_writes_nothing()
    {
        await Enter(AccountKind.Penalised);
        var roomId = Assert.Single(await Listed(Visitor));
        var request = new { roomId, Messages(roomId)[0].messageId, comment = "こまります", data = "はい", roomName = "あ", addUserId = 101 };
        Assert.Equal(CHAT_SEND_TEXT_MESSAGE_PENALTY_FAILED, await CodeOf(Visitor, "send_text_message", request));
        Assert.Equal(CHAT_CREATE_ROOM_PENALTY_FAILED, await CodeOf(Visitor, "create_room", request));
        Assert.Equal(CHAT_DIRECT_CHAT_CONTACT_PENALTY_FAILED, await CodeOf(Visitor, "get_direct_room_contact", request));
        // Ask asserts code 0 for each. remove_room comes last because the other two need her in
        // the room.
        foreach (var call in (string[])["get_message_list", "report_message", "remove_room"]) await Ask(Visitor, call, request);
    }
}
