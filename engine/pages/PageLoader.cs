using System.Net;

namespace Engine;

/// <summary>What came for an address.</summary>
public sealed record PageReply(int Status, string Type, byte[] Body);

/// <summary>How pages reach their servers: the game hands its own way in, with the certificates that it trusts.</summary>
public static class PageLoader
{
    static readonly CookieContainer cookies = new();

    /// <summary>Fetches an address with such a "Cookie" header, which may be empty. Throws when nothing comes.</summary>
    public static Func<Uri, string, CancellationToken, Task<PageReply>> Fetch { get; set; } =
        static (address, _, _) => Task.FromException<PageReply>(new IOException($"nothing fetches {address}"));

    /// <summary>Lets pages of that host and path bring this along. It travels over encrypted lines only.</summary>
    public static void SetCookie(string host, string path, string name, string value) =>
        cookies.Add(new Cookie(name, value, path, host.Split(':')[0]) { Secure = true });

    internal static Task<PageReply> Load(Uri address, CancellationToken cancel) => Fetch(address, cookies.GetCookieHeader(address), cancel);
}
