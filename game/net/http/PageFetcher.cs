/*
 * Hands the page loader a fetch function that uses HttpTransfer's client, so pages pass the same
 * certificate check as calls; cookies come in as finished header text.
 */
using Engine;

namespace Zephan.Http;

/// <summary>Lets the game's pages come over the same lines as its calls.</summary>
public static class PageFetcher
{
    public static void Install() => PageLoader.Fetch = Fetch;

    static async Task<PageReply> Fetch(Uri address, string cookies, CancellationToken cancel)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, address);
        request.Headers.TryAddWithoutValidation("User-Agent", UserAgent.GetUserAgent());
        if (cookies.Length > 0) request.Headers.TryAddWithoutValidation("Cookie", cookies);
        using var response = await HttpTransfer.Client.SendAsync(request, cancel).ConfigureAwait(false);
        // The client follows redirects itself, and RequestMessage then holds the last address.
        // Another host or port throws; an error status doesn't, but goes back in the reply.
        if (response.RequestMessage?.RequestUri is { } end && end.Authority != address.Authority)
            throw new IOException($"{address} leads on to {end.Authority}");
        var body = await response.Content.ReadAsByteArrayAsync(cancel).ConfigureAwait(false);
        return new PageReply((int)response.StatusCode, response.Content.Headers.ContentType?.MediaType ?? "", body);
    }
}
