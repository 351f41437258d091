using System.Security.Cryptography;
using Engine;

namespace Zephan.FileManager;

/// <summary>The way to the game's files. Names may come from the server, so a path that leaves its folder is refused.</summary>
public static class FileManager
{
    public static readonly DateTime UNIX_EPOCH = DateTime.UnixEpoch;

    public static string PersistentDataPath => EngineApplicationVariables.persistentDataPath;
    [Spare] public static string AndroidPersistentDataPath => PersistentDataPath;
    public static string TemporaryCachePath => EngineApplicationVariables.temporaryCachePath;
    [Spare] public static string AndroidTemporaryCachePath => TemporaryCachePath;
    public static string DataPath => EngineApplicationVariables.dataPath;
    public static string StreamingAssetsPath => EngineApplicationVariables.streamingAssetsPath;

    public static void Initialize() { }

    public static string GetPersistentDataPath(string path) => Below(PersistentDataPath, path);
    public static string GetCachePath(string path) => Below(TemporaryCachePath, path);
    [Spare] public static string GetDataPath(string path) => Below(DataPath, path);
    [Spare] public static string GetStreamingAssetsPath(string path) => Below(StreamingAssetsPath, path);

    public static void WriteBinary(string path, byte[] bytes) => WholeFile.Write(path, bytes);

    [Spare] public static byte[]? ReadBinary(string path) => File.Exists(path) ? File.ReadAllBytes(path) : null;

    [Spare] public static bool FileExists(string path) => File.Exists(path);
    [Spare] public static bool IsFileExists(string path) => File.Exists(path);

    [Spare]
    public static void DeleteFile(string path)
    {
        if (File.Exists(path)) File.Delete(path);
    }

    public static void CreateDirectory(string path) => Directory.CreateDirectory(path);

    /// <summary>Empties a folder and keeps it. A link inside is removed, not followed.</summary>
    public static void DeleteAllFilesInDirectory(string path)
    {
        var folder = new DirectoryInfo(path);
        if (!folder.Exists) return;
        foreach (var file in folder.GetFiles())
        {
            file.Attributes = FileAttributes.Normal;
            file.Delete();
        }
        foreach (var inner in folder.GetDirectories())
        {
            if (inner.LinkTarget == null) DeleteAllFilesInDirectory(inner.FullName);
            inner.Delete();
        }
    }

    /// <summary>Whole seconds since 1970, or -1 without a file.</summary>
    [Spare]
    public static long GetTimeStamp(string path) =>
        File.Exists(path) ? (long)(File.GetLastWriteTimeUtc(path) - UNIX_EPOCH).TotalSeconds : -1;

    /// <summary>The file's MD5 in lower-case hexadecimal digits.</summary>
    public static string? GetHash(string path)
    {
        if (!File.Exists(path)) return null;
        using var file = File.OpenRead(path);
        return Convert.ToHexStringLower(MD5.HashData(file));
    }

    /// <summary>Takes for granted that the path lies below the folder.</summary>
    public static string GetRelativePath(string? path, string baseDir) =>
        string.IsNullOrEmpty(path) ? "" : path[(baseDir.Length + (baseDir.EndsWith('/') ? 0 : 1))..];

    /// <param name="callback">Is told whether it is a folder, and the full path. Answering false skips a folder, or
    /// the rest of a folder's files.</param>
    public static void WalkDirectoryTree(DirectoryInfo directory, Func<bool, string, bool> callback)
    {
        if (!directory.Exists) return;
        FileInfo[] files;
        try { files = directory.GetFiles(); }
        catch (Exception exception) when (exception is UnauthorizedAccessException or DirectoryNotFoundException) { return; }

        foreach (var file in files)
            if (!callback(false, file.FullName)) break;
        foreach (var inner in directory.GetDirectories())
            if (inner.Exists && callback(true, inner.FullName)) WalkDirectoryTree(inner, callback);
    }

    /// <summary>The full path of a name below a folder.</summary>
    public static string Below(string folder, string path)
    {
        var root = Path.GetFullPath(folder);
        var full = Path.GetFullPath(root + "/" + path);
        return full == root || full.StartsWith(root.TrimEnd('/') + "/", StringComparison.Ordinal)
            ? full
            : throw new UnauthorizedAccessException($"\"{path}\" leads out of its folder");
    }
}
