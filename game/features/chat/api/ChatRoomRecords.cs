/*
 * Defines the request and answer bodies for chat rooms: naming them, adding and removing users,
 * finding direct rooms and reading messages. ChatApi fills the requests from its arguments and
 * hands the answers to its callers' callbacks without storing them.
 */
using Duzoru.Net.Common;
using Zephan.Chat;

namespace Duzoru.Net.Http.Chat;

public sealed class SetChatNameReq : AppReqBase
{
    public int roomId { get; set; }
    public string? roomName { get; set; }
}

public sealed class AddRoomUserReq : AppReqBase
{
    public int roomId { get; set; }
    /// <summary>
    /// Several ids fit in one request; removal below carries only one.
    /// </summary>
    public int[]? addUserIdList { get; set; }
}

public sealed class RemoveRoomUserReq : AppReqBase
{
    public int roomId { get; set; }
    public int removeUserId { get; set; }
}

public sealed class GetNewMessageReq : AppReqBase;

public sealed class GetNewMessageRes : AppResBase
{
    public NewMessageList[]? newMessageList { get; set; }
}

public sealed class GetRoomLatestMessageListRes : AppResBase
{
    /// <summary>
    /// Can be null as well as empty, so check before looping over it.
    /// </summary>
    public MessageList[]? messageList { get; set; }
}

/// <summary>A room's newest message. With status 0 it was taken down.</summary>
public sealed class MessageList
{
    public int roomId { get; set; }
    public int roomType { get; set; }
    /// <summary>
    /// Can be null, so look at status and at this before showing a text.
    /// </summary>
    public string? data { get; set; }
    public DateTime createdTime { get; set; }
    public int status { get; set; }
}

public sealed class GetDirectRoomContactReq : AppReqBase
{
    public int addUserId { get; set; }
}

/// <summary>Below 1 while the two have no room yet.</summary>
public sealed class GetDirectRoomContactRes : AppResBase
{
    /// <summary>
    /// With 0 there is no room to open yet; with 12, room 12 is the one.
    /// </summary>
    public int roomId { get; set; }
}

public sealed class GetRoomListToDirectChatRes : AppResBase
{
    public ChatRoomList[]? rooms { get; set; }
}

/// <summary>A direct room with the player's partner in it.</summary>
public sealed class ChatRoomList
{
    public int roomId { get; set; }
    public int roomType { get; set; }
    public string? roomName { get; set; }
    public int masterUserId { get; set; }
    public DateTime updatedTime { get; set; }
    /// <summary>
    /// Can be null, so a list of partners must allow for a room without one.
    /// </summary>
    public ChatUserInfo? member { get; set; }
}
