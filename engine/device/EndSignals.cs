using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Ctrl+C in the terminal, or a system that shuts down, asks the game to end in good order. Asked again, it ends at once: it may be stuck.
/// </summary>
public sealed class EndSignals : IDisposable
{
    readonly Action end;
    readonly PosixSignalRegistration interrupted, terminated;
    bool isAsked;

    /// <param name="end">Is called on a thread of its own.</param>
    public EndSignals(Action end)
    {
        this.end = end;
        interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Ask);
        terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Ask);
    }

    void Ask(PosixSignalContext signal)
    {
        signal.Cancel = !isAsked;
        isAsked = true;
        end();
    }

    public void Dispose()
    {
        interrupted.Dispose();
        terminated.Dispose();
    }
}
