/*
 * Opens, shows, renames and dissolves chat rooms, and lets players come and go. The handlers get
 * their room through Chats, check the caller's right to the step, change the row in place and
 * mostly reply with its Face through Show. Leaving a direct room only takes the caller out of
 * Members, while Pair still lets her back in through Join. Sending somebody else away is passed on
 * to MemberCalls.SendAway.
 */
using Duzoru.Net.Common;
using Duzoru.Net.Http.Chat;
using Duzoru.View.Chat;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Chat;

/// Making rooms, coming into them and going.
static class RoomCalls
{
    sealed record Named(int RoomId);
    sealed record Wish(int RoomType, string? RoomName);

    /// Without a user, the caller herself.
    sealed record Leaver(int RoomId, int UserId);

    [Answers("/api/chat/create_room", Changes = true)]
    static object Create(Call call, Wish wish)
    {
        var chats = new Chats(call);
        // The cast accepts any number, so the check of the kind below is what turns away guild
        // rooms and unknown types.
        var kind = (ChatRoomType)wish.RoomType;
        var me = call.UserId;
        Require.That(kind is ChatRoomType.Direct or ChatRoomType.Group, "そのルームは作成できません", CHAT_CREATE_ROOM_FAILED);
        Require.That(!call.IsPenalised, Chats.Barred, CHAT_CREATE_ROOM_PENALTY_FAILED);
        var name = chats.CheckedName(wish.RoomName);
        // Direct rooms return from here and so never meet the group limits below.
        if (kind == ChatRoomType.Direct)
        {
            // one that never got its partner serves the next try
            var room = chats.DirectWith(0) ?? chats.Rooms.Open(kind, name, me, call.Now.DateTime);
            (room.RoomName, room.Members) = (name, [me]);
            return Show(call, room);
        }
        // Two limits hold: groups she owns and groups she is in. Both are compared before the new
        // room counts, so with a limit of 5 the fifth is opened and the sixth refused.
        var owned = chats.Rooms.Of(me).Count(room => room.Kind == ChatRoomType.Group && room.MasterUserId == me);
        Require.That(owned < ChatRooms.Limits.maxChatCreateRoomNum && chats.GroupsOf(me) < ChatRooms.Limits.maxChatJoinRoomNum,
            "グループチャットの上限数に達しているため、新規作成できません", CHAT_CREATE_ROOM_LIMIT);
        return Show(call, chats.Rooms.Open(kind, name, me, call.Now.DateTime));
    }

    /// Dissolves a group. A direct room only goes from the caller's list.
    [Answers("/api/chat/remove_room", Changes = true)]
    static object Remove(Call call, Named asked)
    {
        var chats = new Chats(call);
        var room = chats.Joined(asked.RoomId);
        if (room.Kind == ChatRoomType.Direct) room.Members.Remove(call.UserId);
        else chats.Rooms.ById.Remove(chats.OwnedGroup(room.RoomId).RoomId);
        // A dissolved group is already out of ById, but the row in hand still serves for the
        // reply.
        return Show(call, room);
    }

    /// Only the way back into a room of the caller's. Into a group she is added, and into a guild's room by the guild.
    [Answers("/api/chat/join_room", Changes = true)]
    static object Join(Call call, Named asked)
    {
        // Find is used instead of Joined because the caller may have left the room and be no
        // member now.
        var (room, me) = (new Chats(call).Rooms.Find(asked.RoomId), call.UserId);
        // Joining again is no error and adds no second entry.
        if (room.Members.Contains(me)) return Show(call, room);
        Require.That(room.Pair.Contains(me) || room.IsOfABattle && room.MasterUserId == me,
            "このルームには参加できません", NOT_JOINED_MEMBER_IN_CHAT_ROOM);
        room.Members.Add(me);
        return Show(call, room);
    }

    [Answers("/api/chat/leave_room", Changes = true)]
    static object Leave(Call call, Leaver leaver)
    {
        if (leaver.UserId != 0 && leaver.UserId != call.UserId) return Show(call, MemberCalls.SendAway(call, leaver.RoomId, leaver.UserId));
        var room = new Chats(call).Joined(leaver.RoomId);
        Require.That(room.Kind != ChatRoomType.Guild, "ギルドチャットからは退出できません", NOT_CHAT_ROOM_TYPE_IS_GROUP);
        // Otherwise the group would go on with a MasterUserId that is not among its members. The
        // owner dissolves it through Remove instead.
        Require.That(room.Kind != ChatRoomType.Group || room.MasterUserId != call.UserId,
            "オーナーは退出できません", CANNOT_REMOVE_ROOM_USER_FROM_CHAT);
        room.Members.Remove(call.UserId);
        return Show(call, room);
    }

    [Answers(ChatApi.SetChatNameUrl, Changes = true)]
    static CommonRes Rename(Call call, SetChatNameReq wish)
    {
        var chats = new Chats(call);
        var room = chats.OwnedGroup(wish.roomId);
        // CheckedName runs before the assignment, so a refused name leaves the old one standing.
        room.RoomName = chats.CheckedName(wish.roomName);
        room.UpdatedTime = call.Now.DateTime;
        return new() { success = true, message = "" };
    }

    [Answers("/api/chat/get_room_info")]
    static object Info(Call call, Named asked) => Show(call, new Chats(call).Joined(asked.RoomId));

    static object Show(Call call, ChatRoomRow room) => new { room = room.Face(call) };
}
