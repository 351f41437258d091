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
    internal static readonly HttpClient Client = new(new SocketsHttpHandler
    {
        AutomaticDecompression = DecompressionMethods.All,
        UseCookies = false,
        SslOptions = new SslClientAuthenticationOptions { RemoteCertificateValidationCallback = Accept },
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    readonly CancellationTokenSource cancel = new();
    readonly MemoryStream body = new();
    readonly string? file;
    readonly Func<string, bool>? isRight;
    readonly byte[]? ownBuffer;
    volatile bool done;
    volatile float progress;

    /// <summary>Accepts a certificate that the machine doesn't know. Set for the server on this machine only.</summary>
    public static ref Func<X509Certificate?, bool>? TrustsAlso => ref RunningGame.Keeps<Func<X509Certificate?, bool>?>();

    HttpTransfer(HttpRequestMessage request, string? file = null, Func<string, bool>? isRight = null, byte[]? buffer = null)
    {
        (this.file, this.isRight, ownBuffer) = (file, isRight, buffer);
        Url = request.RequestUri!.OriginalString;
        var outside = World.Current.Outside;
        outside.Begin($"{request.Method} {Url}", async () =>
        {
            using (outside.Closing.Register(Dispose)) await Send(request).ConfigureAwait(false);
        });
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

    public static HttpTransfer Get(string url, IReadOnlyDictionary<string, string> headers) =>
        new(Request(HttpMethod.Get, url, headers, null));

    /// <summary>A body is never empty, or some servers take the request for a GET.</summary>
    public static HttpTransfer Post(string url, IReadOnlyDictionary<string, string> headers, byte[]? data) =>
        new(Request(HttpMethod.Post, url, headers, data ?? [0]));

    /// <summary>Writes what comes straight to a file, which is whole at the end or not there.</summary>
    /// <param name="isRight">Looks at the file, on another thread, before it gets its name. Answering false fails the transfer.</param>
    /// <param name="buffer">What the pieces pass through on their way to the file.</param>
    public static HttpTransfer Download(string url, IReadOnlyDictionary<string, string> headers, string path,
        Func<string, bool>? isRight = null, byte[]? buffer = null) =>
        new(Request(HttpMethod.Get, url, headers, null), path, isRight, buffer);

    public void Dispose() => cancel.Cancel();

    static HttpRequestMessage Request(HttpMethod method, string url, IReadOnlyDictionary<string, string> headers, byte[]? data)
    {
        var request = new HttpRequestMessage(method, url);
        if (data != null) request.Content = new ByteArrayContent(data);
        foreach (var (name, value) in headers)
        {
            var isOfBody = name.Equals("Content-Type", StringComparison.OrdinalIgnoreCase);
            if (isOfBody) request.Content?.Headers.ContentType = MediaTypeHeaderValue.Parse(value);
            else request.Headers.TryAddWithoutValidation(name, value);
        }
        return request;
    }

    async Task Send(HttpRequestMessage request)
    {
        try
        {
            if (request.RequestUri!.IsFile)
            {
                using var local = new StreamContent(File.OpenRead(request.RequestUri.LocalPath));
                await Take(local).ConfigureAwait(false);
                return;
            }
            using var response =
                await Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancel.Token).ConfigureAwait(false);
            Status = (int)response.StatusCode;
            foreach (var (name, values) in response.Headers.Concat(response.Content.Headers))
                ResponseHeaders[name] = string.Join(",", values);
            await Take(response.Content).ConfigureAwait(false);
            if (Status >= 400) Error = $"{Status} {response.ReasonPhrase}";
        }
        catch (Exception exception)
        {
            Error = "Transfer failed: " + exception.GetBaseException().Message;
        }
        finally
        {
            request.Dispose();
            progress = 1;
            done = true;
        }
    }

    Task Take(HttpContent content) => file != null && Status < 400 ? Save(content, file) : Receive(content, body);

    async Task Save(HttpContent content, string path)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        var part = $"{path}.{Guid.NewGuid():N}.part";
        try
        {
            await using (var output = File.Create(part)) await Receive(content, output).ConfigureAwait(false);
            if (isRight?.Invoke(part) == false) throw new IOException("the file has come with other content than was announced");
            File.Move(part, path, overwrite: true);
        }
        finally { File.Delete(part); }
    }

    async Task Receive(HttpContent content, Stream output)
    {
        var length = content.Headers.ContentLength;
        var buffer = ownBuffer ?? new byte[64 * 1024];
        var received = 0L;
        await using var stream = await content.ReadAsStreamAsync(cancel.Token).ConfigureAwait(false);
        int read;
        while ((read = await stream.ReadAsync(buffer, cancel.Token).ConfigureAwait(false)) > 0)
        {
            await output.WriteAsync(buffer.AsMemory(0, read), cancel.Token).ConfigureAwait(false);
            received += read;
            progress = length > 0 ? (float)received / length.Value : 1 - 1 / (1 + received / 65536f);
        }
        // a line that breaks off looks like an ordinary end
        if (length is { } announced && received < announced) throw new IOException($"only {received} of {announced} bytes came");
    }

    static bool Accept(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors) =>
        errors == SslPolicyErrors.None || TrustsAlso?.Invoke(certificate) == true;
}
