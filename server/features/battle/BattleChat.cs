using Duzoru.View.Chat;
using Server.Chat;

namespace Server.Battles;

static class BattleChat
{
    /// A room that only the caller can join, as often as she likes, and that is in none of her lists. It stays until the next takes
    /// its place, since she may still be in it after the end.
    public static int Open(Call call, ChatRoomType type, int replacing)
    {
        var rooms = call.World.Shared<ChatRooms>();
        rooms.ById.Remove(replacing);
        var id = ++rooms.LastId;
        rooms.ById[id] = new() { RoomId = id, RoomType = (int)type, MasterUserId = call.UserId, UpdatedTime = call.Now.DateTime };
        return id;
    }
}
