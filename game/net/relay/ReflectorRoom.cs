using System.Text.Json.Nodes;

namespace Zephan.Reflector;

/// <summary>One room on the relay: knows whether we are in, returns by itself after a lost line, and sends only from inside.</summary>
public class ReflectorRoom : IDisposable
{
    /// <summary>From a join until a leave, answered or not: a new line joins again.</summary>
    bool wantsIn;

    public ReflectorRoom(string id) : this(id, ReflectorConnector.Instance.CreateDefaultConnection()) { }

    public ReflectorRoom(string id, ReflectorConnection con)
    {
        (RoomId, Connection) = (id, con);
        con.OnConnected += OnConnected;
        con.OnLineLost += LineLost;
        con.OnJoinRoom += OnJoinRoom;
        con.OnLeaveRoom += OnLeaveRoom;
        con.OnMemberJoinRoom += OnMemberJoinRoom;
        con.OnMemberLeaveRoom += OnMemberLeaveRoom;
    }

    public bool HasJoinedRoom { get; private set; }
    public string RoomId { get; }
    public ReflectorConnection Connection { get; }

    public Action<JsonNode?>? OnJoin { get; set; }
    public Action<string, JsonNode?>? OnMemberJoin { get; set; }
    public Action<JsonNode?>? OnLeave { get; set; }
    public Action<string, JsonNode?>? OnMemberLeave { get; set; }

    /// <summary>We were in, and the line is gone. Nothing is sent or heard until <see cref="OnJoin"/> tells of the return.</summary>
    public Action? OnLineLost { get; set; }

    static IReflectorConfig Config => DefaultContainer.Resolve<IReflectorConfig>();

    /// <summary>From here on the room hears nothing more; it doesn't leave.</summary>
    public virtual void Dispose()
    {
        Connection.OnConnected -= OnConnected;
        Connection.OnLineLost -= LineLost;
        Connection.OnJoinRoom -= OnJoinRoom;
        Connection.OnLeaveRoom -= OnLeaveRoom;
        Connection.OnMemberJoinRoom -= OnMemberJoinRoom;
        Connection.OnMemberLeaveRoom -= OnMemberLeaveRoom;
        GC.SuppressFinalize(this);
    }

    public virtual void Join() => Join(Config.GetJoinRoomRedirectUrl(RoomId));

    public virtual void Leave(Action? ackCallback) => Leave(Config.GetLeaveRoomRedirectUrl(RoomId), ackCallback);

    protected void Join(string redirectUrl)
    {
        (HasJoinedRoom, wantsIn) = (false, true);
        Connection.JoinRoom(RoomId, redirectUrl);
    }

    protected void Leave(string redirectUrl, Action? ackCallback)
    {
        wantsIn = false;
        Connection.LeaveRoom(RoomId, redirectUrl, ackCallback);
    }

    bool IsInside => RoomId.Length > 0 && HasJoinedRoom;

    public void EmitServer(string redirUrl, JsonNode payload)
    {
        if (IsInside) Connection.EmitServer(RoomId, redirUrl, payload);
    }

    public void EmitBroadcast(string eventName, JsonNode payload)
    {
        if (IsInside) Connection.EmitBroadcast(RoomId, eventName, payload);
    }

    public void SetSharedStorage(string eventName, string key, string value)
    {
        if (IsInside) Connection.SetSharedStorage(RoomId, eventName, key, value);
    }

    public void GetSharedStorage(string eventName, string key)
    {
        if (IsInside) Connection.GetSharedStorage(RoomId, eventName, key);
    }

    void OnConnected()
    {
        if (wantsIn) Join();
    }

    void LineLost()
    {
        if (!HasJoinedRoom) return;
        HasJoinedRoom = false;
        OnLineLost?.Invoke();
    }

    void OnJoinRoom(JsonNode? payload)
    {
        if (!IsCurrentRoom(payload)) return;
        HasJoinedRoom = true;
        OnJoin?.Invoke(payload);
    }

    void OnLeaveRoom(JsonNode? payload)
    {
        if (!IsCurrentRoom(payload)) return;
        // while a join is on its way, this answers an earlier leave
        if (HasJoinedRoom) wantsIn = false;
        HasJoinedRoom = false;
        OnLeave?.Invoke(payload);
    }

    void OnMemberJoinRoom(string uuid, JsonNode? payload)
    {
        if (IsCurrentRoom(payload)) OnMemberJoin?.Invoke(uuid, payload);
    }

    void OnMemberLeaveRoom(string uuid, JsonNode? payload)
    {
        if (IsCurrentRoom(payload)) OnMemberLeave?.Invoke(uuid, payload);
    }

    static string GetRoomIdFromPayload(JsonNode? payload) => JsonUtility.Text(payload, "room_id") ?? "";

    bool IsCurrentRoom(JsonNode? payload) => RoomId.Length > 0 && GetRoomIdFromPayload(payload) == RoomId;
}
