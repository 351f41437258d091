/*
 * Keeps the rooms the player knows and sends the chat requests once the relay is open. A request
 * passes through CheckAndReconnect to ChatAPI, and its answer goes to the caller's callback, in
 * several cases with a change to roomMap; the short overloads pass a callback that tells the
 * listeners. A room has to be registered, by RegisterRoom or by the answer to a list, create or
 * join request, before it can be entered or its history fetched. Entering, hearing and speaking
 * work on the same roomMap, and EnteredRoomId names the room whose messages are let in.
 */
using System.Collections;
using Engine;
using Zephan.Http;
using Zephan.Reflector;

namespace Zephan.Chat;

/// <summary>The player's chat rooms: lists and histories come from the game server, the talk itself goes over the relay.</summary>
public sealed partial class InGameChat : Component
{
    /// <summary>
    /// Registered rooms by id. EnterRoom, Hear and GetMessageList look here first and do nothing
    /// for an id that is absent.
    /// </summary>
    readonly Dictionary<int, RoomDetail> roomMap = [];
    readonly List<BaseRoomListener> roomListeners = [];
    readonly List<BaseMessageListener> messageListeners = [];

    public IReadOnlyDictionary<int, RoomDetail> RoomMap => roomMap;

    /// <summary>The relay to open when there is none; set before the first call.</summary>
    public string ReflectorUrl { get; set; } = "";

    /// <summary>0 for none.</summary>
    public int EnteredRoomId { get; private set; }

    /// <summary>
    /// Built anew at each read. A room that is still being entered has a ReflectorRoom but hasn't
    /// joined, so it's left out.
    /// </summary>
    public List<ChatRoom> EnteredRoomList =>
        [.. roomMap.Values.Where(room => room.ReflectorRoom is { HasJoinedRoom: true }).Select(room => room.RoomData)];

    /// <summary>Runs the callback as soon as the relay is open; at once when it is.</summary>
    public void CheckAndReconnect(Action<ReflectorConnection> callback)
    {
        Run(Steps());
        IEnumerator Steps()
        {
            var connector = ReflectorConnector.Instance;
            if (!connector.IsOpen()) connector.Open(ReflectorUrl);
            // There is no limit to the tries: the callback stays pending until the relay opens or
            // the routine is stopped, as HangUp does. The onError of a request isn't told of this
            // wait, since ChatAPI is called only afterwards.
            while (!connector.IsOpen())
            {
                // it gives up without a list of certificates: ask again, but not every frame
                yield return connector.HasRelay ? null : Wait.Seconds(1);
                connector.Open(ReflectorUrl);
            }
            callback(connector.CreateDefaultConnection());
        }
    }

    /// <summary>
    /// A known room keeps its RoomDetail, and with it the messages, members and relay room; only
    /// RoomData is replaced. Null is passed over because an answer may come without a room.
    /// </summary>
    public void RegisterRoom(ChatRoom? room)
    {
        if (room == null) return;
        if (roomMap.TryGetValue(room.roomId, out var known)) known.RoomData = room;
        else roomMap[room.roomId] = new RoomDetail(room);
    }

    /// <summary>
    /// Drop also leaves the relay room if there is one, and sets EnteredRoomId to 0 if this was the
    /// entered room. The messages heard go with the RoomDetail.
    /// </summary>
    public void UnregisterRoom(ChatRoom? room)
    {
        if (room != null && roomMap.Remove(room.roomId, out var known)) Drop(known);
    }

    public void GetRoomList(Action<List<ChatRoom>> callback,
        Action<NubboResError>? onError) => CheckAndReconnect(_ => ChatAPI.GetRoomList(rooms =>
    {
        // Registered before the callback runs, so the callback can enter any of them. Rooms that
        // the answer lacks stay registered.
        rooms.ForEach(RegisterRoom);
        callback(rooms);
    }, onError));

    /// <summary>
    /// The answer only goes to the callback: roomMap isn't changed, so a room learned of here can't
    /// be entered yet.
    /// </summary>
    public void GetRoomInfo(int roomId, Action<ChatRoom?> callback, Action<NubboResError>? onError) =>
        CheckAndReconnect(_ => ChatAPI.GetRoomInfo(roomId, callback, onError));

    /// <summary>
    /// The joined delegates run in order, so the room is registered by the time the callback gets
    /// it and may call EnterRoom.
    /// </summary>
    public void CreateRoom(string roomName, Action<ChatRoom?> callback, int roomType, Action<NubboResError>? onError) =>
        CheckAndReconnect(_ => ChatAPI.CreateRoom(roomType, roomName, RegisterRoom + callback, onError));

    public void RemoveRoom(int roomId, Action<ChatRoom?> callback, Action<NubboResError>? onError) =>
        CheckAndReconnect(_ => ChatAPI.RemoveRoom(roomId, UnregisterRoom + callback, onError));

    public void JoinRoom(int roomId, Action<ChatRoom?> callback, Action<NubboResError>? onError) =>
        CheckAndReconnect(_ => ChatAPI.JoinRoom(roomId, RegisterRoom + callback, onError));

