/*
 * Lets a test speak and listen on a relay line step by step. Enter opens the line; Join, Leave and
 * Ask send requests that Request builds as JSON text; the socket's callback puts what arrives into
 * the queue heard. Next takes from that queue in order of arrival, so a test has to take earlier
 * news before it can look at later ones. DisposeAsync ends the line first and the queue after it.
 */
using System.Collections.Concurrent;
using System.Text.Json.Nodes;
using Microsoft.Extensions.DependencyInjection;
using Server;
using SocketIOClient;
using SocketIOClient.Common;
using SocketIOClient.Protocol.WebSocket;

namespace Tests;

/// A member of a relay room, played by the test over the package that the game uses.
sealed class Member : IAsyncDisposable
{
    public sealed record News(string Name, string From, JsonNode Payload);

    readonly SocketIOClient.SocketIO socket;
    /// <summary>
    /// Filled by the socket's callback and emptied by the test, which may run on different threads,
    /// hence a blocking collection.
    /// </summary>
    readonly BlockingCollection<(string Name, string Text)> heard = [];
    readonly TaskCompletionSource lost = new(TaskCreationOptions.RunContinuationsAsynchronously);
    readonly string uuid;
    readonly string? sessionId;

    /// <summary>
    /// The certificate is accepted by its thumbprint alone, so no trust store has to know it.
    /// Without reconnection a lost line stays lost, and Lost completes.
    /// </summary>
    Member(LocalServer server, string uuid, string? sessionId)
    {
        (this.uuid, this.sessionId) = (uuid, sessionId);
        socket = new(new Uri($"https://{server.Domain}/trellis"), new SocketIOOptions
        {
            Path = "/relay-7/socket.io/",
            Transport = TransportProtocol.WebSocket,
            AutoUpgrade = false,
            Reconnection = false,
        }, services => services.AddSingleton(new WebSocketOptions
        {
            RemoteCertificateValidationCallback = (_, presented, _, _) => presented?.GetCertHashString() == server.Thumbprint,
        }));
        socket.OnDisconnected += (_, _) => lost.TrySetResult();
        socket.OnAny((name, context) =>
        {
            heard.Add((name, context.GetValue<string>(0)!));
            return Task.CompletedTask;
        });
    }

    public Task Lost => lost.Task;

    public static async Task<Member> Enter(LocalServer server, Visitor player)
    {
        var member = new Member(server, player.Uuid, player.SessionId);
        await member.socket.ConnectAsync();
        return member;
    }

    /// <summary>
    /// The room is named in the payload and in the query of redirect_url, while the outer room_id
    /// goes out as null.
    /// </summary>
    public Task Join(string room, string feature = "lumo") => Ask("room_join", null, new()
    {
        ["payload"] = new JsonObject { ["room_id"] = room }.ToJsonString(),
        ["redirect_url"] = $"http://inner/json/{feature}/join_room?room_id={room}",
    });

    public async Task Leave(string room)
    {
        var done = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        var request = Request(room, new() { ["redirect_url"] = $"http://inner/json/lumo/leave_room?room_id={room}" });
        // The acknowledgement completes the task, so Leave returns only when the relay has
        // answered, or throws a TimeoutException once Patience has run out.
        await socket.EmitAsync("room_leave", [request], _ =>
        {
            done.SetResult();
            return Task.CompletedTask;
        });
        await done.Task.WaitAsync(Running.Patience);
    }

    public Task Ask(string request, string? room, JsonObject more) => socket.EmitAsync(request, [Request(room, more)]);

    /// The next thing heard. It must come soon.
    public News Next()
    {
        Assert.True(heard.TryTake(out var news, Running.Patience), $"{uuid} hears nothing");
        var text = JsonNode.Parse(news.Text)!;
        // A payload is JSON inside a text and is parsed a second time; a message without one is
        // handed over whole, and From is empty where no from_uuid came.
        return new(news.Name, (string?)text["from_uuid"] ?? "", text["payload"] is { } payload ? Unwrap((string)payload!) : text);
    }

    /// A packed push is no JSON, and stays a text.
    static JsonNode Unwrap(string payload) => payload.StartsWith('e') ? JsonValue.Create(payload) : JsonNode.Parse(payload)!;

    /// What the relay has told it before is heard before the complaint about this.
    public async Task HearsNothing()
    {
        // Silence cannot be waited for, so an error is provoked as an end mark: unread news would
        // come out of the queue in its place and fail the comparison.
        await Ask("broadcast", "no such room", []);
        Assert.Equal("""{"error_message":"E_NOT_JOINED_ROOM"}""", Next().Payload.ToJsonString());
    }

    public bool HasNews => heard.Count > 0;

    public async ValueTask DisposeAsync()
    {
        await socket.DisconnectAsync();
        socket.Dispose();
        heard.Dispose();
    }

    string Request(string? room, JsonObject more)
    {
        var request = new JsonObject { ["request_timestamp"] = 1735000000000, ["uuid"] = uuid, ["room_id"] = room };
        // A JsonNode can have only one parent, so the values are cloned. Entries of more may
        // replace the three above, but not custom_headers, which is set afterwards.
        foreach (var (name, value) in more) request[name] = value?.DeepClone();
        request["custom_headers"] =
            new JsonObject { ["Accept"] = "application/json", ["Cookie"] = $"PHPSESSID={sessionId}", ["Uuid"] = uuid };
        return request.ToJsonString();
    }
}
