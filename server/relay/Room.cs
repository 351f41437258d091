namespace Server;

/// A room on the relay. It outlives its members' lines: who returns after a cut finds the shared values again.
public sealed class Room(string id, World world)
{
    /// A member shares one.
    const int MostShared = 100;

    readonly Dictionary<string, Line> members = [];
    readonly Dictionary<string, (string From, string Value)> shared = [];

    public string Id => id;

    /// The uuids of those who are here.
    public IEnumerable<string> Members => members.Keys;

    /// The next tick of a battle that is fought here.
    internal IDisposable? Beat { get; set; }

    /// Since when no tick has come, or none could be saved, of which whoever is here is told.
    internal DateTimeOffset? StandsSince { get; set; }

    /// Says something to everybody, or to the members named, as if it came from one of them. They hear it when the call is done.
    public void Tell(string name, string from, string payload, IEnumerable<string>? to = null)
    {
        var text = Message(from, payload);
        foreach (var uuid in to ?? members.Keys)
        {
            if (members.TryGetValue(uuid, out var line)) world.Afterwards(() => line.Emit(name, text));
        }
    }

    /// Tells everybody that a fellow has joined, as if she had come on a line of her own.
    public void Introduce(int fellowId, object welcome) =>
        Tell("response:room_join_result", FormattableString.Invariant($"fellow-{fellowId}"), Result(welcome));

    internal static string Message(string from, string payload) => WireText.Write(new { from_uuid = from, payload });

    internal bool Holds(string uuid, Line line) => members.GetValueOrDefault(uuid) == line;

    internal void Enter(string uuid, Line line, Welcome welcome)
    {
        members[uuid] = line;
        Tell("response:room_join_result", uuid, Result(welcome.ForCaller), [uuid]);
        Tell("response:room_join_result", uuid, Result(welcome.ForOthers), members.Keys.Where(m => m != uuid));
    }

    internal void Leave(string uuid)
    {
        if (!members.ContainsKey(uuid)) return;
        Tell("response:room_leave_result", uuid, Result(null));
        members.Remove(uuid);
    }

    /// Only who still speaks through this line is gone: who came back through another one stays.
    internal void Lose(Line line)
    {
        foreach (var uuid in members.Where(m => m.Value == line).Select(m => m.Key).ToArray())
        {
            members.Remove(uuid);
            foreach (var other in members.Values) other.Emit("disconnect_member", WireText.Write(new { uuid }));
        }
    }

    internal void Share(string key, string from, string value, string changeEvent)
    {
        Require.That(shared.Count < MostShared || shared.ContainsKey(key));
        shared[key] = (from, value);
        Tell(changeEvent, from, Value(value));
    }

    internal void TellShared(string key, string to, string name)
    {
        if (shared.TryGetValue(key, out var entry)) Tell(name, entry.From, Value(entry.Value), [to]);
    }

    static string Value(string value) => WireText.Write(new { value });

    string Result(object? payload) => payload == null
        ? WireText.Write(new { room_id = id })
        : WireText.Write(new { room_id = id, payload = WireText.Write(payload) });
}
