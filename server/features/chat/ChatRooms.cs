using Duzoru.Data.Chat;
using Duzoru.Net.Common;
using Duzoru.Data.User;
using Zephan.Chat;

namespace Server.Chat;

/// All chat rooms with their members and latest messages.
sealed class ChatRooms
{
    public static readonly ChatConfigValue Limits = new()
    {
        getNewMessageApiIntervalSec = 15,
        maxChatJoinRoomNum = 30,
        maxChatCreateRoomNum = 10,
        maxChatRoomJoinUserNum = 50,
        maxFreeMessageLength = 100,
    };

    public int LastId { get; set; }
    public Dictionary<int, ChatRoomRow> ById { get; set; } = [];

    public IEnumerable<ChatRoomRow> Of(int userId) => ById.Values.Where(r => r.Members.Contains(userId));

    public ChatRoomRow Find(int roomId) => ById.GetValueOrDefault(roomId)
        ?? throw new Refusal(NetErrorCode.CHAT_ROOM_NOT_FOUND, "そのルームはもうありません");

    /// The room, if the player belongs to it.
    public ChatRoomRow Find(int roomId, int userId) => Find(roomId) is var room && room.Members.Contains(userId)
        ? room
        : throw new Refusal(NetErrorCode.NOT_JOINED_MEMBER_IN_CHAT_ROOM, "このルームに参加していません");
}

sealed class ChatRoomRow
{
    const int Kept = 200;

    public int RoomId { get; set; }
    public int RoomType { get; set; }
    public string RoomName { get; set; } = "";
    public int MasterUserId { get; set; }
    public DateTime UpdatedTime { get; set; }
    public List<int> Members { get; set; } = [];
    public int LastMessageId { get; set; }
    public List<Message> Messages { get; set; } = [];

    /// Who reported which message: a message counts each reporter once.
    public HashSet<string> Reports { get; set; } = [];

    public string RelayRoom => FormattableString.Invariant($"chat_room_{RoomId}");

    /// The room as its members see it in their lists.
    public object Face() => new { roomId = RoomId, roomType = RoomType, roomName = RoomName, masterUserId = MasterUserId, updatedTime = UpdatedTime };

    public Message Add(UserDataRecord sender, string text, int type, int status, DateTimeOffset now)
    {
        var message = new Message
        {
            messageId = ++LastMessageId,
            roomId = RoomId,
            userId = sender.userId,
            userName = sender.name,
            data = text,
            messageType = type,
            parameter = "",
            status = status,
            createdTime = UpdatedTime = now.DateTime,
        };
        Messages.Add(message);
        if (Messages.Count > Kept) Messages.RemoveAt(0);
        return message;
    }
}
