using Duzoru.Data.Chat;
using Duzoru.Data.User;
using Duzoru.View.Chat;
using Server.Login;
using Zephan.Chat;

namespace Server.Chat;

sealed class ChatRoomRow
{
    public const int Kept = 200;
    public const string RelayPrefix = "chat_room_";

    public int RoomId { get; set; }
    public int RoomType { get; set; }
    public string RoomName { get; set; } = "";
    public int MasterUserId { get; set; }
    public DateTime UpdatedTime { get; set; }
    public List<Message> Messages { get; set; } = [];

    /// Empty in a guild's room, whose members are the guild's.
    public List<int> Members { get; set; } = [];

    /// Whose direct room it is, also while one of them has left it.
    public List<int> Pair { get; set; } = [];

    /// Who reported which message: a message counts each reporter once.
    public HashSet<string> Reports { get; set; } = [];

    /// What the fellows say by themselves is here up to this moment.
    public DateTime FilledUntil { get; set; }

    internal ChatRoomType Kind => (ChatRoomType)RoomType;

    /// Such a room is its master's alone, is in no list, and stays when she leaves it.
    internal bool IsOfABattle => Kind is ChatRoomType.Quest or ChatRoomType.GVG;

    public Guild? GuildOf(Call call) => Kind == ChatRoomType.Guild ? new Guilds(call).Find(RoomId - ChatRooms.OfGuilds) : null;

    /// Who is in it at this moment.
    public List<int> People(Call call) => GuildOf(call) is { } guild ? [.. guild.Members.Select(member => member.UserId)] : Members;

    public int PartnerOf(int userId) => Pair.Find(id => id != userId);

    /// The room as its members see it in their lists.
    public ChatRoom Face(Call call) => new()
    {
        roomId = RoomId,
        roomType = (short)RoomType,
        roomName = GuildOf(call)?.Name ?? RoomName,
        masterUserId = GuildOf(call)?.MasterId ?? MasterUserId,
        updatedTime = UpdatedTime,
    };

    /// Keeps a message, a player's or a fellow's, and tells the members who are listening.
    public Message Post(Call call, UserDataRecord sender, string text, int type, int status, DateTime? at = null)
    {
        var avatar =
            new QiraAvatarData { favoriteQiraMember1 = sender.favoriteQiraMember1, currentCostumeMstId = sender.currentCostumeMstId };
        var time = at ?? call.Now.DateTime;
        var message = new Message
        {
            messageId = ++call.World.Shared<ChatRooms>().LastMessageId,
            roomId = RoomId,
            userId = sender.userId,
            userName = sender.name,
            data = text,
            messageType = type,
            parameter = WireText.Write(avatar),
            status = status,
            // clients sort by time and remember the last id: the two must agree, also when the clock is set back
            createdTime = UpdatedTime = Messages is [.., var last] && last.createdTime > time ? last.createdTime : time,
        };
        Messages.Add(message);
        if (Messages.Count > Kept) Messages.RemoveAt(0);
        Tell(call, message);
        return message;
    }

    /// Who has left or was removed may still be on the line.
    void Tell(Call call, Message message)
    {
        var relay = call.Server.Relay.Room(FormattableString.Invariant($"{RelayPrefix}{RoomId}"));
        var players = call.World.Shared<PlayerList>();
        string[] listening = [.. relay.Members.Where(uuid => People(call).Contains(players.ByUuid.GetValueOrDefault(uuid)))];
        if (listening.Length > 0) relay.Tell("response:received_chat_message", call.Uuid ?? "", WireText.Write(message), listening);
    }
}
