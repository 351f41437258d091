/*
 * Supplies the flags for opening databases, which a subclass can override one by one.
 */
using SQLite;

namespace Zephan.SQLite;

public interface ISQLiteConfig
{
    SQLiteOpenFlags OpenFlagsForRead { get; }
    SQLiteOpenFlags OpenFlagsForReadWrite { get; }
}

public class SQLiteConfigDefault : ISQLiteConfig
{
    public virtual SQLiteOpenFlags OpenFlagsForRead =>
        SQLiteOpenFlags.ReadOnly | SQLiteOpenFlags.FullMutex | SQLiteOpenFlags.SharedCache;

    /// <summary>
    /// Create makes a missing file; the flags for reading lack it, so there opening fails.
    /// </summary>
    public virtual SQLiteOpenFlags OpenFlagsForReadWrite =>
        SQLiteOpenFlags.ReadWrite | SQLiteOpenFlags.Create | SQLiteOpenFlags.FullMutex | SQLiteOpenFlags.SharedCache;
}
