/*
 * Shows who is in a room, adds people and sends them away. Finding the room and checking the
 * caller's rights is left to `Chats`; the rules on who may be added are here. `Add` splits by
 * kind: a direct room takes one partner through `AddPartner`, a group takes many friends through
 * `AddFriends`.
 */
using Duzoru.Net.Common;
using Duzoru.Net.Http.Chat;
using Duzoru.Net.Http.RelationShip;
using Duzoru.View.Chat;
using Server.Social;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Chat;

/// Who is in a room.
static class MemberCalls
{
    const int MostAtOnce = 200, MostNamed = 3;

    sealed record Named(int RoomId);

    [Answers("/api/chat/get_room_member_list")]
    static object Members(Call call, Named asked)
    {
        var chats = new Chats(call);
        return new { members = chats.Joined(asked.RoomId).People(call).ConvertAll(chats.Describe) };
    }

    [Answers(ChatApi.GetDirectRoomContactUrl)]
    static GetDirectRoomContactRes Contact(Call call, GetDirectRoomContactReq asked)
    {
        var chats = new Chats(call);
        chats.RequireContact(asked.addUserId);
        // Only looks and never opens a room: 0 tells the client that there is none yet.
        return new() { roomId = chats.DirectWith(asked.addUserId)?.RoomId ?? 0 };
    }

    [Answers(ChatApi.AddRoomUserUrl, Changes = true)]
    static CommonRes Add(Call call, AddRoomUserReq wish)
    {
        var chats = new Chats(call);
        var room = chats.Joined(wish.roomId);
        // `OwnedGroup` refuses whatever isn't a group of the caller's own, so a guild's room can't
        // be added to. In a direct room either member may ask.
        if (room.Kind != ChatRoomType.Direct) return Done(AddFriends(call, chats.OwnedGroup(room.RoomId), wish.addUserIdList));
        AddPartner(chats, room, Require.Different(wish.addUserIdList, 1, 1)[0]);
        return Done("");
    }

    [Answers(ChatApi.RemoveRoomUserUrl, Changes = true)]
    static CommonRes Remove(Call call, RemoveRoomUserReq wish)
    {
        SendAway(call, wish.roomId, wish.removeUserId);
        return Done("");
    }

    /// <summary>
    /// The owner is turned down before the removal, or the group would be left with a master who
    /// isn't in it. `Remove` is false for a stranger, which is refused too.
    /// </summary>
    public static ChatRoomRow SendAway(Call call, int roomId, int userId)
    {
        var room = new Chats(call).OwnedGroup(roomId);
        Require.That(userId != call.UserId, "オーナーは削除できません", CANNOT_REMOVE_ROOM_USER_FROM_CHAT);
        Require.That(room.Members.Remove(userId), "そのコーチはグループにいません", REMOVE_ROOM_USER_FAILED);
        return room;
    }

    static void AddPartner(Chats chats, ChatRoomRow room, int userId)
    {
        chats.RequireContact(userId);
        // Adding the partner who is already there succeeds and changes nothing.
        if (room.Pair.Contains(userId)) return;
        Require.That(room.Pair.Count == 1, "個人チャットにはこれ以上追加できません", CANNOT_ADD_ROOM_USER_FROM_CHAT);
        // Two coaches share one direct room at most. One that the caller has left still counts,
        // since the pair remembers her.
        Require.That(chats.DirectWith(userId) == null, "このコーチとの個人チャットはすでにあります", ALREADY_JOINED_MEMBER_IN_CHAT_ROOM);
        // Both lists are needed: `ChatRooms.Of` goes by `Members` and by a pair of two.
        room.Pair.Add(userId);
        room.Members.Add(userId);
    }

    /// Those join who can. Answers what there is to say of the others.
    static string AddFriends(Call call, ChatRoomRow room, int[]? ids)
    {
        var chats = new Chats(call);
        var relations = new Relations(call);
        var leftOut = new List<string>();
        // `ToList` looks up all coaches before the first one joins, so if a lookup fails, the
        // group is unchanged.
        foreach (var coach in Require.Different(ids, 1, MostAtOnce).Except(room.Members).Select(id => call.Coach(id)).ToList())
        {
            // Tested anew for each, as every one who joins takes a place: in a group of 49 the
            // first friend gets in and the second is left out.
            var fits = room.Members.Count < ChatRooms.Limits.maxChatRoomJoinUserNum
                && chats.GroupsOf(coach.Id) < ChatRooms.Limits.maxChatJoinRoomNum && relations.KindOf(coach.Id) == RelationShipEnum.FRIEND;
            if (fits) room.Members.Add(coach.Id);
            else leftOut.Add(coach.Name + "さん");
        }
        room.UpdatedTime = room.FilledUntil = call.Now.DateTime;
        // With five left out, three are named and the rest become " ほか2人". An empty answer means
        // that all have joined.
        var more = leftOut.Count > MostNamed ? FormattableString.Invariant($" ほか{leftOut.Count - MostNamed}人") : "";
        return leftOut.Count == 0 ? "" : $"{string.Join('、', leftOut.Take(MostNamed))}{more}は\n追加できませんでした";
    }

    static CommonRes Done(string message) => new() { success = true, message = message };
}
