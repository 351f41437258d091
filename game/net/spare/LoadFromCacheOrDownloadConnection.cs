using System.Security.Cryptography;
using System.Text;
using Engine;

namespace Zephan.Http;

/// <summary>Fetches a file once for each of its versions, and from then on reads it from the cache.</summary>
public sealed class LoadFromCacheOrDownloadConnection(string url, int version, UInt128? hash, uint? crc) : Connection(url, headers: null)
{
    public static LoadFromCacheOrDownloadConnection Create(string url, UInt128 hash, uint? crc = null) => new(url, 0, hash, crc);
    public static LoadFromCacheOrDownloadConnection Create(string url, int version, uint? crc = null) => new(url, version, null, crc);
    public static LoadFromCacheOrDownloadConnection Get(string url) => Create(url, version: 0);

    /// <summary>Where the file lies once the connection has succeeded.</summary>
    public string CachePath => FileManager.FileManager.GetCachePath($"downloads/{AddressName}-{Version}");

    string AddressName => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Url)));
    string Version => hash is { } content ? $"{content:x32}" : $"{version}";

    protected override HttpTransfer createWWW() => File.Exists(CachePath)
        ? HttpTransfer.Get(new Uri(CachePath).AbsoluteUri, Headers)
        : HttpTransfer.Download(Url, Headers, CachePath, part => crc is null or 0 || Checksum.Of(File.ReadAllBytes(part)) == crc);
}
