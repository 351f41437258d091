using System.Collections.Concurrent;
using System.Globalization;

namespace Server;

/// All that the server remembers: a drawer for each player and one that they share.
/// One call at a time changes it. Players meet in guilds, rooms and battles, and a call takes microseconds: one gate for all spares
/// every feature the question which lock comes first.
public sealed class World(string folder)
{
    const string Players = "players", Common = "shared.json";

    readonly ConcurrentDictionary<int, Drawer> players = new();
    readonly HashSet<Drawer> touched = [];
    readonly List<Action> news = [];
    readonly Lock gate = new();
    readonly Drawer shared = new(Path.Combine(folder, Common));

    /// What belongs to nobody alone: chat rooms, guilds, the list of players.
    public T Shared<T>() where T : class, new() => Touch(shared).Get<T>();

    public Drawer Player(int userId) =>
        Touch(players.GetOrAdd(userId, static (id, folder) => new Drawer(Path.Combine(folder, Players, $"{id.ToString(CultureInfo.InvariantCulture)}.json")), folder));

    /// Runs one call. What it changed is saved before anybody hears of it; a call that fails leaves no trace.
    internal T Run<T>(Func<T> call, bool changes)
    {
        lock (gate)
        {
            touched.Clear();
            news.Clear();
            T answer;
            try
            {
                answer = call();
                if (changes) foreach (var drawer in touched) drawer.Save();
            }
            catch
            {
                foreach (var drawer in touched) drawer.Undo();
                throw;
            }
            foreach (var tell in news) tell();
            return answer;
        }
    }

    internal void Run(Action call, bool changes = false) => Run(() =>
    {
        call();
        return true;
    }, changes);

    /// For what may only be known once the call has succeeded and is saved.
    internal void Afterwards(Action tell) => news.Add(tell);

    /// Goes on with what another server has kept, in place of everything here.
    internal void Adopt(string folderOfOther)
    {
        var (own, coming) = (Path.Combine(folder, Players), Path.Combine(folder, $"{Players}.new"));
        if (Directory.Exists(coming)) Directory.Delete(coming, recursive: true);
        Directory.CreateDirectory(coming);
        foreach (var file in Directory.EnumerateFiles(Path.Combine(folderOfOther, Players), "*.json")) File.Copy(file, Path.Combine(coming, Path.GetFileName(file)));
        var common = File.ReadAllBytes(Path.Combine(folderOfOther, Common));

        if (Directory.Exists(own)) Directory.Delete(own, recursive: true);
        Directory.Move(coming, own);
        WholeFile.Write(Path.Combine(folder, Common), common);
        foreach (var drawer in players.Values.Append(shared)) drawer.Undo();
    }

    Drawer Touch(Drawer drawer)
    {
        if (!gate.IsHeldByCurrentThread) throw new InvalidOperationException("The world is open to calls only");
        touched.Add(drawer);
        return drawer;
    }
}
