/*
 * Turns the raw events of a RelayLine into typed ones. Open binds to a line and fills eventMap
 * with the standard handlers; from then on Dispatch looks up each event's name and calls its
 * handlers, which parse the text and raise the C# events. The relay tells a client of its own
 * actions and of other members' under the same name, so the sender's uuid decides which event is
 * raised. Close undoes the binding, and a later Open may bind again.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Engine;
using LumoCommon.Util;
using Zephan.Http;

namespace Zephan.Reflector;

/// <summary>One namespace of the relay: who listens to which event, and the requests that the relay understands.</summary>
public sealed partial class ReflectorConnection
{
    public const string ListenerEventNameConnect = "connect";
    public const string ListenerEventNameDump = "dump_message";
    public const string ListenerEventNameUnexpectedServerExeption = "cause_error";
    public const string ListenerEventNameServerExeption = "response:cause_app_error";
    public const string ListenerEventNameJoinRoom = "response:room_join_result";
    public const string ListenerEventNameLeaveRoom = "response:room_leave_result";
    public const string ListenerEventNameMemberDisconnect = "disconnect_member";
    /// <summary>
    /// SetSharedStorage sends this name along as cast_event_name. Open attaches nothing to it, so
    /// whoever wants the answer must call Attach.
    /// </summary>
    public const string ListenerEventNameSetSharedStorage = "reflector_response:set_shared_storage_in_room";

    /// <summary>
    /// Handlers by event name, in the order in which they run. A name whose last handler is
    /// detached is removed, so no list stays empty.
    /// </summary>
    readonly Dictionary<string, List<Action<string?>>> eventMap = [];

    /// <summary>
    /// Close empties eventMap but not the subscribers of these events: they remain through a new
    /// Open until they unsubscribe themselves.
    /// </summary>
    public event Action? OnConnected;

    /// <summary>What is sent from now until <see cref="OnConnected"/> is lost.</summary>
    public event Action? OnLineLost;

    public event Action<string?>? OnDump;
    public event Action<NubboResError>? OnLogicalExeption;
    public event Action<JsonNode?>? OnUnexpectedExeption;
    public event Action<JsonNode?>? OnJoinRoom;
    public event Action<string, JsonNode?>? OnMemberJoinRoom;
    public event Action<JsonNode?>? OnLeaveRoom;
    public event Action<string, JsonNode?>? OnMemberLeaveRoom;
    public event Action<JsonNode?>? OnDisconnect;
    public event Action<string, JsonNode?>? OnOtherUserDisconnect;

    public RelayLine? Socket { get; private set; }
    public string Namespace { get; private set; } = "";

    static string? OwnUuid => NubboUserInfo.UUID;

    public bool IsOpen() => Socket is { IsOpen: true };

    /// <summary>Binds to a line and begins again with the standard handlers only.</summary>
    internal void Open(string ns, RelayLine line)
    {
        // Lets go of an earlier line first; otherwise its events would go on arriving here beside
        // those of the new one.
        Close();
        (Namespace, Socket) = (ns, line);
        // Socket has to be set by now, since Attach ignores calls without one. A line that already
        // stands doesn't tell Connected again, so after binding to it ask IsOpen rather than wait
        // for OnConnected.
        Socket.Heard += Dispatch;
        Socket.Connected += Connected;
        Socket.Lost += Lost;
        Attach(ListenerEventNameConnect, _ => OnConnected?.Invoke());
        Attach(ListenerEventNameDump, text => OnDump?.Invoke(text));
        Attach(ListenerEventNameUnexpectedServerExeption, Own((payload) => OnUnexpectedExeption?.Invoke(payload)));
        // Own drops errors whose sender is another member or isn't named.
        Attach(ListenerEventNameServerExeption, Own(payload =>
        {
            if (payload != null) OnLogicalExeption?.Invoke(ReadError(payload));
        }));
        Attach(ListenerEventNameJoinRoom,
            OwnOrOther(payload => OnJoinRoom?.Invoke(payload), (uuid, payload) => OnMemberJoinRoom?.Invoke(uuid, payload)));
        Attach(ListenerEventNameLeaveRoom,
            OwnOrOther(payload => OnLeaveRoom?.Invoke(payload), (uuid, payload) => OnMemberLeaveRoom?.Invoke(uuid, payload)));
        Attach(ListenerEventNameMemberDisconnect, MemberLost);
    }

    public void Close()
    {
        if (Socket == null) return;
        Socket.Heard -= Dispatch;
        Socket.Connected -= Connected;
        Socket.Lost -= Lost;
        // Leaves still waiting are forgotten here, so their callbacks don't run when the timer
        // ends.
        pendingLeaves.Clear();
        eventMap.Clear();
        Socket = null;
    }

    /// <summary>A handler is held once for a name; attached again, it moves to the end. Without a line nothing is remembered.</summary>
    public void Attach(string eventName, Action<string?> handler)
    {
        if (Socket == null) return;
        if (!eventMap.TryGetValue(eventName, out var handlers)) eventMap[eventName] = handlers = [];
        // Delegates are equal when method and target are the same. A lambda written anew may count
        // as a different handler, so keep the instance that Detach will need.
        handlers.Remove(handler);
        handlers.Add(handler);
    }

    public void Detach(string eventName, Action<string?> handler)
    {
        if (!eventMap.TryGetValue(eventName, out var handlers)) return;
        handlers.Remove(handler);
        if (handlers.Count == 0) eventMap.Remove(eventName);
    }

    /// <summary>
    /// Goes through the map like an event of the relay, so handlers attached to "connect" run too.
    /// A lost line is told by OnLineLost alone.
    /// </summary>
    void Connected() => Dispatch(ListenerEventNameConnect, null);

    void Lost() => OnLineLost?.Invoke();

    void Dispatch(string name, string? text)
    {
        if (!eventMap.TryGetValue(name, out var handlers)) return;
        // The copy lets a handler attach, detach or close while the loop runs. One that is
        // detached meanwhile still gets this event.
        foreach (var handler in handlers.ToArray())
        {
            // Empty text becomes null, so handlers have one case to test. A handler that throws is
            // logged and the next still runs.
            try { handler(string.IsNullOrEmpty(text) ? null : text); }
            catch (Exception exception) { Log.Error($"relay event {name}", exception); }
        }
    }

    static Action<string?> Own(Action<JsonNode?> own) => OwnOrOther(own, static (_, _) => { });

    /// <summary>
    /// With own uuid "a", a message whose from_uuid is "a" goes to own and one from "b" to other.
    /// Without from_uuid the sender is "" and it goes to other. Missing or malformed text reaches
    /// neither.
    /// </summary>
    static Action<string?> OwnOrOther(Action<JsonNode?> own, Action<string, JsonNode?> other) => text =>
    {
        if (text == null || !TryRead(text, out var from, out var payload)) return;
        if (from.Length > 0 && from == OwnUuid) own(payload);
        else other(from, payload);
    };

    /// <summary>
    /// The text "null" parses to no node, and the NullReferenceException that follows counts as
    /// malformed too.
    /// </summary>
    static bool TryRead(string text, out string from, out JsonNode? payload)
    {
        try
        {
            payload = JsonUtility.ResponseToJson(text, out from);
            return true;
        }
        catch (Exception exception) when (JsonUtility.IsMalformed(exception))
        {
            (from, payload) = ("", null);
            return false;
        }
    }

    /// <summary>
    /// The code comes as text: "-3" gives -3, while "abc" or a missing field gives 0.
    /// </summary>
    static NubboResError ReadError(JsonNode payload) => new()
    {
        domain = JsonUtility.Text(payload, "domain"),
        code = int.TryParse(JsonUtility.Text(payload, "code"), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var code)
            ? code
            : 0,
        reason = JsonUtility.Text(payload, "reason"),
        field = JsonUtility.Text(payload, "field"),
    };

    /// <summary>
    /// Here the uuid stands at the top of the message, with no payload inside, so the listeners get
    /// the whole message. One without a uuid is ignored.
    /// </summary>
    void MemberLost(string? text)
    {
        if (text == null) return;
        JsonNode? message;
        string? uuid;
        try { uuid = JsonUtility.Text(message = JsonUtility.ResponseToJson(text), "uuid"); }
        catch (Exception exception) when (JsonUtility.IsMalformed(exception)) { return; }
        if (uuid == null) return;
        if (uuid == OwnUuid) OnDisconnect?.Invoke(message);
        else OnOtherUserDisconnect?.Invoke(uuid, message);
    }

    /// <summary>Milliseconds since 1970 by the clock on the wall, not by UTC: the relay expects it so.</summary>
    static long GetCurrentTimestamp() => (long)(DeviceClock.Now - new DateTime(1970, 1, 1)).TotalMilliseconds;
}
