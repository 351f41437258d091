using System.Globalization;
using System.Text.Json.Nodes;
using Engine;
using HarkinGameLib.KeywordFilter;
using Zephan.Reflector;

namespace Zephan.Chat;

/// <summary>Entering a room, hearing and speaking. One room is entered at a time.</summary>
public sealed partial class InGameChat
{
    Action<int, List<Message>>? onGetMessage;

    static IChatConfig Config => DefaultContainer.Resolve<IChatConfig>();

    public void EnterRoom(int roomId) => EnterRoom(roomId, room => Tell(listener => listener.OnEnterRoom(room)), TellMessages);

    /// <summary>Nothing happens for a room that isn't registered.</summary>
    public void EnterRoom(int roomId, Action<ChatRoom>? callbackEnter, Action<int, List<Message>>? callbackGetMessage)
    {
        if (!roomMap.TryGetValue(roomId, out var room)) return;
        CheckAndReconnect(connection =>
        {
            (onGetMessage, EnteredRoomId) = (callbackGetMessage, 0);
            // a new one each time, so that the answer to an earlier leave can't be taken for this visit's
            room.ReflectorRoom?.Dispose();
            room.ReflectorRoom = new ReflectorRoom(Config.GetReflectorRoomId(roomId), connection);
            // only the latest room comes back as the entered one after a lost line
            foreach (var other in roomMap.Values) if (other.ReflectorRoom is { } earlier) earlier.OnJoin = null;
            // what was said meanwhile comes with the history
            room.ReflectorRoom.OnJoin = _ =>
            {
                EnteredRoomId = roomId;
                callbackEnter?.Invoke(room.RoomData);
                GetMessageList(roomId);
            };
            room.ReflectorRoom.Connection.Attach(Config.GetReflectorReplyEventName(), Hear);
            room.ReflectorRoom.Join();
        });
    }

    public void ExitRoom(int roomId)
    {
        onGetMessage = null;
        ExitRoom(roomId, room => Tell(listener => listener.OnExitRoom(room)));
    }

    /// <summary>The callback gets the room that was left, or nothing when there was none to leave.</summary>
    public void ExitRoom(int roomId, Action<ChatRoom?>? callbackExit)
    {
        if (!ReflectorConnector.Instance.IsOpen() || !roomMap.TryGetValue(roomId, out var room)
            || room.ReflectorRoom is not { HasJoinedRoom: true } left)
        {
            callbackExit?.Invoke(null);
            return;
        }
        left.Leave(() =>
        {
            // the same room, or another, may have been entered while the relay was answering
            if (room.ReflectorRoom != left)
            {
                callbackExit?.Invoke(null);
                return;
            }
            if (EnteredRoomId == roomId) EnteredRoomId = 0;
            left.Dispose();
            room.ReflectorRoom = null;
            callbackExit?.Invoke(room.RoomData);
        });
    }

    /// <summary>Leaves every room at once, also one that is only being entered or that a lost line would return to.</summary>
    public void ExitRooms()
    {
        foreach (var room in roomMap.Values) Drop(room);
    }

    /// <summary>Also gives up the calls that wait for the relay, which would open it again, and forgets what was heard.</summary>
    public void HangUp()
    {
        StopRoutines();
        ExitRooms();
        roomMap.Clear();
    }

    void Drop(RoomDetail room)
    {
        if (room.ReflectorRoom is not { } left) return;
        if (left.Connection.Socket != null && ReflectorConnector.Instance.IsOpen()) left.Leave(null);
        left.Dispose();
        room.ReflectorRoom = null;
        if (EnteredRoomId == room.RoomData.roomId) EnteredRoomId = 0;
    }

    public void SendTextMessageToReflector(int roomId, string text, int messageType) =>
        SendTextMessageToReflector(roomId, text, messageType, result => TellMessage(listener => listener.OnMessageFilterResult(result)));

    /// <summary>The message comes back to everybody, the sender included: nothing is shown before.</summary>
    public void SendTextMessageToReflector(int roomId, string text, int messageType, Action<Result>? onMessageFilterResult)
    {
        if (roomId != EnteredRoomId) return;
        CheckAndReconnect(_ =>
        {
            if (!roomMap.TryGetValue(roomId, out var room) || room.ReflectorRoom is not { HasJoinedRoom: true }) return;
            DefaultContainer.Resolve<IKeywordFilter>().Filter(text, result =>
            {
                onMessageFilterResult?.Invoke(result);
                if (result is Result.BLACK or Result.ERROR) return;
                room.ReflectorRoom?.EmitServer(Config.GetSendMessageUrlForReflector(), new JsonObject
                {
                    ["roomId"] = roomId,
                    ["messageType"] = messageType,
                    ["data"] = text,
                    ["status"] = (int)result,
                });
            });
        });
    }

    void Hear(string? text)
    {
        if (text == null) return;
        Message? message;
        try { message = ReadMessage(JsonUtility.ResponseToJson(text, out _)); }
        catch (Exception exception) when (JsonUtility.IsMalformed(exception))
        {
            Log.Warning($"unreadable chat message: {exception.Message}");
            return;
        }
        if (message == null || message.roomId != EnteredRoomId || !roomMap.TryGetValue(message.roomId, out var room)) return;
        if (room.Add([message])) onGetMessage?.Invoke(message.roomId, room.MessageList);
    }

    static Message? ReadMessage(JsonNode? json) => json == null ? null : new Message
    {
        messageId = Number(json, "messageId"),
        roomId = Number(json, "roomId"),
        userId = Number(json, "userId"),
        userName = JsonUtility.Text(json, "userName"),
        data = JsonUtility.Text(json, "data"),
        messageType = Number(json, "messageType"),
        parameter = JsonUtility.Text(json, "parameter"),
        status = Number(json, "status"),
        reportedCount = Number(json, "reportedCount"),
        createdTime = Time(json, "createdTime"),
    };

    static int Number(JsonNode json, string field) => json[field]?.GetValue<int>() ?? 0;

    static DateTime Time(JsonNode json, string field) =>
        DateTime.TryParse(JsonUtility.Text(json, field), CultureInfo.InvariantCulture, out var time) ? time : default;
}
