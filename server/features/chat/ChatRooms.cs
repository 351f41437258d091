using Duzoru.Data.Chat;
using Duzoru.Net.Common;
using Duzoru.Data.User;
using Duzoru.View.Chat;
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

    public IEnumerable<ChatRoomRow> Of(int userId) => ById.Values.Where(r => !r.IsOfAQuest && r.Members.Contains(userId));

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

    /// Such a room is its master's alone, is in no list, and stays when she leaves it.
    public bool IsOfAQuest => RoomType == (int)ChatRoomType.Quest;

    public string RelayRoom => FormattableString.Invariant($"chat_room_{RoomId}");

    /// The room as its members see it in their lists.
    public object Face() =>
        new { roomId = RoomId, roomType = RoomType, roomName = RoomName, masterUserId = MasterUserId, updatedTime = UpdatedTime };

    /// Keeps a message, a player's or a fellow's, and tells those who are in the room.
    public Message Post(Call call, UserDataRecord sender, string text, int type, int status)
    {
        var avatar =
            new QiraAvatarData { favoriteQiraMember1 = sender.favoriteQiraMember1, currentCostumeMstId = sender.currentCostumeMstId };
        var message = new Message
        {
            messageId = ++LastMessageId,
            roomId = RoomId,
            userId = sender.userId,
            userName = sender.name,
            data = text,
            messageType = type,
            parameter = WireText.Write(avatar),
            status = status,
            createdTime = UpdatedTime = call.Now.DateTime,
        };
        Messages.Add(message);
        if (Messages.Count > Kept) Messages.RemoveAt(0);
        call.Server.Relay.Room(RelayRoom).Tell("response:received_chat_message", call.Uuid ?? "", WireText.Write(message));
        return message;
    }
}
