/*
 * Answers what rooms the caller has, the latest message in each, and with whom she talks directly.
 * The lists start from `Chats.Listed`, which lets the fellows catch up first, so what they have
 * said meanwhile is included. The switch for calls to battle is kept with the player.
 */
using Duzoru.Net.Http.Chat;
using Duzoru.View.Chat;

namespace Server.Chat;

/// Whether the player wants to hear of calls to battle. No push leaves this machine, so it is only kept.
sealed class ChatPushSwitch
{
    /// <summary>
    /// On until the player turns it off.
    /// </summary>
    public bool IsOn { get; set; } = true;
}

/// What the caller's rooms are, and what is new in them.
static class ListCalls
{
    /// <summary>
    /// Battle rooms are added here because `ChatRooms.Of` leaves them out. `ToList` builds the
    /// faces within the call.
    /// </summary>
    [Answers("/api/chat/get_room_list")]
    static object Rooms(Call call) =>
        new { rooms = new Chats(call).Listed.Concat(GuildBattle.ArenaTalk.OpenRooms(call)).Select(room => room.Face(call)).ToList() };

    [Answers(ChatApi.GetNewMessageUrl)]
    static GetNewMessageRes Newest(Call call) => new() { newMessageList = new Chats(call).Newest };

    /// <summary>
    /// A room in which nothing was said is left out, as in `Newest`.
    /// </summary>
    [Answers(ChatApi.GetRoomLatestMessageListUrl)]
    static GetRoomLatestMessageListRes Latest(Call call) => new()
    {
        messageList =
        [
            .. from room in new Chats(call).Listed
               from last in room.Messages.TakeLast(1)
               select new MessageList
               {
                   roomId = room.RoomId, roomType = room.RoomType, data = last.data, createdTime = last.createdTime, status = last.status,
               },
        ],
    };

    [Answers(ChatApi.GetRoomListToDirectChatUrl)]
    static GetRoomListToDirectChatRes Direct(Call call)
    {
        var chats = new Chats(call);
        // Latest first. `Listed` holds only direct rooms with two in their pair, so `PartnerOf`
        // finds somebody: for the pair 5 and 9, caller 9 gets 5.
        var rooms = chats.Listed.Where(room => room.Kind == ChatRoomType.Direct).OrderByDescending(room => room.UpdatedTime);
        return new() { rooms = [.. rooms.Select(WithPartner)] };

        ChatRoomList WithPartner(ChatRoomRow room) => new()
        {
            roomId = room.RoomId,
            roomType = room.RoomType,
            roomName = room.RoomName,
            masterUserId = room.MasterUserId,
            updatedTime = room.UpdatedTime,
            member = chats.Describe(room.PartnerOf(call.UserId)),
        };
    }

    [Answers(ChatApi.SetIsChatPushCallUrl, Changes = true)]
    static SetIsChatPushCallRes Switch(Call call, SetIsChatPushCallReq wish)
    {
        call.Player.Get<ChatPushSwitch>().IsOn = wish.isChatPushCall;
        return new() { success = true };
    }
}
