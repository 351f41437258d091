using System.Text.Json;

namespace Server;

/// Rooms in which clients talk to each other, and through which they call functions whose results all members hear.
public sealed class Relay
{
    const string NotJoined = "E_NOT_JOINED_ROOM", Malformed = "E_INVALID_MESSAGE_FORMAT";

    readonly LocalServer server;
    readonly Dictionary<string, Room> rooms = [];

    internal Relay(LocalServer server) => this.server = server;

    /// Any name will do, but only a room that somebody has been let into is kept.
    public Room Room(string id) => rooms.GetValueOrDefault(id) ?? new Room(id, server.World);

    internal void Hear(Line line, string name, string text)
    {
        var from = "";
        try
        {
            var request = (RelayRequest?)WireText.Read(text, typeof(RelayRequest)) ?? throw new FormatException("Nothing was asked");
            from = request.Uuid ?? "";
            Answer(line, name, request, from);
        }
        catch (Refusal refusal)
        {
            Refuse(line, from, refusal);
        }
        catch (SessionOver over)
        {
            Refuse(line, from, new(50000, over.Message));
        }
        catch (Exception wrong) when (wrong is FormatException or JsonException)
        {
            Complain(line, from, Malformed);
        }
        catch (Exception fault)
        {
            server.Options.Log($"{name} failed: {fault}");
            Refuse(line, from, Refusal.Fault);
        }
    }

    internal void Lose(Line line) => server.World.Run(() =>
    {
        foreach (var room in rooms.Values) room.Lose(line);
    });

    void Answer(Line line, string name, RelayRequest request, string from)
    {
        if (name is "room_join" or "room_leave" or "server")
        {
            var redirect = Redirect.Read(request.RedirectUrl);
            if (server.Trouble.For(redirect.Path) is { Kind: MishapKind.Refused } mishap) throw mishap.ToRefusal();
            // whoever speaks under a name hears what is meant for it
            if (server.Sessions.Find(request.SessionId) is not { } session || session.Uuid != from) throw new SessionOver();
            if (CallBook.For(redirect.Path, server.Options) is not { } entry)
            {
                server.Options.Log($"No function answers {redirect.Path}");
                throw Refusal.Fault;
            }
            server.Secretary.KeepDue();
            server.World.Run(() => Forward(line, name, request, session, redirect, entry), entry.Changes);
        }
        else server.World.Run(() => Pass(line, name, request, from));
    }

    /// Runs the function that the client names. Only one that says welcome lets the player into the room.
    void Forward(Line line, string name, RelayRequest request, Session session, Redirect redirect, CallBook.Entry entry)
    {
        var room = Room(request.RoomId ?? NameIn(request.Payload));
        if (name == "server" && !Holds(room, line, session.Uuid)) return;
        var call = new Call(server, redirect.Path, session, session.Uuid) { Room = room, Query = redirect.Query };
        entry.Run(call, type => WireText.Read(request.Payload ?? "null", type));
        if (name == "room_join")
        {
            room.Enter(session.Uuid, line, call.Welcome.OrRefuse());
            rooms[room.Id] = room;
        }
        if (name == "room_leave") room.Leave(session.Uuid);
    }

    void Pass(Line line, string name, RelayRequest request, string from)
    {
        var room = Room(request.RoomId ?? "");
        if (!Holds(room, line, from)) return;
        var payload = request.Payload ?? "";
        switch (name)
        {
            case "broadcast":
                room.Tell(MembersEvent(request.CastEvent), from, payload);
                break;
            case "unicast":
                room.Tell(MembersEvent(request.CastEvent), from, payload, request.Targets?.Split(','));
                break;
            case "set_shared_storage_in_room":
                room.Share(Named(request.Key), from, payload, MembersEvent(request.ChangeEvent));
                break;
            case "get_shared_storage_in_room":
                room.TellShared(Named(request.Key), from, MembersEvent(request.CastEvent));
                break;
            default:
                throw new FormatException($"\"{name}\" is no request");
        }
    }

    /// Who wants in is nowhere yet and names the room in the payload. The address has it too, but unescaped.
    static string NameIn(string? payload) => Named(((RelayRequest?)WireText.Read(payload ?? "null", typeof(RelayRequest)))?.RoomId);

    static string Named(string? name) => name ?? throw new FormatException("A name is missing");

    /// Clients take some events for the server's word, a chat's message or a battle's blow. No member may speak under their names.
    static string MembersEvent(string? name) =>
        Named(name).StartsWith("response:", StringComparison.Ordinal) || name is "cause_error" or "disconnect_member"
            ? throw new FormatException($"\"{name}\" is the server's own event")
            : name!;

    static bool Holds(Room room, Line line, string uuid)
    {
        if (room.Holds(uuid, line)) return true;
        Complain(line, uuid, NotJoined);
        return false;
    }

    static void Complain(Line line, string uuid, string message) =>
        line.Emit("cause_error", Server.Room.Message(uuid, WireText.Write(new { error_message = message })));

    static void Refuse(Line line, string uuid,
        Refusal refusal) => line.Emit("response:cause_app_error", Server.Room.Message(uuid, WireText.Write(new
        {
            domain = refusal.Domain,
            code = FormattableString.Invariant($"{refusal.Code}"),
            reason = refusal.Message,
            field = refusal.Field,
        })));
}
