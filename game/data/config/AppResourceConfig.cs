/*
 * Maps a category number and a resource path to one flat file name in the persistent data folder;
 * the URL and database variants go through GetLocalCachePath, so the same pair leads to the same
 * file.
 */
using System.Security.Cryptography;
using System.Text;
using Zephan.FileManager;
using Zephan.Http;

namespace LumoCommon.Config;

public interface IAppResourceConfig
{
    string GetLocalCachePath(int category, string filePath);
    string GetLocalCacheUrl(int category, string filePath);
    string GetLocalDBFileCachePath(Type recordType);
}

/// <summary>Names the files that the game keeps: flat in its data folder, under names that tell nothing.</summary>
public sealed class AppResourceConfig(bool needsHashResourceFileName = true) : IAppResourceConfig
{
    public const int ResourceCategoryBytes = 4;

    public string GetLocalCachePath(int category, string filePath)
    {
        // The category, the dash, the path and the closing line feed all enter the hash; change
        // one and files already stored are no longer found. Unhashed, category 1 with "a/b" gives
        // "1-a-b".
        var name = needsHashResourceFileName
            ? Convert.ToHexString(SHA1.HashData(Encoding.UTF8.GetBytes($"{category}-{filePath}\n")))
            : $"{category}-{filePath.Replace('/', '-').Replace('\\', '-')}";
        return FileManager.GetPersistentDataPath(name);
    }

    public string GetLocalCacheUrl(int category, string filePath) => EngineFilePath.ToUrl(GetLocalCachePath(category, filePath));

    /// <summary>
    /// A type named ItemRecord becomes "GameData/Item.db" in category 4 before hashing.
    /// </summary>
    public string GetLocalDBFileCachePath(Type recordType) => GetLocalCachePath(ResourceCategoryBytes,
        $"GameData/{recordType.Name.Replace("Record", ".db", StringComparison.Ordinal)}");
}
