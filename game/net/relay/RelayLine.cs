using System.Collections;
using Engine;

namespace Zephan.Reflector;

/// <summary>
/// One line to one namespace of a relay, kept open until it is closed here: whatever cuts it or lets it fall silent, a new
/// one follows a second later. Everything is told on the main thread, in the order in which it came, and all waits are the game's.
/// </summary>
public sealed class RelayLine(string url, string space, TimeSpan timeout) : IDisposable
{
    const float Pause = 1;

    readonly World world = World.Current;
    readonly Uri address = new(url);
    RelaySocket? socket;
    bool begun, isClosed;

    public bool IsOpen { get; private set; }

    /// <summary>Begins to connect; the second time does nothing.</summary>
    public void Open()
    {
        if (begun) return;
        begun = true;
        ZephanCoroutine.Process(KeepOpen());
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
        if (IsOpen) socket!.Emit(name, text, acknowledged == null ? null : () => Tell(acknowledged));
        else Log.Info($"relay: \"{name}\" isn't sent, the line is down");
    }

    public void Dispose()
    {
        (IsOpen, isClosed) = (false, true);
        socket?.Dispose();
    }

    IEnumerator KeepOpen()
    {
        while (!isClosed)
        {
            socket = new RelaySocket(world, address, space, (name, text) => Tell(() => Heard?.Invoke(name, text)), () => Tell(Refused));
            yield return Hold(socket);
            socket.Dispose();
            yield return Wait.Seconds(Pause);
        }
    }

    /// <summary>Ends when the line is gone: cut, silent for too long, or closed by us.</summary>
    IEnumerator Hold(RelaySocket line)
    {
        var (connecting, limit) = (line.Connect(), world.RealNow + timeout.TotalSeconds);
        yield return Wait.Until(() => connecting.IsCompleted || world.RealNow >= limit || isClosed);
        if (isClosed) yield break;
        if (!connecting.IsCompletedSuccessfully)
        {
            Log.Info($"relay {address.Authority}: {connecting.Exception?.GetBaseException().Message ?? "no answer"}");
            yield break;
        }
        IsOpen = true;
        Tell(Connected);
        yield return Wait.Until(() => line.IsLost || line.IsSilent() || isClosed);
        IsOpen = false;
        Tell(Lost);
    }

    void Tell(Action? action) => ZephanCoroutine.RunInMainThread(() =>
    {
        // a listener that fails must not take the line with it
        try { if (!isClosed) action?.Invoke(); }
        catch (Exception exception) { Log.Error($"relay {space}", exception); }
    });
}
