/*
 * Gives addresses and file paths one set of questions to answer: the scheme, the full address,
 * whether they are local, and in which application folder they lie. RemoteUrl leaves the parsing
 * to Uri. UniversalUrl keeps an address and cuts it down to a path when asked, while LocalUrl
 * keeps a path and puts the scheme in front when asked. Both find their folder by comparing
 * prefixes with EngineFilePath, which asks FileManager anew at each access.
 */
namespace Zephan.Http;

public interface IUrl
{
    bool IsLocalPath { get; }
    string Scheme { get; }
    string AbsoluteUrl { get; }
}

public interface IRemoteUrl
{
    bool IsHTTP { get; }
    bool IsHTTPS { get; }
    bool IsHTTPorHTTPS { get; }
    string PathAndQuery { get; }
}

public interface ILocalUrl
{
    bool IsStreamingAssetsPath { get; }
    bool IsPersistentDataPath { get; }
    bool IsDataPath { get; }
    string LocalPath { get; }
}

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
    /// Text that already holds "://" comes back unchanged, so a folder that is itself an address
    /// gets no second scheme. Nothing is escaped here.
    /// </summary>
    internal static string ToUrl(string path) => path.Contains("://", StringComparison.Ordinal) ? path : File + path;
    internal static bool Begins(this string text, string with) => text.StartsWith(with, StringComparison.Ordinal);
}

public class RemoteUrl(string url) : IRemoteUrl, IUrl
{
    readonly Uri uri = new(url, UriKind.Absolute);

    public virtual bool IsHTTP => uri.Scheme == "http";
    public virtual bool IsHTTPS => uri.Scheme == "https";
    public virtual bool IsHTTPorHTTPS => IsHTTP || IsHTTPS;
    public virtual string PathAndQuery => uri.PathAndQuery;
    public virtual bool IsLocalPath => false;
    public virtual string Scheme => uri.Scheme;
    public virtual string AbsoluteUrl => uri.AbsoluteUri;
}

/// <summary>A path on the game server.</summary>
public sealed class NubboUrl(string relativePath) : RemoteUrl(NubboDataAPI.GetURL(relativePath));

/// <summary>An address or a path, whichever it turns out to be.</summary>
public class UniversalUrl(string urlOrPath) : IRemoteUrl, ILocalUrl, IUrl
{
    /// <summary>
    /// Read once at construction, so a relative path stays bound to the directory that was current
    /// then.
    /// </summary>
    readonly string absoluteUrl = Read(urlOrPath);

    public virtual bool IsHTTP => absoluteUrl.Begins("http://");
    public virtual bool IsHTTPS => absoluteUrl.Begins("https://");
    public virtual bool IsHTTPorHTTPS => IsHTTP || IsHTTPS;
    public virtual string PathAndQuery => IsStreamingAssetsPath ? absoluteUrl : new Uri(absoluteUrl).PathAndQuery;
    /// <summary>
    /// Anything in the streaming assets folder counts as local, whatever scheme that folder's
    /// address has.
    /// </summary>
    public virtual bool IsLocalPath => absoluteUrl.Begins(EngineFilePath.File) || IsStreamingAssetsPath;
    public virtual string Scheme => absoluteUrl.Split(':')[0];
    public virtual string AbsoluteUrl => absoluteUrl;
    public virtual bool IsStreamingAssetsPath => absoluteUrl.Begins(EngineFilePath.streamingAssetsPathUrl);
    public virtual bool IsPersistentDataPath => absoluteUrl.Begins(EngineFilePath.persistentDataPathUrl);
    /// <summary>
    /// Streaming assets are ruled out first, since their folder's address may begin with the data
    /// folder's. The two answers are thus never both true.
    /// </summary>
    public virtual bool IsDataPath => !IsStreamingAssetsPath && absoluteUrl.Begins(EngineFilePath.dataPathUrl);

    public virtual string LocalPath => IsStreamingAssetsPath ? absoluteUrl
        : IsLocalPath ? absoluteUrl[EngineFilePath.File.Length..]
        : new Uri(absoluteUrl).AbsolutePath;

    static string Read(string text)
    {
        if (text.StartsWith('/')) return EngineFilePath.File + text;
        if (text.Begins(EngineFilePath.streamingAssetsPathUrl)) return text;
        return text.Contains("://", StringComparison.Ordinal)
            ? new Uri(text).AbsoluteUri
            : EngineFilePath.File + Path.Combine(Directory.GetCurrentDirectory(), text);
    }
}

public class LocalUrl : ILocalUrl, IUrl
{
    readonly string absolutePath;

    public LocalUrl(string path)
    {
        // Runs an override before the body of the derived class's constructor, so an override
        // should rely on its argument and static state alone, as those below do.
        path = transform(path);
        if (path.Begins(EngineFilePath.File)) path = path[EngineFilePath.File.Length..];
        else if (!path.StartsWith('/') && !path.Begins(EngineFilePath.streamingAssetsPathUrl))
            path = Path.Combine(Directory.GetCurrentDirectory(), path);
        absolutePath = path;
    }

    public virtual bool IsStreamingAssetsPath => absolutePath.Begins(EngineFilePath.streamingAssetsPath);
    public virtual bool IsPersistentDataPath => absolutePath.Begins(EngineFilePath.persistentDataPath);
    public virtual bool IsDataPath => !IsStreamingAssetsPath && absolutePath.Begins(EngineFilePath.dataPath);
    public virtual string LocalPath => absolutePath;
    public virtual bool IsLocalPath => true;
    public virtual string Scheme => absolutePath.IndexOf("://", StringComparison.Ordinal) is > 0 and var at ? absolutePath[..at] : "file";
    public virtual string AbsoluteUrl => EngineFilePath.ToUrl(absolutePath);

    protected virtual string transform(string path) => path;

    private protected static string In(string folder, string path) =>
        path.Begins(folder) ? path
        : path.Begins(EngineFilePath.ToUrl(folder)) ? path[EngineFilePath.File.Length..]
        : path.StartsWith('/') ? folder + path : $"{folder}/{path}";
}

public sealed class DataUrl(string path) : LocalUrl(path)
{
    protected override string transform(string path) => In(EngineFilePath.dataPath, path);
}

public sealed class PersistentDataUrl(string path) : LocalUrl(path)
{
    protected override string transform(string path) => In(EngineFilePath.persistentDataPath, path);
}

public sealed class StreamingAssetsUrl(string path) : LocalUrl(path)
{
    protected override string transform(string path) => In(EngineFilePath.streamingAssetsPath, path);
}
