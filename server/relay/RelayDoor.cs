/*
 * Takes a client's request and stays with it until its WebSocket line ends. Handle wraps the
 * socket in a Line, greets the client, then runs Listen and the line's Write side by side until
 * either stops. Listen takes messages one after another and hands packets to Hear, which answers
 * connections itself and passes events to the Relay. The lines share one cancellation source,
 * through which CutAll ends them together.
 */
using System.Text.Json;
using Microsoft.AspNetCore.Http;

namespace Server;

/// Speaks Socket.IO (protocol 4, over WebSocket only) with the clients of the relay.
sealed class RelayDoor(LocalServer server)
{
    const string Close = "1", Pong = "3";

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
        var line = new Line(socket, server);
        // Three things can cancel this: the request's abort, CutAll, and a Pulse whose ping went
        // unanswered.
        using var ends = CancellationTokenSource.CreateLinkedTokenSource(http.RequestAborted, cut.Token);
        using var breaks = ends.Token.Register(line.Passage.Break);
        // a client that wasn't greeted answers no ping either, and the game would wait for that answer
        var isGreeted = !line.IsSilenced;
        using var pulse = isGreeted ? new Pulse(line, server.Options.Clock, () => End(ends)) : null;
        try
        {
            // the client waits in vain for its welcome, until its own time is up
            if (isGreeted) line.SayAtOnce(Opening(line));
            else server.Outside.Claim(http.Request.Path.Value!.TrimEnd('/'))?.Rest();
            await Task.WhenAny(Listen(line, pulse, ends.Token), line.Write(ends.Token));
        }
        finally
        {
            // Stops whichever loop still runs, and breaks the passage, before the room and the
            // passage let go of the line.
            await ends.CancelAsync();
            server.Relay.Lose(line);
            line.Passage.Leave();
        }
    }

    /// <summary>
    /// The new source is in place before the old one is cancelled, so a client that comes back at
    /// once isn't cut again.
    /// </summary>
    public void CutAll() => Interlocked.Exchange(ref cut, new()).Cancel();

    static void End(CancellationTokenSource ends)
    {
        try { ends.Cancel(); }
        catch (ObjectDisposedException) { } // it has ended by itself in this very moment
    }

    static string Opening(Line line) => "0" + WireText.Write(new
    {
        sid = line.Id,
        upgrades = Array.Empty<string>(),
        pingInterval = Pulse.Interval,
        pingTimeout = Pulse.Patience,
        maxPayload = Line.LongestMessage,
    });

    async Task Listen(Line line, Pulse? pulse, CancellationToken cancel)
    {
        while (await line.Read(cancel) is { } message and not Close)
        {
            if (message == Pong) pulse?.HearAnswer();
            // Skips whatever isn't "4" with at least one character after it, a pong included, so
            // Packet.Read finds a type.
            if (message is not ['4', _, ..]) continue;
            var packet = Packet.Read(message[1..]);
            if (packet.Type == Packet.Disconnect) return;
            if (!line.IsSilenced) Hear(line, packet);
            // Reported only after Hear has returned, and for a silenced line too, whose events go
            // unheard.
            if (packet.Type == Packet.Event) line.Passage.Arrived();
        }
    }

    void Hear(Line line, Packet packet)
    {
        switch (packet.Type)
        {
            case Packet.Connect when packet.Namespace is "/" or "/trellis":
                line.SayAtOnce($"4{packet with { Json = WireText.Write(new { sid = line.Id }) }}");
                break;
            case Packet.Connect:
                var refusal = packet with { Type = Packet.Refused, Json = WireText.Write(new { message = "Invalid namespace" }) };
                line.SayAtOnce($"4{refusal}");
                break;
            // An event without two leading texts is neither heard nor acknowledged.
            case Packet.Event when Arguments(packet.Json) is [{ } name, { } text, ..]:
                server.Relay.Hear(line, name, text);
                // Number and namespace are kept: "2/trellis,7[...]" is acknowledged with
                // "43/trellis,7[]".
                if (packet.Number != "") line.Say(packet with { Type = Packet.Acknowledgement, Json = "[]" });
                break;
        }
    }

    /// <summary>
    /// Null for unreadable JSON, which fits no case in Hear, so the line outlives it.
    /// </summary>
    static string?[]? Arguments(string json)
    {
        try
        {
            return (string?[]?)WireText.Read(json, typeof(string[]));
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
