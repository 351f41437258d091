/*
 * Keeps what is owed to players as one list in the shared drawer, sorted by time. `Appoint`
 * serialises an appointment beside its type's name, inserts it in its place and, once the call is
 * saved, tells the secretary the time; `Read` turns an entry back into its record. `Appointed` and
 * `Cancel` touch only the caller's entries of exactly the asked type. `Redate` works on the saved
 * bytes instead.
 */
using System.Collections.Frozen;
using System.Text;
using System.Text.Json;

namespace Server;

/// All appointments that are still to be kept, the earliest first.
sealed class Agenda
{
    public sealed record Entry(DateTime At, int UserId, string Kind, string Members)
    {
        public DateTime Made { get; init; }

        /// Null for a kind that only another build knows; it waits for that one.
        public Type? Type => Kinds.GetValueOrDefault(Kind);

        /// <summary>
        /// Needs a known `Type`, so check that first, as `Redate` and `Is` do.
        /// </summary>
        public Appointment Read() => (Appointment)JsonSerializer.Deserialize(Members, Type!)!;
    }

    /// <summary>
    /// Entries are saved under the full name: renaming or moving a record leaves its waiting
    /// entries without a type.
    /// </summary>
    static readonly FrozenDictionary<string, Type> Kinds = Marked.KindsOf<Appointment>().ToFrozenDictionary(kind => kind.FullName!);

    public List<Entry> Entries { get; set; } = [];

    /// <summary>
    /// Entries of an unknown kind are passed over, so they don't hold up later ones.
    /// </summary>
    public Entry? Next => Entries.Find(entry => entry.Type != null);

    /// Whoever promised something on a clock that was ahead keeps it as soon after now.
    public static byte[] Redate(byte[] part, DateTime now)
    {
        var agenda = PartForm.Read<Agenda>(part, out _);
        // Sorted anew, since a moved entry may now come before one that stayed.
        agenda.Entries = [.. agenda.Entries.Select(Moved).OrderBy(entry => entry.At)];
        return PartForm.Write(agenda, typeof(Agenda));

        // Made on the 10th at 12:00 for 15:00, with now the 5th at 08:00, an entry moves to 11:00
        // on the 5th.
        Entry Moved(Entry entry) => entry.Made <= now || entry.Type == null || entry.Read().IsOfItsHour ? entry : entry with
        {
            At = now + (entry.At - entry.Made),
            Made = now,
            Members = Redating.Redate(Encoding.UTF8.GetBytes(entry.Members), now) is { } members
                ? Encoding.UTF8.GetString(members)
                : entry.Members,
        };
    }
}

static class AgendaOfCall
{
    extension(Call call)
    {
        public void Appoint(TimeSpan after, Appointment appointment) => call.Appoint(call.Now.DateTime + after, appointment);

        public void Appoint(DateTime at, Appointment appointment)
        {
            var (entries, kind) = (call.World.Shared<Agenda>().Entries, appointment.GetType());
            var entry = new Agenda.Entry(at, call.UserId, kind.FullName!, JsonSerializer.Serialize(appointment, kind))
            { Made = call.Now.DateTime };
            // Goes behind entries of the same time; if none is as early, -1 + 1 puts it first.
            entries.Insert(entries.FindLastIndex(other => other.At <= at) + 1, entry);
            call.World.Afterwards(() => call.Server.Secretary.Expect(at));
        }

        /// The caller's waiting appointments of one kind.
        public IEnumerable<(DateTime At, T Appointment)> Appointed<T>() where T : Appointment =>
            [.. call.World.Shared<Agenda>().Entries.Where(entry => Is<T>(call, entry)).Select(entry => (entry.At, (T)entry.Read()))];

        public void Cancel<T>(Func<T, bool> which) where T : Appointment =>
            call.World.Shared<Agenda>().Entries.RemoveAll(entry => Is<T>(call, entry) && which((T)entry.Read()));
    }

    static bool Is<T>(Call call, Agenda.Entry entry) => entry.UserId == call.UserId && entry.Type == typeof(T);
}
