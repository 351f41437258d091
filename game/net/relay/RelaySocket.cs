/*
 * Wraps one Socket.IO connection that is used once: RelayLine creates it, calls Connect, polls
 * IsLost and IsSilent while it stands, and disposes of it before making the next. Sending and
 * closing run as tasks begun through world.Outside, and callbacks arrive on network threads, so
 * the state that both sides touch goes through Volatile or Interlocked. The certificate is checked
 * during the handshake, and the relay's greeting sets how long it may stay silent.
 */
using System.Security.Cryptography.X509Certificates;
using System.Text.Json;
using Engine;
using Microsoft.Extensions.DependencyInjection;
using SocketIOClient;
using SocketIOClient.Common;
using SocketIOClient.Common.Messages;
using SocketIOClient.Infrastructure;
using SocketIOClient.Protocol.WebSocket;
using SocketIOClient.Serializer;
using SocketIOClient.Session.WebSocket.EngineIOAdapter;

namespace Zephan.Reflector;

/// <summary>One connection to a relay, from its handshake to its end. What it hears is told on the network's threads.</summary>
sealed class RelaySocket : IDisposable
{
    readonly World world;
    readonly Uri url;
    readonly SocketIO socket;
    readonly CancellationTokenSource closing;
    /// <summary>
    /// Complete from the start, so that Dispose has nothing to wait for when Connect wasn't called.
    /// </summary>
    Task connecting = Task.CompletedTask;
    /// <summary>
    /// Null until the handshake has succeeded, as it is joined under the id that the socket gets
    /// then.
    /// </summary>
    Passage? passage;
    /// <summary>
    /// Both in seconds. IsSilent alone touches lastSign; longestSilence is written when the
    /// greeting arrives.
    /// </summary>
    double lastSign, longestSilence;
    int isLost, wasPinged;
    bool isDisposed;

    public RelaySocket(World world, Uri url, string space, Action<string, string?> heard, Action refused)
    {
        (this.world, this.url) = (world, url);
        // Linked, so that the world's closing also ends a handshake or a disconnect in progress.
        closing = CancellationTokenSource.CreateLinkedTokenSource(world.Outside.Closing);
        // Reconnection stays off because RelayLine follows a dead connection with a new
        // RelaySocket.
        var options = new SocketIOOptions
        {
            Path = url.AbsolutePath,
            Transport = TransportProtocol.WebSocket,
            AutoUpgrade = false,
            Reconnection = false,
            // counted by the machine's clock; whoever connects gives up by the game's
            ConnectionTimeout = TimeSpan.FromHours(1),
        };
        var trust = new WebSocketOptions { RemoteCertificateValidationCallback = (_, presented, _, _) => Accept(presented, refused) };
        // The url is split: its path became the option Path above, while the namespace takes its
        // place in the Uri. The adapter is swapped for Greeted, which needs this object to store
        // the greeting's times.
        socket = new(new Uri(url.GetLeftPart(UriPartial.Authority) + space), options, services => services
            .AddSingleton(trust)
            .AddKeyedScoped<IWebSocketEngineIOAdapter>(EngineIOCompatibility.WebSocketEngineIO4,
                (all, _) => ActivatorUtilities.CreateInstance<Greeted>(all, this)));
        socket.OnDisconnected += (_, _) => Lose();
        // Leaves just a mark; IsSilent reads the game's clock for it, on the thread that asks.
        socket.OnPing += (_, _) => Volatile.Write(ref wasPinged, 1);
        socket.OnAny((name, context) => Arrive(() => heard(name, TextOf(context))));
    }

    public bool IsLost => Volatile.Read(ref isLost) == 1;

    /// <summary>
    /// The relay hasn't pinged for longer than it promised. To be asked in each frame: counted in seconds of play, so that a leap of the
    /// clock changes nothing.
    /// </summary>
    public bool IsSilent()
    {
        // Taking the mark and clearing it is one step, so a ping in between isn't lost. With a
        // limit of 45 and a ping noticed at 100, the line counts as silent from 145. Before the
        // greeting the limit is 0 and the answer is true, so ask after Connect has succeeded.
        if (Interlocked.Exchange(ref wasPinged, 0) == 1) lastSign = world.Now;
        return world.Now - lastSign >= Volatile.Read(ref longestSilence);
    }

