/*
 * Keeps at most one probing coroutine, which repeats Connectivity checks until one succeeds and
 * then dispatches OnReachable. ActivateOnce does nothing while it runs; Cancel stops it without
 * telling the listeners.
 */
using System.Collections;
using Engine;

namespace Zephan.Http.Util;

/// <summary>Probes until the server answers, then tells everybody who waits.</summary>
public static class ReachabilityNotifier
{
    static ref Routine? probing => ref RunningGame.Keeps<Routine?>();

    public static Signal OnReachable => RunningGame.Owns<Signal>();

    public static void ActivateOnce() => ZephanCoroutine.RunInMainThread(static () =>
    {
        if (probing is not { Ended: false }) probing = ZephanCoroutine.Process(Probing());
    });

    public static void Cancel() => probing?.Stop();

    static IEnumerator Probing()
    {
        for (var status = Connectivity.Status.NotAvailable; status != Connectivity.Status.Available;)
        {
            var answered = false;
            new Connectivity().Check(answer => (status, answered) = (answer, true));
            // Without a network the answer can come at once; yielding at least once per attempt
            // keeps this loop from blocking the frame.
            do yield return null;
            while (!answered);
        }
        // whoever is told may want to wait again
        probing = null;
        OnReachable.Dispatch();
    }
}
