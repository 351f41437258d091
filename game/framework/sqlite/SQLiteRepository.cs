/*
 * Settles which file a database path stands for, then opens connections with the flags of the
 * registered ISQLiteConfig. Create only prepares the file and returns its paths; it opens nothing.
 */
using SQLite;
using Files = Zephan.FileManager.FileManager;

namespace Zephan.SQLite;

/// <summary>Opens databases. One that was packaged with the game is copied to where it can be written first.</summary>
public static class SQLiteRepository
{
    public static SQLiteConnection DirectOpenForRead(string path) =>
        Open(path, DefaultContainer.Resolve<ISQLiteConfig>().OpenFlagsForRead);

    /// <summary>Makes the file when it is missing.</summary>
    public static SQLiteConnection DirectOpenForWrite(string path) =>
        Open(path, DefaultContainer.Resolve<ISQLiteConfig>().OpenFlagsForReadWrite);

    public static SQLiteStorage Create(string sourcePath, StorageUsage usage)
    {
        var packaged = Files.StreamingAssetsPath;
        if (sourcePath.StartsWith(packaged, StringComparison.Ordinal))
        {
            // Keeps the path below the packaged folder: with "/pkg" as that folder, "/pkg/db/a"
            // passes on "/db/a".
            var real = Files.GetPersistentDataPath(sourcePath[packaged.Length..]);
            // Copies only when no copy exists, so data written to an earlier copy survives.
            if (!File.Exists(real)) Files.WriteBinary(real, File.ReadAllBytes(sourcePath));
            return new SQLiteStorage(sourcePath, real);
        }
        // A missing file is accepted for writing, since opening it for writing makes it.
        return usage == StorageUsage.ForWrite || File.Exists(sourcePath)
            ? new SQLiteStorage(sourcePath, sourcePath)
            : throw new FileNotFoundException("No such database", sourcePath);
    }

    public static void Create(string sourcePath, StorageUsage usage, Action<SQLiteStorage> found, Action<Exception>? error)
    {
        SQLiteStorage storage;
        // File errors, a missing database among them, go to the handler; other exceptions reach
        // the caller.
        try { storage = Create(sourcePath, usage); }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            error?.Invoke(exception);
            return;
        }
        // Stands outside the try, so that an exception from the callback isn't reported as a
        // failure to open.
        found(storage);
    }

    static SQLiteConnection Open(string path, SQLiteOpenFlags flags) => new(path, flags, storeDateTimeAsTicks: true);
}
