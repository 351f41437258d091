using System.Buffers;
using Duzoru.Config.Common;
using Duzoru.Net.Common;

namespace Server;

/// All that the server remembers: a drawer for each player and one that they share.
/// One call at a time changes it. Players meet in guilds, rooms and battles, and a call takes microseconds: one gate for all spares
/// every feature the question which lock comes first.
public sealed class World : IDisposable
{
    /// The owner of the shared drawer.
    internal const int Nobody = 0;

    readonly Dictionary<int, Drawer> drawers = [];
    readonly HashSet<Drawer> touched = [];
    readonly List<Action> news = [];
    readonly ArrayBufferWriter<byte> roomToWrite = new();
    readonly Lock gate = new();
    readonly TownClock clock;
    readonly SaveShelf shelf;
    readonly AnswerBook answers;
    (string Change, byte[] Answer)? answered;

    /// What the running call goes on with in place of everything here.
    SaveFile? adopted;

    internal World(ServerOptions options, TownClock clock)
    {
        this.clock = clock;
        shelf = new SaveShelf(options);
        Save = shelf.Open();
        answers = new AnswerBook(Save);
        if (shelf.RestoredFrom is { } from) Run(() => Shared<Mending>().From = from, changes: true);
    }

    internal SaveFile Save { get; }

    /// A save of an older build hasn't noted it.
    internal LastChange LastChange => LastChange.In(adopted ?? Save) ?? new() { At = shelf.LastCopied, Machine = shelf.LastCopied };

    /// Set in tests: a call that only reads fails if it has changed something, for that could get lost, or be done twice.
    internal bool IsStrict { get; set; }

    /// What belongs to nobody alone: chat rooms, guilds, the list of players.
    public T Shared<T>() where T : class, new() => Touch(Nobody).Get<T>();

    /// Ids come from requests too: one that can't be a player's must not open another drawer.
    public Drawer Player(int userId) => Touch(Require.Within(userId, Nobody + 1, int.MaxValue, "コーチが見つかりません"));

    /// Runs one call. What it changed is on the disk, all of it, before anybody hears of it; a call that fails leaves no trace.
    internal T Run<T>(Func<T> call, bool changes)
    {
        lock (gate)
        {
            news.Clear();
            answered = null;
            T answer;
            try
            {
                answer = call();
                if (changes) Commit();
            }
            catch
            {
                foreach (var drawer in touched) drawer.Undo();
                touched.Clear();
                throw;
            }
            finally
            {
                if (adopted != null) drawers.Clear();
                adopted = null;
            }
            foreach (var tell in news.ToArray()) tell();
            if (IsStrict && !changes) RequireUnchanged();
            return answer;
        }
    }

    internal void Run(Action call, bool changes = false) => Run(() =>
    {
        call();
        return true;
    }, changes);

    /// A change that comes again is a client's second try after a lost answer: it gets the first answer and changes nothing.
    internal byte[] Once(string change, Func<byte[]> make) => answers.Find(change) ?? (answered = (change, make())).Value.Answer;

    /// For what may only be known once the call has succeeded and is saved.
    internal void Afterwards(Action tell) => news.Add(tell);

    /// Goes on with another save in place of everything here, once this call has succeeded. What was here stays among the copies.
    internal void Adopt(SaveFile other)
    {
        shelf.Copy(Save);
        drawers.Clear();
        touched.Clear();
        adopted = other;
        Afterwards(() => shelf.Copy(Save));
    }

    /// Changes what is written, whatever feature it belongs to, before the running call has changed anything. It stays changed.
    internal void Rewrite(Func<PartKey, byte[], byte[]?> rewrite)
    {
        var changes = Save.Parts.Select(part => (part.Key, Value: rewrite(part.Key, part.Value))).Where(part => part.Value != null)
            .ToDictionary(part => part.Key, part => part.Value);
        Now.Note(changes);
        Write(changes);
        drawers.Clear();
        touched.Clear();
    }

    /// Puts a copy of what is saved beside the others, which no later one pushes out. Without it the call is refused.
    internal void KeepForGood(string reason) => OnDisk(() => shelf.WriteCopy(Save, reason));

    public void Dispose()
    {
        lock (gate)
        {
            shelf.Copy(Save);
            Save.Dispose();
        }
    }

    void Commit()
    {
        var changes = adopted == null ? [] : Save.ChangesInto(adopted);
        foreach (var drawer in touched) drawer.Collect(changes, roomToWrite);
        if (answered is var (change, answer)) answers.Note(change, answer, changes);
        // whatever is saved on a clock that is behind, before the player has judged it, doesn't hide that it is
        if (changes.Count > 0 && Now is var now && LastChange.At <= now.At) now.Note(changes);
        Write(changes);
        foreach (var drawer in touched) drawer.Saved();
        touched.Clear();
        shelf.CopyDaily(Save);
    }

    void RequireUnchanged()
    {
        var changes = new Dictionary<PartKey, byte[]?>();
        foreach (var drawer in touched) drawer.Collect(changes, roomToWrite);
        if (changes.Count == 0) return;
        throw new InvalidOperationException($"Its mark lacks `Changes = true`: it has changed {string.Join(", ", changes.Keys)}");
    }

    LastChange Now => new() { At = WorldTime.Now(clock).DateTime, Machine = WorldTime.Now(clock.Machine).DateTime };

    void Write(Dictionary<PartKey, byte[]?> changes) => OnDisk(() => Save.Commit(changes));

    /// Tells the player when the disk doesn't take it.
    static void OnDisk(Action write)
    {
        try
        {
            write();
        }
        catch (Exception problem) when (SaveFile.IsDiskTrouble(problem))
        {
            throw new Refusal(NetErrorCode.DB_REGISTER_ERROR, CommonMessageConfig.NotSaved);
        }
    }

    Drawer Touch(int owner)
    {
        if (!gate.IsHeldByCurrentThread) throw new InvalidOperationException("The world is open to calls only");
        if (!drawers.TryGetValue(owner, out var drawer)) drawers[owner] = drawer = new Drawer(owner, adopted ?? Save);
        touched.Add(drawer);
        return drawer;
    }
}
