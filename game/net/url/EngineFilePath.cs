/*
 * Offers the application's folders as paths and as addresses, and the prefix helpers the url
 * classes build on. Each read asks FileManager again, so nothing is cached here.
 */
namespace Zephan.Http;

/// <summary>The application's folders, and the same as addresses.</summary>
public static class EngineFilePath
{
    internal const string File = "file://";

    public static string dataPath => FileManager.FileManager.DataPath;
    public static string dataPathUrl => ToUrl(dataPath);
    public static string persistentDataPath => FileManager.FileManager.PersistentDataPath;
    public static string persistentDataPathUrl => ToUrl(persistentDataPath);
    public static string streamingAssetsPath => FileManager.FileManager.StreamingAssetsPath;
    public static string streamingAssetsPathUrl => ToUrl(streamingAssetsPath);
    public static string temporaryCachePath => FileManager.FileManager.TemporaryCachePath;
    public static string temporaryCachePathUrl => ToUrl(temporaryCachePath);

    public static void Initialize() { }

    /// <summary>
    /// Text that already has a scheme is returned unchanged, so converting twice does no harm.
    /// </summary>
    internal static string ToUrl(string path) => path.Contains("://", StringComparison.Ordinal) ? path : File + path;
    internal static bool Begins(this string text, string with) => text.StartsWith(with, StringComparison.Ordinal);
}
