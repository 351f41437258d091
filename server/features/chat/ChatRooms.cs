using Duzoru.Data.Chat;
using Duzoru.Net.Common;
using Duzoru.View.Chat;

namespace Server.Chat;

/// All chat rooms with their members and latest messages.
sealed class ChatRooms
{
    /// A guild's room has this id and the guild's: it needs nobody to found it.
    public const int OfGuilds = 1_000_000;

    public static readonly ChatConfigValue Limits = new()
    {
        getNewMessageApiIntervalSec = 15,
        maxChatJoinRoomNum = 30,
        maxChatCreateRoomNum = 10,
        maxChatRoomJoinUserNum = 50,
        maxFreeMessageLength = 100,
    };

    public int LastId { get; set; }

    /// One counter for all rooms: clients remember what they have read by these ids alone.
    public int LastMessageId { get; set; }

    public Dictionary<int, ChatRoomRow> ById { get; set; } = [];

    /// The user's groups, and the direct rooms that have their partner.
    public IEnumerable<ChatRoomRow> Of(int userId) =>
        ById.Values.Where(room => room.Members.Contains(userId) && (room.Kind == ChatRoomType.Group || room.Pair.Count == 2));

    public ChatRoomRow Find(int roomId) => ById.GetValueOrDefault(roomId).OrRefuse("そのルームはもうありません", NetErrorCode.CHAT_ROOM_NOT_FOUND);

    public ChatRoomRow Open(ChatRoomType kind, string name, int ownerId, DateTime now) => ById[++LastId] = new()
    {
        RoomId = LastId,
        RoomType = (int)kind,
        RoomName = name,
        MasterUserId = ownerId,
        UpdatedTime = now,
        Members = [ownerId],
        Pair = kind == ChatRoomType.Direct ? [ownerId] : [],
        FilledUntil = now,
    };
}
