using System.Net;
using System.Net.Http.Headers;
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using Engine;

namespace Zephan.Http;

/// <summary>
/// One exchange over HTTP, begun when it is made and watched frame by frame. An error of the server begins with its
/// status code; any other error never begins with a number.
/// </summary>
public sealed class HttpTransfer : IDisposable
{
    static readonly HttpClient client = new(new SocketsHttpHandler
    {
        AutomaticDecompression = DecompressionMethods.All,
        UseCookies = false,
        SslOptions = new SslClientAuthenticationOptions { RemoteCertificateValidationCallback = Accept },
    }) { Timeout = Timeout.InfiniteTimeSpan };

    readonly CancellationTokenSource cancel = new();
    readonly IDisposable awaited;
    readonly MemoryStream body = new();
    volatile bool done;
    volatile float progress;

    /// <summary>Accepts a certificate that the machine doesn't know. Set for the server on this machine only.</summary>
    public static Func<X509Certificate?, bool>? TrustsAlso { get; set; }

    HttpTransfer(HttpRequestMessage request)
    {
        Url = request.RequestUri!.OriginalString;
        awaited = World.Current.Outside.Await($"{request.Method} {Url}");
        _ = Send(request);
    }

    public string Url { get; }
    public bool IsDone => done;

    /// <summary>0 to 1, as far as the server tells the length; otherwise creeping towards 1 with each piece.</summary>
    public float Progress => progress;

    public string? Error { get; private set; }
    public int Status { get; private set; }
    public byte[] Bytes => body.ToArray();
    public string Text => Encoding.UTF8.GetString(Bytes);
    public Dictionary<string, string> ResponseHeaders { get; } = new(StringComparer.OrdinalIgnoreCase);

    public static HttpTransfer Get(string url, IReadOnlyDictionary<string, string> headers) => new(Request(HttpMethod.Get, url, headers, null));

    /// <summary>A body is never empty, or some servers take the request for a GET.</summary>
    public static HttpTransfer Post(string url, IReadOnlyDictionary<string, string> headers, byte[]? data) =>
        new(Request(HttpMethod.Post, url, headers, data ?? [0]));

    public void Dispose() => cancel.Cancel();

    static HttpRequestMessage Request(HttpMethod method, string url, IReadOnlyDictionary<string, string> headers, byte[]? data)
    {
        var request = new HttpRequestMessage(method, url);
        if (data != null) request.Content = new ByteArrayContent(data);
        foreach (var (name, value) in headers)
        {
            if (name.Equals("Content-Type", StringComparison.OrdinalIgnoreCase)) { if (request.Content != null) request.Content.Headers.ContentType = MediaTypeHeaderValue.Parse(value); }
            else request.Headers.TryAddWithoutValidation(name, value);
        }
        return request;
    }

    async Task Send(HttpRequestMessage request)
    {
        try
        {
            using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancel.Token).ConfigureAwait(false);
            Status = (int)response.StatusCode;
            foreach (var (name, values) in response.Headers.Concat(response.Content.Headers)) ResponseHeaders[name] = string.Join(",", values);
            await Receive(response.Content).ConfigureAwait(false);
            if (Status >= 400) Error = $"{Status} {response.ReasonPhrase}";
        }
        catch (Exception exception) when (exception is HttpRequestException or IOException or OperationCanceledException)
        {
            Error = "Transfer failed: " + exception.GetBaseException().Message;
        }
        finally
        {
            request.Dispose();
            progress = 1;
            done = true;
            awaited.Dispose();
        }
    }

    async Task Receive(HttpContent content)
    {
        var length = content.Headers.ContentLength;
        var buffer = new byte[64 * 1024];
        await using var stream = await content.ReadAsStreamAsync(cancel.Token).ConfigureAwait(false);
        int read;
        while ((read = await stream.ReadAsync(buffer, cancel.Token).ConfigureAwait(false)) > 0)
        {
            body.Write(buffer, 0, read);
            progress = length > 0 ? (float)body.Length / length.Value : 1 - 1 / (1 + body.Length / 65536f);
        }
        // a line that breaks off looks like an ordinary end
        if (length is { } announced && body.Length < announced) throw new IOException($"only {body.Length} of {announced} bytes came");
    }

    static bool Accept(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors) =>
        errors == SslPolicyErrors.None || TrustsAlso?.Invoke(certificate) == true;
}
