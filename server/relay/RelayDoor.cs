using System.Text.Json;
using Microsoft.AspNetCore.Http;

namespace Server;

/// Speaks Socket.IO (protocol 4, over WebSocket only) with the clients of the relay.
sealed class RelayDoor(LocalServer server)
{
    /// A line that lies silent for the sum of both is dead. Battles wait five seconds for each other, so the pings come often.
    const int PingInterval = 5000, PingTimeout = 10000;

    const string Close = "1", Ping = "2";

    CancellationTokenSource cut = new();

    public async Task Handle(HttpContext http)
    {
        if (server.Trouble.Relay == RelayTrouble.Cut)
        {
            http.Abort();
            return;
        }
        if (!http.WebSockets.IsWebSocketRequest)
        {
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }
        using var socket = await http.WebSockets.AcceptWebSocketAsync();
        var line = new Line(socket, () => server.Trouble);
        using var ends = CancellationTokenSource.CreateLinkedTokenSource(http.RequestAborted, cut.Token);
        try
        {
            await Task.WhenAny(Listen(line, ends), line.Write(ends.Token), PingOn(line, ends.Token));
        }
        finally
        {
            await ends.CancelAsync();
            server.Relay.Lose(line);
        }
    }

    public void CutAll() => Interlocked.Exchange(ref cut, new()).Cancel();

    static async Task PingOn(Line line, CancellationToken cancel)
    {
        while (true)
        {
            await Task.Delay(PingInterval, cancel);
            line.Say(Ping);
        }
    }

    async Task Listen(Line line, CancellationTokenSource ends)
    {
        line.Say("0" + WireText.Write(new { sid = line.Id, upgrades = Array.Empty<string>(), pingInterval = PingInterval, pingTimeout = PingTimeout, maxPayload = 1_000_000 }));
        while (true)
        {
            ends.CancelAfter(PingInterval + PingTimeout);
            var message = await line.Read(ends.Token);
            if (message is null or Close) return;
            if (server.Trouble.Relay != RelayTrouble.None || message.Length < 2) continue;
            if (message[0] == '4' && !Hear(line, Packet.Read(message[1..]))) return;
        }
    }

    /// False when the client has had enough.
    bool Hear(Line line, Packet packet)
    {
        switch (packet.Type)
        {
            case Packet.Connect when packet.Namespace is "/" or "/trellis":
                line.Say(packet with { Json = WireText.Write(new { sid = Session.Draw() }) });
                break;
            case Packet.Connect:
                line.Say(packet with { Type = Packet.Refused, Json = WireText.Write(new { message = "Invalid namespace" }) });
                break;
            case Packet.Event when Arguments(packet.Json) is [var name, var text, ..]:
                server.Relay.Hear(line, name, text);
                if (packet.Number != "") line.Say(packet with { Type = Packet.Acknowledgement, Json = "[]" });
                break;
            case Packet.Disconnect:
                return false;
        }
        return true;
    }

    static string[]? Arguments(string json)
    {
        try
        {
            return (string[]?)WireText.Read(json, typeof(string[]));
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
