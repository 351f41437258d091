/*
 * Plays a client over HTTPS: Call wraps the payload in a MessagePack envelope, seals it with the
 * server's keys, posts it, and opens the answer into JSON. SessionId, UserId and Token go out with
 * each call; Login fills the first two, and an answer with a body replaces the token. Calls of one
 * visitor therefore belong one after another.
 */
using System.Buffers;
using System.Net.Http.Headers;
using System.Text.Json.Nodes;
using MessagePack;
using Server;

namespace Tests;

/// A client played by the test: it packs as clients do, whole numbers always in signed forms.
sealed class Visitor(LocalServer server, string uuid = "visitor-1") : IDisposable
{
    /// <summary>
    /// Code is 0 when the answer names no error, and also when the body was empty, so a test of
    /// bare HTTP failures has to look at Status.
    /// </summary>
    public sealed record Reply(int Status, HttpResponseHeaders Headers, JsonNode? Payload, int Code, JsonNode? Error);

    readonly HttpClient http =
        new(Trusting(server)) { BaseAddress = new Uri($"https://{server.Domain}"), Timeout = Running.Patience };
    readonly BodyCipher cipher = new(server.Keys);

    public string Uuid => uuid;
    public string? SessionId { get; set; }
    public int UserId { get; private set; }
    public string? Token { get; set; }

    /// <summary>
    /// Returns the visitor itself so that creation and login chain. An answer without a payload
    /// throws here instead of leaving a visitor with no session.
    /// </summary>
    public async Task<Visitor> Login()
    {
        var reply = await Call("/api/login", new { xuid = 7 });
        SessionId = (string)reply.Payload!["sessionId"]!;
        UserId = (int)reply.Payload["userId"]!;
        return this;
    }

    /// Sends the call and keeps the new token, as a client does that heard the answer.
    public async Task<Reply> Call(string path, object? payload = null)
    {
        Tell($"{uuid} asks {path} {WireText.Write(payload)}");
        using var content = new ByteArrayContent(cipher.Seal(Envelope(payload)));
        using var response = await http.PostAsync(path, content, TestContext.Current.CancellationToken);
        var body = await response.Content.ReadAsByteArrayAsync(TestContext.Current.CancellationToken);
        // An empty body has no envelope to open. It returns before the header checks, and the
        // token stays as it was.
        if (body.Length == 0) return new((int)response.StatusCode, response.Headers, null, 0, null);
        Assert.Equal("application/x-msgpack", response.Content.Headers.ContentType?.ToString());
        // Throws if the header is missing or comes twice, so an answer with a body must bring
        // exactly one token.
        Token = response.Headers.GetValues("X-ACTION-TOKEN").Single();
        var json = MessagePackSerializer.ConvertToJson(cipher.Open(body), cancellationToken: TestContext.Current.CancellationToken);
        var envelope = JsonNode.Parse(json)!;
        var error = envelope["errors"]?[0];
        if (error != null) Tell($"    and is refused: {WireText.Write(error)}");
        return new((int)response.StatusCode, response.Headers, envelope["payload"], (int?)error?["code"] ?? 0, error);
    }

    public void Dispose() => http.Dispose();

    /// A test that fails prints these lines below its bare values.
    static void Tell(string line) => TestContext.Current.TestOutputHelper?.WriteLine(line);

    /// <summary>
    /// The callback's result decides alone: a certificate passes if its hash equals the server's
    /// thumbprint, whatever the usual chain and name checks found.
    /// </summary>
    internal static SocketsHttpHandler Trusting(LocalServer server) => new()
    {
        SslOptions = { RemoteCertificateValidationCallback = (_, presented, _, _) => presented?.GetCertHashString() == server.Thumbprint },
    };

    byte[] Envelope(object? payload)
    {
        var buffer = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(buffer);
        // The property names become the keys of the map, so renaming one changes what is sent.
        Write(ref writer, new
        {
            payload,
            uuid,
            userId = UserId,
            sessionId = SessionId,
            actionToken = Token,
            ctag = (string?)null,
            actionTime = 133_000_000_000_000_000,
        });
        writer.Flush();
        return buffer.WrittenSpan.ToArray();
    }

    /// <summary>
    /// WriteInt32 and WriteInt64 keep the full signed form, where Write would pick the shortest: 7
    /// goes out as d2 00 00 00 07, not as the single byte 07.
    /// </summary>
    static void Write(ref MessagePackWriter writer, object? value)
    {
        switch (value)
        {
            case null: writer.WriteNil(); break;
            case string text: writer.Write(text); break;
            case bool flag: writer.Write(flag); break;
            case int number: writer.WriteInt32(number); break;
            case long number: writer.WriteInt64(number); break;
            case Array list:
                writer.WriteArrayHeader(list.Length);
                foreach (var item in list) Write(ref writer, item);
                break;
            // Whatever has no case above is written as a map of its public properties. A List or a
            // double would end up here too, so pass arrays and the types listed.
            default:
                var members = value.GetType().GetProperties();
                writer.WriteMapHeader(members.Length);
                foreach (var member in members)
                {
                    writer.Write(member.Name);
                    Write(ref writer, member.GetValue(value));
                }
                break;
        }
    }
}
