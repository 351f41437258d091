using System.Collections.Concurrent;
using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;

namespace Server;

/// One client's open line. What is said on it waits in a queue, so that a slow listener holds up nobody else.
sealed class Line
{
    /// What clients say fills a part of this.
    public const int LongestMessage = 64 << 10;

    /// Who asks on and on and never listens would fill the memory with answers.
    const int MostUnheard = 4 << 20;

    const string Namespace = "/trellis";

    readonly WebSocket socket;
    readonly LocalServer server;
    readonly Channel<string> waiting = Channel.CreateUnbounded<string>(new() { SingleReader = true });
    readonly ConcurrentQueue<Packet> delayed = [];
    readonly byte[] buffer = new byte[16 << 10];
    int unheard;

    public Line(WebSocket socket, LocalServer server)
    {
        (this.socket, this.server) = (socket, server);
        Passage = server.Outside.Join(Id);
    }

    public string Id { get; } = Session.Draw();

    /// Counts the events, acknowledgements and pings that are on their way.
    public Engine.Passage Passage { get; }

    public bool IsSilenced => server.Trouble.Relay != RelayTrouble.None;

    /// For what keeps the line itself alive: no delay holds it.
    public void SayAtOnce(string message)
    {
        Interlocked.Add(ref unheard, message.Length);
        waiting.Writer.TryWrite(message);
    }

    /// Every event has one argument, a text.
    public void Emit(string name, string text) => Say(new Packet(Packet.Event, Namespace, "", WireText.Write(new[] { name, text })));

    /// An event or an acknowledgement.
    public void Say(Packet packet)
    {
        var delay = server.Trouble.Delay;
        delayed.Enqueue(packet);
        // whichever time is up, the oldest goes: nothing overtakes
        if (delay == TimeSpan.Zero) SendOldest();
        else server.Options.Clock.CreateTimer(_ => SendOldest(), null, delay, Timeout.InfiniteTimeSpan);
    }

    void SendOldest()
    {
        lock (waiting)
        {
            if (!delayed.TryDequeue(out var packet) || IsSilenced) return;
            Passage.Sent();
            SayAtOnce($"4{packet}");
        }
    }

    public async Task Write(CancellationToken cancel)
    {
        await foreach (var text in waiting.Reader.ReadAllAsync(cancel))
        {
            await socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, true, cancel);
            Interlocked.Add(ref unheard, -text.Length);
        }
    }

    /// The next message, or null when the client has closed the line or is to be cut off.
    public async Task<string?> Read(CancellationToken cancel)
    {
        using var message = new MemoryStream();
        while (Volatile.Read(ref unheard) <= MostUnheard)
        {
            var part = await socket.ReceiveAsync(buffer, cancel);
            if (part.MessageType != WebSocketMessageType.Text || message.Length + part.Count > LongestMessage) return null;
            message.Write(buffer, 0, part.Count);
            if (part.EndOfMessage) return Encoding.UTF8.GetString(message.GetBuffer(), 0, (int)message.Length);
        }
        return null;
    }
}
