/*
 * Builds the requests that go to the relay and hands them to the line as JSON text. Every request
 * starts in CreateRequest with time, uuid and room; Redirected adds what a call on to the game
 * server needs, and EmitByType sends it. Payloads are texts inside that JSON, so the overloads
 * that take a JsonNode turn it into a string first. Leaving a room also keeps a token until the
 * acknowledgement or the timer settles it.
 */
using System.Text.Json.Nodes;
using Engine;
using Zephan.Http;

namespace Zephan.Reflector;

public sealed partial class ReflectorConnection
{
    public enum EmitType
    {
        /// <summary>
        /// The member's name itself goes out as the event name, through ToString in EmitByType.
        /// Renaming one changes what the relay hears; the numbers aren't sent.
        /// </summary>
        server = 0, broadcast = 1, unicast = 2, room_join = 3, room_leave = 4,
        set_shared_storage_in_room = 5, get_shared_storage_in_room = 6,
    }

    /// <summary>How long a leave waits for its acknowledgement before it counts as done.</summary>
    const float LeaveSeconds = 5;

    /// <summary>
    /// One token for each leave that is still unsettled. There is no lock: acknowledgements reach
    /// it through RelayLine on the main thread, and Close empties it so that late ones find
    /// nothing.
    /// </summary>
    readonly HashSet<object> pendingLeaves = [];

    /// <summary>
    /// The outer room_id stays null here, unlike in a leave; the room is named in the payload
    /// alone.
    /// </summary>
    public void JoinRoom(string roomId, string redirectUrl) =>
        EmitByType(EmitType.room_join, Redirected(null, RoomPayload(roomId), redirectUrl));

    /// <summary>
    /// The callback runs once: when the relay acknowledges, or when it has had time enough. Whoever closes the relay
    /// before that hears no more of it.
    /// </summary>
    public void LeaveRoom(string roomId, string redirectUrl, Action? ackCallback)
    {
        // Without an open line no acknowledgement could come, so the leave counts as done at once,
        // before this method returns.
        if (Socket is not { IsOpen: true })
        {
            ackCallback?.Invoke();
            return;
        }
        // A fresh object instead of the room's id keeps two leaves of the same room apart: each
        // settles its own callback.
        var leave = new object();
        pendingLeaves.Add(leave);
        void Done()
        {
            // Acknowledgement and timer both end here. Remove succeeds for the first of them, so
            // the second does nothing.
            if (pendingLeaves.Remove(leave)) ackCallback?.Invoke();
        }
        EmitByType(EmitType.room_leave, Done, Redirected(roomId, RoomPayload(roomId), redirectUrl));
        ZephanCoroutine.Process(Wait.Seconds(LeaveSeconds), Done);
    }

    /// <summary>
    /// An empty payload goes without the form's Content-Type header.
    /// </summary>
    public void EmitServer(string roomId, string redirectUrl, string payload) =>
        EmitByType(EmitType.server, Redirected(roomId, payload, redirectUrl, isForm: payload.Length > 0));

    public void EmitServer(string roomId, string redirectUrl, JsonNode payload) => EmitServer(roomId, redirectUrl, payload.ToJsonString());

    public void EmitBroadcast(string roomId, string castEventName, string payload)
    {
        var request = CreateRequest(roomId);
        request["payload"] = payload;
        request["cast_event_name"] = castEventName;
        EmitByType(EmitType.broadcast, request);
    }

    public void EmitBroadcast(string roomId, string castEventName, JsonNode payload) =>
        EmitBroadcast(roomId, castEventName, payload.ToJsonString());

    public void EmitUnicast(string roomId, IEnumerable<string> targetUuid, string castEventName, string payload)
    {
        var request = CreateRequest(roomId);
        request["payload"] = payload;
        request["cast_event_name"] = castEventName;
        // The receivers travel as one text: "a" and "b" become "a,b".
        request["target_uuid"] = string.Join(',', targetUuid);
        EmitByType(EmitType.unicast, request);
    }

    public void EmitUnicast(string roomId, IEnumerable<string> targetUuid, string castEventName, JsonNode payload) =>
        EmitUnicast(roomId, targetUuid, castEventName, payload.ToJsonString());

    public void SetSharedStorage(string roomId, string eventName, string key, string value)
    {
        var request = CreateRequest(roomId);
        request["on_change_event_name"] = eventName;
        // The event's name is put before the key, "hp" and "1" giving "hp1". GetSharedStorage
        // builds it the same way, so a value is found again only with the same pair.
        request["key"] = eventName + key;
        request["payload"] = value;
        request["cast_event_name"] = ListenerEventNameSetSharedStorage;
        EmitByType(EmitType.set_shared_storage_in_room, request);
    }

    public void GetSharedStorage(string roomId, string eventName, string key)
    {
        var request = CreateRequest(roomId);
        request["cast_event_name"] = eventName;
        request["key"] = eventName + key;
        request["payload"] = "";
        EmitByType(EmitType.get_shared_storage_in_room, request);
    }

    static string RoomPayload(string roomId) => new JsonObject { ["room_id"] = roomId }.ToJsonString();

    static JsonObject Redirected(string? roomId, string payload, string redirectUrl, bool isForm = false)
    {
        var request = CreateRequest(roomId);
        request["payload"] = payload;
        request["custom_headers"] = CreateCustomHeader(isForm);
        request["redirect_url"] = redirectUrl;
        return request;
    }

    static JsonObject CreateRequest(string? roomId) => new()
    {
        ["request_timestamp"] = GetCurrentTimestamp(),
        ["uuid"] = OwnUuid,
        ["room_id"] = roomId,
    };

    /// <summary>
    /// Session and uuid are read when the request is built, so they are those of that moment.
    /// </summary>
    static JsonObject CreateCustomHeader(bool isForm)
    {
        var headers = new JsonObject
        {
            ["Accept"] = "application/json",
            ["Cookie"] = $"PHPSESSID={NubboUserInfo.SessionId}",
            ["User-Agent"] = UserAgent.GetUserAgent(),
            ["Uuid"] = OwnUuid,
        };
        if (isForm) headers["Content-Type"] = "application/x-www-form-urlencoded; charset=UTF-8";
        return headers;
    }

    void EmitByType(EmitType type, JsonObject request) => EmitByType(type, null, request);

    /// <summary>
    /// Without a line the request is dropped silently; with one that is down, RelayLine logs it and
    /// drops it. Nothing is queued for later.
    /// </summary>
    void EmitByType(EmitType type, Action? ackCallback, JsonObject request) =>
        Socket?.Emit(type.ToString(), request.ToJsonString(), ackCallback);
}
