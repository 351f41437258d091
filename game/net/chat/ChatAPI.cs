/*
 * Sends the chat requests for rooms, members and messages and unpacks each answer to the part its
 * caller wants. The methods go through the private Post, those that yield a room by way of
 * PostRoom, and from there to NubboDataAPI. Refusals reach onError with their first error; failed
 * transfers are left to the factory's shared handler.
 */
using Zephan.Http;

namespace Zephan.Chat;

/// <summary>The game server's side of chat: rooms, members and history.</summary>
public static class ChatAPI
{
    /// <summary>
    /// The root must be an absolute address, or Uri throws. A path with a leading slash replaces
    /// the root's own path: a root ending in /v1/ and "/api/chat/join_room" give
    /// /api/chat/join_room, without /v1/.
    /// </summary>
    public static string GetApiUrl(string path) =>
        new Uri(new Uri(DefaultContainer.Resolve<IChatConfig>().GetApiUrlRoot()), path).AbsoluteUri;

    /// <summary>
    /// A missing answer or list becomes an empty list, so the callback needs no null check, and it
    /// gets a new list that it may change.
    /// </summary>
    public static void GetRoomList(Action<List<ChatRoom>> callback, Action<NubboResError>? onError) =>
        Post<NubboEmptyReq, GetRoomListRes>("get_room_list", null, res => callback([.. res?.rooms ?? []]), onError);

    /// <summary>
    /// The room is null when the answer has no payload or names no room, even though the call
    /// succeeded.
    /// </summary>
    public static void GetRoomInfo(int rId, Action<ChatRoom?> callback, Action<NubboResError>? onError) =>
        PostRoom<GetRoomInfoReq, GetRoomInfoRes>("get_room_info", new() { roomId = rId }, callback, onError);

    public static void CreateRoom(int roomType, string roomName, Action<ChatRoom?> callback, Action<NubboResError>? onError) =>
        PostRoom<CreateRoomReq, CreateRoomRes>("create_room", new() { roomType = roomType, roomName = roomName }, callback, onError);

    public static void RemoveRoom(int rid, Action<ChatRoom?> callback, Action<NubboResError>? onError) =>
        PostRoom<RemoveRoomReq, RemoveRoomRes>("remove_room", new() { roomId = rid }, callback, onError);

    public static void JoinRoom(int rid, Action<ChatRoom?> callback, Action<NubboResError>? onError) =>
        PostRoom<JoinRoomReq, JoinRoomRes>("join_room", new() { roomId = rid }, callback, onError);

    public static void LeaveRoom(int rid, Action<ChatRoom?> callback, Action<NubboResError>? onError) =>
        PostRoom<LeaveRoomReq, LeaveRoomRes>("leave_room", new() { roomId = rid }, callback, onError);

    public static void GetRoomMemberList(int rid, Action<List<ChatUserInfo>> callback, Action<NubboResError>? onError) =>
        Post<GetRoomMemberListReq, GetRoomMemberListRes>("get_room_member_list", new() { roomId = rid },
            res => callback([.. res?.members ?? []]), onError);

    public static void GetMessageList(int rid, int lastMessageId, Action<List<Message>> callback, Action<NubboResError>? onError) =>
        Post<GetMessageListReq, GetMessageListRes>("get_message_list", new() { roomId = rid, lastMessageId = lastMessageId },
            res => callback([.. res?.messages ?? []]), onError);

    [Spare]
    public static void SendTextMessage(int rid, string msg, int msgType, Action<List<Message>> callback, Action<NubboResError>? onError) =>
        Post<SendTextMessageReq, SendTextMessageRes>("send_text_message", new() { roomId = rid, data = msg, messageType = msgType },
            res => callback([.. res?.messages ?? []]), onError);

    /// <summary>
    /// The callback gets true for any result but 0, and false for 0 or an answer without a payload.
    /// A refusal goes to onError alone.
    /// </summary>
    public static void ReportMessage(int roomId, int messageId, string comment, Action<bool> callback, Action<NubboResError>? onError) =>
        Post<ReportMessageReq, ReportMessageRes>("report_message", new() { roomId = roomId, messageId = messageId, comment = comment },
            res => callback(res is { result: not 0 }), onError);

    /// <summary>
    /// The IRoomRes constraint lets one lambda take the room out of different answer types.
    /// </summary>
    static void PostRoom<Req, Res>(string call, Req request, Action<ChatRoom?> callback, Action<NubboResError>? onError)
        where Res : IRoomRes =>
        Post<Req, Res>(call, request, res => callback(res?.room), onError);

    /// <summary>
    /// The typed two-parameter lambda selects the payload overload of NubboDataAPI.Post. The call
    /// it returns is dropped, so chat callers can't cancel or wait for it; without onError a
    /// refusal passes them silently.
    /// </summary>
    static void Post<Req, Res>(string call, Req? request, Action<Res?> onSuccess, Action<NubboResError>? onError) =>
        NubboDataAPI.Post(GetApiUrl("/api/chat/" + call), request, onSuccess, (NubboResError error, Res? _) => onError?.Invoke(error));
}
