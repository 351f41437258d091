/*
 * Accepts a web address, a file address or a path, and settles at construction on one absolute
 * address. Every property is worked out from that string by its prefix or by parsing it as a Uri.
 * Since the class has both the local and the remote interface, callers must ask IsLocalPath and
 * not go by the type.
 */
namespace Zephan.Http;

/// <summary>An address or a path, whichever it turns out to be.</summary>
public class UniversalUrl(string urlOrPath) : IRemoteUrl, ILocalUrl, IUrl
{
    readonly string absoluteUrl = Read(urlOrPath);

    public virtual bool IsHTTP => absoluteUrl.Begins("http://");
    public virtual bool IsHTTPS => absoluteUrl.Begins("https://");
    public virtual bool IsHTTPorHTTPS => IsHTTP || IsHTTPS;
    public virtual string PathAndQuery => IsStreamingAssetsPath ? absoluteUrl : new Uri(absoluteUrl).PathAndQuery;
    public virtual bool IsLocalPath => absoluteUrl.Begins(EngineFilePath.File) || IsStreamingAssetsPath;
    public virtual string Scheme => absoluteUrl.Split(':')[0];
    public virtual string AbsoluteUrl => absoluteUrl;
    public virtual bool IsStreamingAssetsPath => absoluteUrl.Begins(EngineFilePath.streamingAssetsPathUrl);
    public virtual bool IsPersistentDataPath => absoluteUrl.Begins(EngineFilePath.persistentDataPathUrl);
    public virtual bool IsDataPath => !IsStreamingAssetsPath && absoluteUrl.Begins(EngineFilePath.dataPathUrl);

    public virtual string LocalPath => IsStreamingAssetsPath ? absoluteUrl
        : IsLocalPath ? absoluteUrl[EngineFilePath.File.Length..]
        : new Uri(absoluteUrl).AbsolutePath;

    static string Read(string text)
    {
        if (text.StartsWith('/')) return EngineFilePath.File + text;
        // Returned unparsed, since Uri may rewrite the text and the prefix test for this folder
        // would then miss it.
        if (text.Begins(EngineFilePath.streamingAssetsPathUrl)) return text;
        return text.Contains("://", StringComparison.Ordinal)
            ? new Uri(text).AbsoluteUri
            : EngineFilePath.File + Path.Combine(Directory.GetCurrentDirectory(), text);
    }
}