    /// <summary>
    /// The room is dropped before the callback runs, so RoomMap no longer has it then. An answer
    /// without a room drops nothing.
    /// </summary>
    public void LeaveRoom(int roomId, Action<ChatRoom?> callback, Action<NubboResError>? onError) =>
        CheckAndReconnect(_ => ChatAPI.LeaveRoom(roomId, UnregisterRoom + callback, onError));

    public void GetRoomMemberList(int roomId, Action<int, List<ChatUserInfo>> callback, Action<NubboResError>? onError) =>
        CheckAndReconnect(_ => ChatAPI.GetRoomMemberList(roomId, members =>
        {
            callback(roomId, members);
            // Looked up only now, as the room may have been unregistered while the request ran.
            // The callback has had the members either way.
            if (roomMap.TryGetValue(roomId, out var room)) room.MemberList = members;
        }, onError));

    public void GetMessageList(int roomId, Action<int, List<Message>> callback, Action<NubboResError>? onError) => CheckAndReconnect(_ =>
    {
        // For an unregistered room neither callback is called.
        if (!roomMap.TryGetValue(roomId, out var room)) return;
        // The list is in order of arrival, so its last entry needn't have the highest id: if 12 is
        // heard over the relay before the history brings 10 and 11, the list ends in 11 but 12 is
        // sent. Max fails on an empty list, hence the 0.
        var last = room.MessageList.Count == 0 ? 0 : room.MessageList.Max(message => message.messageId);
        ChatAPI.GetMessageList(roomId, last, messages =>
        {
            // Passes over what the relay brought meanwhile. The callback then gets the whole list,
            // also when nothing was new, whereas Hear calls back only for a new message.
            room.Add(messages);
            callback(roomId, room.MessageList);
        }, onError);
    });

    public void ReportMessage(int roomId, int messageId, string comment, Action<bool> onSuccess, Action<NubboResError>? onError) =>
        CheckAndReconnect(_ => ChatAPI.ReportMessage(roomId, messageId, comment, onSuccess, onError));

    // The short forms tell the listeners, and let errors go.
    public void GetRoomList() => GetRoomList(rooms => Tell(listener => listener.OnGetRoomList(rooms)), null);
    public void GetRoomInfo(int roomId) => GetRoomInfo(roomId, room => Tell(listener => listener.OnGetRoomInfo(room)), null);
    public void CreateRoom(string roomName, int roomType) =>
        CreateRoom(roomName, room => Tell(listener => listener.OnCreateRoom(room)), roomType, null);
    public void RemoveRoom(int roomId) => RemoveRoom(roomId, room => Tell(listener => listener.OnRemoveRoom(room)), null);
    public void JoinRoom(int roomId) => JoinRoom(roomId, room => Tell(listener => listener.OnJoinRoom(room)), null);
    public void LeaveRoom(int roomId) => LeaveRoom(roomId, room => Tell(listener => listener.OnLeaveRoom(room)), null);
    public void GetRoomMemberList(int roomId) =>
        GetRoomMemberList(roomId, (id, members) => Tell(listener => listener.OnGetRoomMemberList(id, members)), null);
    public void GetMessageList(int roomId) => GetMessageList(roomId, TellMessages, null);
    public void ReportMessage(int roomId, int messageId, string comment) =>
        ReportMessage(roomId, messageId, comment, result => TellMessage(listener => listener.OnReportMessage(result)), null);

    [Spare] public void AddRoomListener(BaseRoomListener listener) => Add(roomListeners, listener);
    public void AddMessageListener(BaseMessageListener listener) => Add(messageListeners, listener);
    [Spare] public void RemoveRoomListener(BaseRoomListener listener) => roomListeners.Remove(listener);
    [Spare] public void RemoveMessageListener(BaseMessageListener listener) => messageListeners.Remove(listener);

    void Add<T>(List<T> listeners, T listener) where T : BaseListener
    {
        if (listeners.Contains(listener)) return;
        // Loaded before it's listed, so a listener knows its chat when it's first told something.
        listener.Load(this);
        listeners.Add(listener);
    }

    /// <summary>
    /// Works on a copy, so a listener may add or remove listeners while it's being told. Who is
    /// alive is settled before the first one is told.
    /// </summary>
    void Tell(Action<BaseRoomListener> tell) => roomListeners.ToArray().Where(listener => listener.IsAlive()).ToList().ForEach(tell);
    void TellMessage(Action<BaseMessageListener> tell) =>
        messageListeners.ToArray().Where(listener => listener.IsAlive()).ToList().ForEach(tell);
    void TellMessages(int roomId, List<Message> messages) => TellMessage(listener => listener.OnGetMessageList(roomId, messages));

    protected override void OnDestroyed()
    {
        foreach (var room in roomMap.Values)
        {
            // Hear is detached under the event name it was attached with in EnterRoom, so that a
            // connection which lives on can't call into a destroyed chat.
            room.ReflectorRoom?.Connection.Detach(Config.GetReflectorReplyEventName(), Hear);
            room.ReflectorRoom?.Dispose();
        }
    }
}
