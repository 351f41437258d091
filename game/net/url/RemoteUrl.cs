/*
 * Wraps an absolute address in a Uri parsed once, and answers the questions about it from there.
 */
namespace Zephan.Http;

public interface IRemoteUrl
{
    bool IsHTTP { get; }
    bool IsHTTPS { get; }
    bool IsHTTPorHTTPS { get; }
    string PathAndQuery { get; }
}

public class RemoteUrl(string url) : IRemoteUrl, IUrl
{
    /// <summary>
    /// Throws UriFormatException for a relative or malformed address, so a bad one fails at
    /// construction.
    /// </summary>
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
