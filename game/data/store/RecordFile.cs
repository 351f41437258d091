using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using Engine;
using LumoCommon.Data.Error;
using LumoCommon.Util;
using SQLite;
using SQLitePCL;
using Zephan;
using Zephan.SQLite;

namespace LumoCommon.Core.Local;

/// <summary>
/// The database file of one record type, with one user at a time on whatever thread. A damaged one is set aside with
/// its date and counts as missing, so that its rows are fetched anew. Where the disk has no room or can't be written, the
/// table goes on in memory until the game ends, and the file keeps what it had.
/// </summary>
sealed class RecordFile
{
    static readonly ConcurrentDictionary<string, Lock> gates = new();
    static readonly TimeSpan patience = TimeSpan.FromSeconds(5);

    readonly Type type;
    readonly string path;
    readonly Lock gate;
    readonly ConcurrentDictionary<string, SQLiteConnection> inMemory = InMemory;

    static ConcurrentDictionary<string, SQLiteConnection> InMemory => RunningGame.Owns<ConcurrentDictionary<string, SQLiteConnection>>();

    /// <summary>On the main thread, which knows where the data lie. Any thread may use the result.</summary>
    public RecordFile(Type type)
    {
        this.type = type;
        path = Rdb.localCachePath(type);
        gate = gates.GetOrAdd(path, static _ => new Lock());
    }

    public bool Exists => !IsOnDisk || File.Exists(path);

    public bool IsOnDisk => !inMemory.ContainsKey(path);

    /// <summary>A writer that was killed leaves its journal; only who may write can take back what it had begun.</summary>
    bool IsHalfWritten => File.Exists(path + "-journal");

    /// <returns>Nothing without a file, or without a table in it.</returns>
    public T? Read<T>(Func<SQLiteConnection, T> read)
    {
        lock (gate)
        {
            if (!Exists) return default;
            try { return Ask(read); }
            catch (SQLiteException exception) when (IsDamage(exception) || exception.Result == SQLite3.Result.Error && !HasTable())
            {
                SetAside();
            }
            catch (SQLiteException exception) when (exception.Result is SQLite3.Result.CannotOpen or SQLite3.Result.Error)
            {
                Log.Warning($"{type.Name}: {exception.Message}");
            }
            return default;
        }
    }

    /// <summary>The same without any leniency.</summary>
    public T Ask<T>(Func<SQLiteConnection, T> read)
    {
        lock (gate)
        {
            if (inMemory.TryGetValue(path, out var held)) return read(held);
            using var connection = IsHalfWritten ? SQLiteRepository.DirectOpenForWrite(path) : SQLiteRepository.DirectOpenForRead(path);
            connection.BusyTimeout = patience;
            return read(connection);
        }
    }

    /// <summary>All of it or nothing. The file and its table are made when they are missing.</summary>
    public void Write(Action<SQLiteConnection> write)
    {
        lock (gate)
        {
            try { Commit(write); }
            catch (SQLiteException exception) when (IsDamage(exception))
            {
                SetAside();
                Commit(write);
            }
            catch (SQLiteException exception) when (IsOnDisk && IsWithoutRoom(exception))
            {
                Log.Warning($"The disk doesn't take the {type.Name}, which stay in memory: {exception.Message}");
                inMemory[path] = CopyToMemory();
                Commit(write);
            }
        }
    }

    /// <param name="instead">The records take the place of all that were there.</param>
    public void Store(IEnumerable records, bool instead) => Write(connection =>
    {
        if (instead) connection.Execute($"delete from \"{type.Name}\"");
        RecordRows.Insert(connection, type, records);
    });

    public void Delete()
    {
        lock (gate)
        {
            if (inMemory.TryRemove(path, out var held)) held.Dispose();
            try
            {
                // in this order: a half-written file without its journal would be taken for whole
                File.Delete(path);
                File.Delete(path + "-journal");
            }
            catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
            {
                Log.Warning($"The disk keeps the {type.Name}, which are gone until the game ends: {problem.Message}");
                Commit(inMemory[path] = new(":memory:", storeDateTimeAsTicks: true), static _ => { });
            }
        }
    }

    /// <summary>Whether the table is there and can be read to its end. A file that can't is set aside.</summary>
    public bool IsSound() => Read(connection => HasTable(connection) && connection.ExecuteScalar<string>("pragma quick_check") == "ok"
        ? true
        : throw SQLiteException.New(SQLite3.Result.Corrupt, "pages are missing or don't fit together"));

    void Commit(Action<SQLiteConnection> write)
    {
        if (inMemory.TryGetValue(path, out var held))
        {
            Commit(held, write);
            return;
        }
        using var connection = SQLiteRepository.DirectOpenForWrite(path);
        connection.BusyTimeout = patience;
        Commit(connection, write);
    }

    void Commit(SQLiteConnection connection, Action<SQLiteConnection> write)
    {
        connection.Execute("begin immediate");
        try
        {
            connection.CreateTable(type);
            write(connection);
            connection.Execute("commit");
        }
        catch
        {
            // on a full disk SQLite has rolled back by itself, and another try would hide what went wrong
            if (raw.sqlite3_get_autocommit(connection.Handle) == 0) connection.Execute("rollback");
            throw;
        }
    }

    /// <summary>Empty when there is nothing to read.</summary>
    SQLiteConnection CopyToMemory()
    {
        var copy = new SQLiteConnection(":memory:", storeDateTimeAsTicks: true);
        if (!File.Exists(path)) return copy;
        using var file = SQLiteRepository.DirectOpenForRead(path);
        using var backup = raw.sqlite3_backup_init(copy.Handle, "main", file.Handle, "main");
        raw.sqlite3_backup_step(backup, -1);
        return copy;
    }

    bool HasTable() => Ask(HasTable);

    bool HasTable(SQLiteConnection connection) =>
        connection.ExecuteScalar<int>("select count(*) from sqlite_master where type = 'table' and name = ?", type.Name) > 0;

    void SetAside()
    {
        var date = DeviceClock.Now.ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture);
        try
        {
            File.Move(path, $"{path}.damaged-{date}", overwrite: true);
            File.Delete(path + "-journal");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // it would fail again and again: the next start clears everything away
            ZephanCoroutine.RunInMainThread(() =>
                Kvs.Instance.SetData(new AppSQLiteExceptionValue { uncheckedSQLiteExceptionOccured = true }));
            throw;
        }
        Log.Warning($"The stored {type.Name} were damaged and are set aside");
    }

    static bool IsWithoutRoom(SQLiteException exception) => exception.Result
        is SQLite3.Result.Full or SQLite3.Result.IOError or SQLite3.Result.ReadOnly or SQLite3.Result.CannotOpen;

    static bool IsDamage(SQLiteException exception) => exception.Result is SQLite3.Result.Corrupt or SQLite3.Result.NonDBFile;
}
