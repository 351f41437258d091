using Engine;
using Microsoft.Extensions.DependencyInjection;
using SocketIOClient;
using SocketIOClient.Common;
using SocketIOClient.Protocol.WebSocket;

namespace Zephan.Reflector;

/// <summary>
/// One line to one namespace of a relay, kept open until it is closed here: whatever cuts it or lets it fall silent, a new
/// one follows a second later. Everything is told on the main thread, in the order in which it came.
/// </summary>
public sealed class RelayLine : IDisposable
{
    static readonly TimeSpan pause = TimeSpan.FromSeconds(1);

    /// <summary>A relay pings every 25 seconds and allows 20 for the answer.</summary>
    static readonly TimeSpan longestSilence = TimeSpan.FromSeconds(45);

    readonly Uri url;
    readonly string space;
    readonly TimeSpan timeout;
    readonly CancellationTokenSource closing = new();
    SocketIO? socket;
    long lastSign;
    bool begun;

    public RelayLine(string url, string space, TimeSpan timeout)
    {
        (this.url, this.space, this.timeout) = (new Uri(url), space, timeout);
        // it brings what the network's threads have to tell
        ZephanCoroutine.Initialize();
    }

    public bool IsOpen { get; private set; }

    /// <summary>Begins to connect; the second time does nothing.</summary>
    public void Open()
    {
        if (begun) return;
        begun = true;
        _ = Task.Run(KeepOpen);
    }

    /// <summary>A line stands, the first time or again.</summary>
    public event Action? Connected;

    /// <summary>The line that stood is gone. Until the next one stands, nothing is sent.</summary>
    public event Action? Lost;

    /// <summary>An event's name and, where it has one, its text.</summary>
    public event Action<string, string?>? Heard;

    /// <summary>The relay's certificate isn't among those known.</summary>
    public event Action? Refused;

    public void Emit(string name, string text, Action? acknowledged)
    {
        if (!IsOpen || socket is not { } line)
        {
            Log.Info($"relay: \"{name}\" isn't sent, the line is down");
            return;
        }
        var sent = acknowledged == null
            ? line.EmitAsync(name, new object[] { text })
            : line.EmitAsync(name, new object[] { text }, _ => { Tell(acknowledged); return Task.CompletedTask; });
        sent.ContinueWith(static task => Log.Warning($"relay: {task.Exception!.GetBaseException().Message}"), TaskContinuationOptions.OnlyOnFaulted);
    }

    public void Dispose()
    {
        IsOpen = false;
        closing.Cancel();
    }

    void Down()
    {
        if (!IsOpen) return;
        IsOpen = false;
        Lost?.Invoke();
    }

    async Task KeepOpen()
    {
        while (!closing.IsCancellationRequested)
        {
            try { await HoldOne(); }
            catch (Exception exception) when (exception is not OperationCanceledException) { Log.Info($"relay {url.Authority}: {exception.GetBaseException().Message}"); }
            catch (OperationCanceledException) { }
            Tell(Down);
            await Task.Delay(pause, closing.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }
    }

    /// <summary>Returns when the line is gone: cut, silent for too long, or closed by us.</summary>
    async Task HoldOne()
    {
        using var line = Create();
        var lost = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        line.OnDisconnected += (_, _) => lost.TrySetResult();
        line.OnPing += (_, _) => Volatile.Write(ref lastSign, Environment.TickCount64);
        line.OnAny((name, context) =>
        {
            var text = TextOf(context);
            Tell(() => Heard?.Invoke(name, text));
            return Task.CompletedTask;
        });

        using (var limit = CancellationTokenSource.CreateLinkedTokenSource(closing.Token))
        {
            limit.CancelAfter(timeout);
            await line.ConnectAsync(limit.Token);
        }
        Volatile.Write(ref lastSign, Environment.TickCount64);
        socket = line;
        Tell(() =>
        {
            IsOpen = true;
            Connected?.Invoke();
        });
        while (!lost.Task.IsCompleted && !closing.IsCancellationRequested && Environment.TickCount64 - Volatile.Read(ref lastSign) < longestSilence.TotalMilliseconds)
            await Task.WhenAny(lost.Task, Task.Delay(pause, closing.Token));
        socket = null;
        await line.DisconnectAsync().WaitAsync(pause).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
    }

    SocketIO Create() => new(new Uri(url.GetLeftPart(UriPartial.Authority) + space), new SocketIOOptions
    {
        Path = url.AbsolutePath,
        Transport = TransportProtocol.WebSocket,
        AutoUpgrade = false,
        Reconnection = false,
        ConnectionTimeout = timeout,
    }, services => services.AddSingleton(new WebSocketOptions
    {
        RemoteCertificateValidationCallback = (_, presented, _, _) =>
        {
            var accepted = CertificateVerifier.Default?.IsValid(url, presented == null ? [] : [presented]) == true;
            if (!accepted) Tell(() => Refused?.Invoke());
            return accepted;
        },
    }));

    static string? TextOf(IEventContext context)
    {
        try { return context.GetValue<string>(0); }
        catch (Exception exception) when (exception is System.Text.Json.JsonException or ArgumentOutOfRangeException or InvalidOperationException) { return null; }
    }

    void Tell(Action action) => ZephanCoroutine.RunInMainThread(() =>
    {
        if (!closing.IsCancellationRequested) action();
    });
}
