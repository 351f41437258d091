/*
 * Gives the chat tests short forms of the chat's HTTP calls and a direct view of the server's
 * rooms. Create, Add, Say and Listed go through Ask, which fails the test on any code but 0, while
 * CodeOf hands the code back for refusals. GuildRoom and Messages make no HTTP call but read the
 * state through Do, as the prepared player.
 */
using System.Text.Json.Nodes;
using Duzoru.View.Chat;
using Server.Chat;
using Server.Social;
using Zephan.Chat;

namespace Tests;

/// A town in which the test talks, as the prepared player and as others.
public abstract class InChat : InTown
{
    private protected static async Task<JsonNode> Ask(Visitor who, string call, object? request = null)
    {
        var answer = await who.Call("/api/chat/" + call, request);
        Assert.Equal(0, answer.Code);
        return answer.Payload!;
    }

    private protected static async Task<int> CodeOf(Visitor who, string call, object request) =>
        (await who.Call("/api/chat/" + call, request)).Code;

    private protected static async Task<int> Create(Visitor who, ChatRoomType kind) =>
        (int)(await Ask(who, "create_room", new { roomType = (int)kind, roomName = "れんしゅう" }))["room"]!["roomId"]!;

    /// <summary>
    /// Returns the server's message, which is empty when everyone was let in.
    /// </summary>
    private protected static async Task<string> Add(Visitor who, int roomId, params int[] addUserIdList) =>
        (string)(await Ask(who, "add_room_user", new { roomId, addUserIdList }))["message"]!;

    /// <summary>
    /// Claims status 2 each time; the server's verdict is in the message returned.
    /// </summary>
    private protected static async Task<JsonNode> Say(Visitor who, int roomId, string data, MessageType type = MessageType.Message) =>
        (await Ask(who, "send_text_message", new { roomId, data, messageType = (int)type, status = 2 }))["messages"]![0]!;

    private protected static async Task<int[]> Listed(Visitor who) =>
        [.. (await Ask(who, "get_room_list"))["rooms"]!.AsArray().Select(room => (int)room!["roomId"]!)];

    protected int GuildRoom => Do(call => new Chats(call).GuildRoom!.RoomId);

    /// <summary>
    /// ToList copies the messages inside Do, so later ones don't appear in a list already taken.
    /// </summary>
    protected List<Message> Messages(int roomId) => Do(call => new Chats(call).Joined(roomId).Messages.ToList());

    /// Another player, who is the prepared one's friend.
    private protected async Task<Visitor> Friend(string name)
    {
        var friend = await new Visitor(Server, name).Login();
        // every client asks for them after a login, and the first look deals the first ones
        await friend.Call("/api/card_info/get_card_data_by_user_id");
        // Friendship takes a follow in each direction, so both are added.
        Do(call => call.World.Shared<Ties>().Follows.AddRange(
            [new(call.UserId, friend.UserId, Wednesday), new(friend.UserId, call.UserId, Wednesday)]));
        return friend;
    }
}
