/*
 * Runs one routine that waits, sends a GET to the address, waits for its end and starts over,
 * without looking at the answer.
 */
using System.Collections;
using Engine;

namespace Zephan.Http.Util;

/// <summary>Asks for an address now and then, so that the line to a server stays warm.</summary>
public sealed class ConnectivityKeeper : RootSingleton<ConnectivityKeeper>
{
    static ref string? url => ref RunningGame.Keeps<string?>();
    static ref Routine? polling => ref RunningGame.Keeps<Routine?>();

    public static ref int PollingIntervalSeconds => ref RunningGame.Keeps<int>(static () => 20);

    public static void Activate(string address)
    {
        // A repeated call with the same address must not restart the wait, or frequent calls would
        // put the request off forever.
        if (polling is { Ended: false } && url == address) return;
        url = address;
        polling?.Stop();
        polling = Instance.Run(Polling());
    }

    public static void Deactivate() => polling?.Stop();

    static IEnumerator Polling()
    {
        while (true)
        {
            // The interval is read anew each round, so a change counts from the next wait.
            yield return Wait.Seconds(PollingIntervalSeconds);
            using var transfer = HttpTransfer.Get(url!, new Dictionary<string, string>());
            yield return Wait.Until(() => transfer.IsDone);
        }
    }
}
