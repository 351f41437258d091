using Duzoru.Net.Http.Chat;
using Duzoru.View.Chat;
using Zephan.Chat;

namespace Duzoru.Controller.Chat;

/// <summary>The player's rooms as the server last told of them, the latest first.</summary>
sealed class KnownRooms
{
    /// <summary>The guild's room is looked for once in an opening.</summary>
    public bool IsGuildKnown { get; set; }

    public ChatRoom? roomGuild { get; private set; }
    public List<ChatRoom> roomGroupList { get; private set; } = [];
    public List<ChatRoom> roomDirectList { get; private set; } = [];

    /// <summary>The partner in each direct room, in the server's order.</summary>
    public OrderedDictionary<int, ChatUserInfo> directMemberDic { get; } = [];

    public int guildRoomId => roomGuild?.roomId ?? -1;

    public void Keep(List<ChatRoom> rooms)
    {
        if (!IsGuildKnown) roomGuild = OfKind(ChatRoomType.Guild).FirstOrDefault();
        IsGuildKnown = true;
        roomGroupList = OfKind(ChatRoomType.Group);
        roomDirectList = OfKind(ChatRoomType.Direct);

        List<ChatRoom> OfKind(ChatRoomType kind) =>
            [.. rooms.Where(room => room.roomType == (int)kind).OrderByDescending(static room => room.updatedTime)];
    }

    public void Keep(GetRoomListToDirectChatRes answer)
    {
        foreach (var room in answer.rooms ?? [])
            if (room.member != null) directMemberDic[room.roomId] = room.member;
    }
}
