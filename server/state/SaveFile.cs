using System.Buffers.Binary;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using SQLite;
using Result = SQLite.SQLite3.Result;

namespace Server;

/// Where a part lies in the save: in the drawer of a player, or in the shared one.
public readonly record struct PartKey(int Owner, string Name);

/// The database that holds all progress: a row for each part, and a seal over all of them. SQLite keeps a transaction whole;
/// the seal notices what SQLite doesn't, such as an emptied file or changed bytes within a row.
public sealed class SaveFile : IDisposable
{
    public const string Name = "save.db";

    /// Later versions only add to the tables, so that each build reads the saves of all others.
    const int Version = 1;

    /// Older builds sealed owners below zero with the minus sign of the system's language.
    static readonly string[] minusSigns = ["−", "\u061c-", "\u200e-", "\u200f-", "\u200e−", "\u200e-\u200e"];

    readonly SQLiteConnection database;
    readonly Dictionary<PartKey, byte[]> parts;

    sealed class Row
    {
        public int Owner { get; set; }
        public string Name { get; set; } = "";
        public byte[] Content { get; set; } = [];
    }

    SaveFile(SQLiteConnection database)
    {
        this.database = database;
        // the game it belongs to may be writing
        database.BeginTransaction();
        if (database.ExecuteScalar<string>("PRAGMA integrity_check(1)") != "ok") throw new InvalidDataException("its pages don't fit");
        parts = database.Query<Row>("SELECT * FROM parts").ToDictionary(row => new PartKey(row.Owner, row.Name), row => row.Content);
        Seal = Sum("-");
        var sum = database.ExecuteScalar<long?>("SELECT sum FROM seal");
        if (sum != Seal && !Array.Exists(minusSigns, minus => sum == Sum(minus))) throw new InvalidDataException("its seal is broken");
        database.Commit();

        long Sum(string minus) => parts.Aggregate(0L, (seal, part) => seal ^ Print(part.Key, part.Value, minus));
    }

    public IReadOnlyDictionary<PartKey, byte[]> Parts => parts;

    /// Changes with every change of a part.
    public long Seal { get; private set; }

    /// Null for a file that is missing or damaged. Throws where the machine is at fault, and not the file.
    /// <param name="flushes">Whether a change must be on the disk before it counts.</param>
    public static SaveFile? Open(string path, bool flushes = true) => Open(path, path, SQLiteOpenFlags.ReadWrite, flushes);

    /// The same for a file that nobody writes to, as it lies there: no journal is played into it. It can be read, and is closed already.
    public static SaveFile? Look(string path)
    {
        var still = $"file:{Uri.EscapeDataString(path)}?immutable=1";
        using var save = Open(path, still, SQLiteOpenFlags.ReadOnly | SQLiteOpenFlags.Uri, flushes: false);
        return save;
    }

    static SaveFile? Open(string path, string name, SQLiteOpenFlags way, bool flushes)
    {
        if (!File.Exists(path)) return null;
        SQLiteConnection? database = null;
        try
        {
            database = new SQLiteConnection(name, way | SQLiteOpenFlags.FullMutex) { BusyTimeout = TimeSpan.FromSeconds(10) };
            database.Execute($"PRAGMA synchronous = {(flushes ? "FULL" : "OFF")}");
            return new SaveFile(database);
        }
        catch (Exception problem)
        {
            database?.Dispose();
            if (problem is SQLiteException { Result: Result.CannotOpen })
                throw new UnauthorizedAccessException($"{path} can't be opened", problem);
            if (IsDiskTrouble(problem)) throw new IOException($"{path} can't be read: {problem.Message}", problem);
            return null;
        }
    }

    /// Writes a new save, whole or not at all.
    public static void Write(string path, IEnumerable<KeyValuePair<PartKey, byte[]>> parts, bool flushes) => WholeFile.Write(path, beside =>
    {
        using (var database = new SQLiteConnection(beside))
        {
            database.Execute("PRAGMA synchronous = OFF");
            database.ExecuteScalar<string>("PRAGMA journal_mode = MEMORY");
            database.Execute($"PRAGMA user_version = {Version}");
            database.Execute("CREATE TABLE parts (owner INTEGER, name TEXT, content BLOB NOT NULL, PRIMARY KEY (owner, name))");
            database.Execute("CREATE TABLE seal AS SELECT 0 AS sum");
            using var save = new SaveFile(database);
            save.Commit(parts.ToDictionary(part => part.Key, byte[]? (part) => part.Value));
        }
        if (flushes) using (var written = File.OpenHandle(beside, access: FileAccess.Write)) RandomAccess.FlushToDisk(written);
    });

    /// A disk that is full, can't be written or fails.
    public static bool IsDiskTrouble(Exception problem) => problem is IOException or UnauthorizedAccessException or SQLiteException
    {
        Result: Result.Full or Result.IOError or Result.ReadOnly or Result.CannotOpen or Result.Busy,
    };

    /// All of the changes or none. A part without content is removed.
    public void Commit(IReadOnlyDictionary<PartKey, byte[]?> changes)
    {
        if (changes.Count == 0) return;
        var seal = changes.Aggregate(Seal, (sum, change) =>
            sum ^ Print(change.Key, parts.GetValueOrDefault(change.Key)) ^ Print(change.Key, change.Value));
        database.Execute("BEGIN IMMEDIATE");
        try
        {
            foreach (var ((owner, name), content) in changes)
            {
                if (content == null) database.Execute("DELETE FROM parts WHERE owner = ? AND name = ?", owner, name);
                else database.Execute("REPLACE INTO parts (owner, name, content) VALUES (?, ?, ?)", owner, name, content);
            }
            database.Execute("UPDATE seal SET sum = ?", seal);
            database.Execute("COMMIT");
        }
        catch
        {
            // after some failures SQLite has rolled back by itself
            if (SQLitePCL.raw.sqlite3_get_autocommit(database.Handle) == 0) database.Execute("ROLLBACK");
            throw;
        }
        Seal = seal;
        foreach (var (key, content) in changes)
        {
            if (content == null) parts.Remove(key);
            else parts[key] = content;
        }
    }

    /// What has to change for this save to become the other.
    public Dictionary<PartKey, byte[]?> ChangesInto(SaveFile other) =>
        parts.Keys.Union(other.parts.Keys).ToDictionary(key => key, other.parts.GetValueOrDefault);

    /// For tests of a full disk: the file may not grow beyond this many pages.
    internal void Limit(int pages) => database.ExecuteScalar<int>($"PRAGMA max_page_count = {pages}");

    /// For tests of a folder that can't be written.
    internal void Close(bool isClosed) => database.Execute($"PRAGMA query_only = {(isClosed ? "ON" : "OFF")}");

    public void Dispose() => database.Dispose();

    static long Print(PartKey key, byte[]? content, string minus = "-")
    {
        if (content == null) return 0;
        var owner = key.Owner.ToString(CultureInfo.InvariantCulture).Replace("-", minus, StringComparison.Ordinal);
        return BinaryPrimitives.ReadInt64LittleEndian(SHA256.HashData([.. Encoding.UTF8.GetBytes($"{owner} {key.Name} "), .. content]));
    }
}