    public Task Connect() => connecting = world.Outside.Begin($"the handshake with {url.AbsolutePath}", async () =>
    {
        await socket.ConnectAsync(closing.Token).ConfigureAwait(false);
        // The handshake counts as a first sign of life; without it the silence would be measured
        // from 0 on the world's clock.
        Volatile.Write(ref wasPinged, 1);
        passage = world.Outside.Join(socket.Id!);
    });

    /// <summary>
    /// Needs a finished handshake, since passage is null before it. A failed send is logged and not
    /// reported to the caller: acknowledged then doesn't run, which is why LeaveRoom has a timer
    /// besides.
    /// </summary>
    public void Emit(string name, string text, Action? acknowledged) => world.Outside.Begin($"the relay's {name}", async () =>
    {
        object[] arguments = [text];
        passage!.Sent();
        try
        {
            if (acknowledged == null) await socket.EmitAsync(name, arguments).ConfigureAwait(false);
            else await socket.EmitAsync(name, arguments, _ => Arrive(acknowledged)).ConfigureAwait(false);
        }
        catch (Exception exception)
        {
            passage.Arrived();
            Log.Warning($"relay: {exception.GetBaseException().Message}");
        }
    });

    public void Dispose()
    {
        // RelayLine can come here twice, from its own Dispose and again when its loop ends.
        if (isDisposed) return;
        isDisposed = true;
        world.Outside.Begin("the end of a line", async () =>
        {
            // Cancels an unfinished handshake only. After a finished one the token must stay
            // usable, as the disconnect below waits with it.
            if (!connecting.IsCompleted) await closing.CancelAsync().ConfigureAwait(false);
            // A handshake that failed or was cancelled must not stop the cleaning up that follows.
            await connecting.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            if (passage != null && !IsLost)
                await socket.DisconnectAsync().WaitAsync(closing.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            // Makes sure that the passage is left even if no disconnect was reported; after an
            // earlier Lose it does nothing.
            Lose();
            socket.Dispose();
            closing.Dispose();
        });
    }

    void Lose()
    {
        // The network's report and Dispose may meet here; the exchange lets the first one through,
        // so Leave is called once.
        if (Interlocked.Exchange(ref isLost, 1) == 0) passage?.Leave();
    }

    Task Arrive(Action tell)
    {
        tell();
        passage?.Arrived();
        return Task.CompletedTask;
    }

    bool Accept(X509Certificate? presented, Action refused)
    {
        // While no list has come, Default is null and the relay is refused; so is one that
        // presents no certificate. The refusal makes the connector ask for the list again.
        var accepted = CertificateVerifier.Default?.IsValid(url, presented == null ? [] : [presented]) == true;
        if (!accepted) refused();
        return accepted;
    }

    /// <summary>Reads in the relay's greeting how often it will ping, and how long it waits for an answer.</summary>
    sealed class Greeted(IStopwatch clock, ISerializer reader, IWebSocketAdapter line, RelaySocket owner)
        : WebSocketEngineIO4Adapter(clock, reader, line)
    {
        /// <summary>
        /// The greeting counts in milliseconds: an interval of 25000 and a timeout of 20000 give 45
        /// seconds.
        /// </summary>
        protected override void OnOpenedMessageReceived(OpenedMessage message) =>
            Volatile.Write(ref owner.longestSilence, (message.PingInterval + message.PingTimeout) / 1000.0);
    }

    static string? TextOf(IEventContext context)
    {
        // An event without arguments, or whose first isn't a text, is still told, with null for
        // its text.
        try { return context.GetValue<string>(0); }
        catch (Exception exception) when (exception is JsonException or ArgumentOutOfRangeException or InvalidOperationException)
        {
            return null;
        }
    }
}
