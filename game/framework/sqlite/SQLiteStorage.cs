using SQLite;

namespace Zephan.SQLite;

public enum StorageUsage
{
    AlwaysReadOnly,
    ForRead,
    ForWrite,
}

/// <summary>A database that is ready to be opened: the path that was asked for, and the one that is opened.</summary>
public sealed record SQLiteStorage(string SourceStoragePath, string RealStoragePath)
{
    [Spare] public SQLiteConnection SQLiteOpenForRead() => SQLiteRepository.DirectOpenForRead(RealStoragePath);
    [Spare] public SQLiteConnection SQLiteOpenForWrite() => SQLiteRepository.DirectOpenForWrite(RealStoragePath);

    [Spare] public static string GetVersion(string path) => "0";
}
