/*
 * Finds chat rooms on behalf of the caller and checks what she may do with them. `Joined` asks for
 * membership, and `OwnedGroup` builds on it and asks for ownership of a group. Rooms from `Listed`
 * and `Joined` first pass through `UpToDate`, so even a call that only reads can add messages to
 * them. The rooms themselves are shared by the whole world, while a `Chats` belongs to one call.
 */
using Duzoru.Data.User;
using Duzoru.Net.Http.Chat;
using Duzoru.View.Chat;
using Server.Social;
using Zephan.Chat;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Chat;

/// The chat rooms as the caller may see them. Every call finds its room here, and is refused here.
sealed class Chats(Call call)
{
    const int LongestName = GroupChatEditRoomNamePopupView.LongestName;
    public const string Barred = "メッセージの送信に制限がかかっているため\n投稿できません";

    readonly int me = call.UserId;

    public ChatRooms Rooms { get; } = call.World.Shared<ChatRooms>();

    /// The room of the caller's guild, her groups and her direct rooms.
    public List<ChatRoomRow> Listed => [.. Rooms.Of(me).Prepend(GuildRoom).OfType<ChatRoomRow>().ToList().Select(UpToDate)];

    /// <summary>
    /// Null without a guild. The first look creates the room: guild 7 gets room 1,000,007, without
    /// touching `LastId`. `Members` stays empty because `People` asks the guild.
    /// </summary>
    public ChatRoomRow? GuildRoom
    {
        get
        {
            if (new Guilds(call).Own is not { } guild) return null;
            var id = ChatRooms.OfGuilds + guild.Id;
            return Rooms.ById.GetValueOrDefault(id)
                ?? (Rooms.ById[id] = new() { RoomId = id, RoomType = (int)ChatRoomType.Guild, UpdatedTime = guild.Founded });
        }
    }

    /// <summary>
    /// A room without messages yields nothing in `TakeLast(1)` and so is missing from the answer.
    /// </summary>
    public NewMessageList[] Newest =>
    [
        .. from room in Listed
           from last in room.Messages.TakeLast(1)
           select new NewMessageList { roomId = room.RoomId, roomType = room.RoomType, lastMessageId = last.messageId },
    ];

    /// <summary>
    /// Counts groups alone; the guild's room and direct rooms don't use up the limit.
    /// </summary>
    public int GroupsOf(int userId) => Rooms.Of(userId).Count(room => room.Kind == ChatRoomType.Group);

    public ChatRoomRow Joined(int roomId)
    {
        // The guild's room goes first because `GuildRoom` creates it if need be, whereas `Find`
        // refuses an id that isn't stored yet.
        var room = GuildRoom is { } guild && guild.RoomId == roomId ? guild : Rooms.Find(roomId);
        // Through `People`, not `Members`, which is empty in a guild's room. It comes before
        // `UpToDate`, so a refused caller changes nothing.
        Require.That(room.People(call).Contains(me), "このルームに参加していません", NOT_JOINED_MEMBER_IN_CHAT_ROOM);
        return UpToDate(room);
    }

    /// <summary>
    /// The order decides which refusal is given: not a member, then not a group, then not the
    /// owner. A guild's room fails at the second, even for the guild's master.
    /// </summary>
    public ChatRoomRow OwnedGroup(int roomId)
    {
        var room = Joined(roomId);
        Require.That(room.Kind == ChatRoomType.Group, "グループチャットではありません", NOT_CHAT_ROOM_TYPE_IS_GROUP);
        Require.That(room.MasterUserId == me, "グループのオーナーだけができます", NOT_CHAT_MASTER_USER);
        return room;
    }

    /// Also one that the caller has left.
    public ChatRoomRow? DirectWith(int userId) =>
        Rooms.ById.Values.FirstOrDefault(room => room.Pair.Contains(me) && room.PartnerOf(me) == userId);

    /// <summary>
    /// A block counts in both directions, whoever set it.
    /// </summary>
    public bool IsBlocked(int userId)
    {
        var relations = new Relations(call);
        return relations.Blocks(userId) || relations.IsBlockedBy(userId);
    }

    /// <summary>
    /// Refuses a penalised caller first, then a chat with herself, then a blocked coach; the client
    /// gets the code of the first that applies.
    /// </summary>
    public void RequireContact(int userId)
    {
        Require.That(!call.IsPenalised, Barred, CHAT_DIRECT_CHAT_CONTACT_PENALTY_FAILED);
        Require.That(call.Coach(userId).Id != me, "自分とはチャットできません", NOT_ADD_ROOM_USER);
        RequireUnblocked(userId);
    }

    public void RequireUnblocked(int userId) => Require.That(!IsBlocked(userId), "このコーチとはチャットできません", RELATIONSHIP_BLOCKED_BY_TARGET);

    /// <summary>
    /// Gives back the name unchanged. Faults other than a forbidden word are all answered as a
    /// wrong length.
    /// </summary>
    public string CheckedName(string? name) => call.FaultOf(name, LongestName) switch
    {
        TextFault.None => name!,
        TextFault.Forbidden => throw new Refusal(CHAT_NGWORD, TypedText.Unfit),
        _ => throw new Refusal(NOT_CHAT_ROOM_NAME_LENGTH, "グループ名は1〜20文字で入力してください"),
    };

    public ChatUserInfo Describe(int userId) => Describe(call.Coach(userId).User);

    /// <summary>
    /// Lets the fellows catch up with what they say by themselves, then hands back the same room.
    /// </summary>
    ChatRoomRow UpToDate(ChatRoomRow room)
    {
        new SmallTalk(call, room).FillIn();
        return room;
    }

    /// <summary>
    /// `gvgTotalPower` and `gvgCharacterMstId` are filled from the user's current power and
    /// character.
    /// </summary>
    static ChatUserInfo Describe(UserDataRecord user) => new()
    {
        userId = user.userId,
        name = user.name,
        gvgCharacterMstId = user.currentCharacterMstId,
        level = user.level,
        leaderCardMstId = user.leaderCardMstId,
        favoriteQiraMember1 = user.favoriteQiraMember1,
        lastAccessTime = user.lastAccessTime,
        currentTotalPower = user.currentTotalPower,
        gvgTotalPower = user.currentTotalPower,
        currentJobRoleType = user.currentJobRoleType,
        currentCostumeMstId = user.currentCostumeMstId,
    };
}
