using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;

namespace Server;

/// One client's open line. What is said on it waits in a queue, so that a slow listener holds up nobody else.
sealed class Line(WebSocket socket, Func<Trouble> trouble)
{
    const int LongestMessage = 1 << 20;
    const string Namespace = "/trellis";

    readonly Channel<(long Due, string Text)> waiting = Channel.CreateUnbounded<(long, string)>(new() { SingleReader = true });
    readonly byte[] buffer = new byte[16 << 10];

    public string Id { get; } = Session.Draw();

    public void Say(string message) =>
        waiting.Writer.TryWrite((Environment.TickCount64 + (long)trouble().Delay.TotalMilliseconds, message));

    public void Say(Packet packet) => Say($"4{packet}");

    /// Every event has one argument, a text.
    public void Emit(string name, string text) => Say(new Packet(Packet.Event, Namespace, "", WireText.Write(new[] { name, text })));

    public async Task Write(CancellationToken cancel)
    {
        await foreach (var (due, text) in waiting.Reader.ReadAllAsync(cancel))
        {
            if (due - Environment.TickCount64 is > 0 and var early) await Task.Delay((int)early, cancel);
            if (trouble().Relay == RelayTrouble.None) await socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, true, cancel);
        }
    }

    /// The next message, or null when the client has closed the line.
    public async Task<string?> Read(CancellationToken cancel)
    {
        using var message = new MemoryStream();
        while (true)
        {
            var part = await socket.ReceiveAsync(buffer, cancel);
            if (part.MessageType != WebSocketMessageType.Text || message.Length + part.Count > LongestMessage) return null;
            message.Write(buffer, 0, part.Count);
            if (part.EndOfMessage) return Encoding.UTF8.GetString(message.GetBuffer(), 0, (int)message.Length);
        }
    }
}
