/*
 * Answers the calls that list, found, close, join and leave chat rooms. All work on the one shared
 * `ChatRooms`, where `ById` holds the rooms and `LastId` the last id given out. Changes are made
 * to the stored row itself, and `Show` then answers with the room's face as it is afterwards.
 * `AssertMaster` guards what is the master's alone.
 */
using Duzoru.Data.User;
using Duzoru.Net.Common;

namespace Server.Chat;

static class RoomCalls
{
    const int LongestName = 20;

    sealed record Named(int RoomId);
    sealed record Wish(int RoomType, string? RoomName);
    sealed record Leaver(int RoomId, int UserId);

    /// <summary>
    /// Which rooms are listed is up to `ChatRooms.Of`.
    /// </summary>
    [Answers("/api/chat/get_room_list")]
    static object List(Call call) => new { rooms = Rooms(call).Of(call.UserId).Select(r => r.Face()) };

    [Answers("/api/chat/get_room_info")]
    static object Info(Call call, Named asked) => Show(Rooms(call).Find(asked.RoomId));

    [Answers("/api/chat/create_room", Changes = true)]
    static object Create(Call call, Wish wish)
    {
        // The pattern also fails on null, so from here on the name is there and has 1 to 20
        // characters.
        if (wish.RoomName is not { Length: > 0 and <= LongestName })
            throw new Refusal(NetErrorCode.NOT_CHAT_ROOM_NAME_LENGTH, "ルーム名は1～20文字です");
        var rooms = Rooms(call);
        // Counts the rooms that the caller is both in and master of. With 10 of them the next is
        // refused; rooms that she only joined don't matter.
        if (rooms.Of(call.UserId).Count(r => r.MasterUserId == call.UserId) >= ChatRooms.Limits.maxChatCreateRoomNum)
        {
            throw new Refusal(NetErrorCode.CHAT_CREATE_ROOM_LIMIT, "これ以上ルームを作れません");
        }
        // The counter goes up before it is used and never goes down, so the id of a removed room
        // isn't given out again. The founder is the first member.
        var room = new ChatRoomRow
        {
            RoomId = ++rooms.LastId,
            RoomType = wish.RoomType,
            RoomName = wish.RoomName,
            MasterUserId = call.UserId,
            UpdatedTime = call.Now.DateTime,
            Members = [call.UserId],
        };
        rooms.ById[room.RoomId] = room;
        return Show(room);
    }

    [Answers("/api/chat/remove_room", Changes = true)]
    static object Remove(Call call, Named asked)
    {
        var room = Rooms(call).Find(asked.RoomId);
        // Has to come before the removal, which nothing here undoes.
        AssertMaster(call, room);
        Rooms(call).ById.Remove(room.RoomId);
        // The row outlives its place in `ById`, so it can still be shown.
        return Show(room);
    }

    [Answers("/api/chat/join_room", Changes = true)]
    static object Join(Call call, Named asked)
    {
        var room = Rooms(call).Find(asked.RoomId);
        // Joining twice changes nothing. It is asked before the limit, or a member of a full room
        // would be refused.
        if (room.Members.Contains(call.UserId)) return Show(room);
        // Such a room takes in nobody but its master.
        if (room.IsOfAQuest) AssertMaster(call, room);
        if (room.Members.Count >= ChatRooms.Limits.maxChatRoomJoinUserNum)
            throw new Refusal(NetErrorCode.MAX_GROUP_CHAT_MEMBER_NUM, "ルームは満員です");
        // New members go to the end: `Leave` relies on this order to find who has stayed longest.
        room.Members.Add(call.UserId);
        return Show(room);
    }

    /// Without a user the caller leaves. A master may send others away, and who stays longest takes the place of a master that left.
    [Answers("/api/chat/leave_room", Changes = true)]
    static object Leave(Call call, Leaver leaver)
    {
        var room = Rooms(call).Find(leaver.RoomId, call.UserId);
        // 0 means the caller. Any other id than her own needs the master's rights, checked before
        // anything changes.
        var userId = leaver.UserId == 0 ? call.UserId : leaver.UserId;
        if (userId != call.UserId) AssertMaster(call, room);
        // Does nothing if the user isn't a member.
        room.Members.Remove(userId);
        // Returns before the clean-up below, so the room stays even when empty, and keeps its
        // master.
        if (room.IsOfAQuest) return Show(room);
        // An empty room goes first, since `Members[0]` would throw there. If master 3 leaves
        // members 3, 5 and 8, 5 takes over.
        if (room.Members.Count == 0) Rooms(call).ById.Remove(room.RoomId);
        else if (room.MasterUserId == userId) room.MasterUserId = room.Members[0];
        return Show(room);
    }

    /// <summary>
    /// Reads each member's record at the time of the call, in the order of joining, so names and
    /// levels are current and not those of the day they joined.
    /// </summary>
    [Answers("/api/chat/get_room_member_list")]
    static object Members(Call call, Named asked) => new
    {
        members = Rooms(call).Find(asked.RoomId).Members.Select(id => call.World.Player(id).Get<UserDataRecord>()).Select(user => new
        {
            user.userId,
            user.name,
            gvgCharacterMstId = user.currentCharacterMstId,
            user.level,
            user.leaderCardMstId,
            user.favoriteQiraMember1,
            user.lastAccessTime,
            user.currentTotalPower,
            gvgTotalPower = user.currentTotalPower,
            user.currentJobRoleType,
            user.currentCostumeMstId,
        }),
    };

    static ChatRooms Rooms(Call call) => call.World.Shared<ChatRooms>();

    /// <summary>
    /// Wrapped under `room`, so that the calls answering with one room share a shape.
    /// </summary>
    static object Show(ChatRoomRow room) => new { room = room.Face() };

    static void AssertMaster(Call call, ChatRoomRow room)
    {
        // Compares with the master's id only and doesn't look at the members.
        if (room.MasterUserId != call.UserId) throw new Refusal(NetErrorCode.NOT_CHAT_MASTER_USER, "ルームマスターだけができます");
    }
}
