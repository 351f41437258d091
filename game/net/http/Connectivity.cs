/*
 * Tests the way to the game's server by opening a bare TCP connection to its host and port,
 * without sending a request. Check starts Probe as a coroutine on the main thread; Probe watches
 * the Reach task frame by frame and calls back once, when the task ends or the timeout has passed.
 */
using System.Collections;
using System.Net.Sockets;
using Engine;

namespace Zephan.Http.Util;

/// <summary>Asks whether the game's server can be reached: a network alone says little.</summary>
public sealed class Connectivity
{
    public enum Status { NotAvailable = 0, Available = 1 }

    /// <summary>The game's own server, which may lie on this very machine.</summary>
    public static string PingAddress => DefaultContainer.Resolve<INubboConfig>().GetBaseURL();

    public static ref float Timeout => ref RunningGame.Keeps<float>(static () => 2);

    public void Check(Action<Status> resultCallback) =>
        ZephanCoroutine.RunInMainThread(() => ZephanCoroutine.Process(Probe(resultCallback)));

    static IEnumerator Probe(Action<Status> resultCallback)
    {
        if (!Reachability.Reachable)
        {
            resultCallback(Status.NotAvailable);
            yield break;
        }
        using var cancel = new CancellationTokenSource();
        var (address, token) = (new Uri(PingAddress), cancel.Token);
        var answer = World.Current.Outside.Begin("a probe of the network", () => Reach(address, token));
        var end = World.Current.RealNow + Timeout;
        while (!answer.IsCompleted && World.Current.RealNow < end) yield return null;
        // Ends an attempt that is still pending when the timeout has passed.
        cancel.Cancel();
        // A refused connection, a failed name lookup and a timeout all count as NotAvailable.
        resultCallback(answer.IsCompletedSuccessfully ? Status.Available : Status.NotAvailable);
    }

    static async Task Reach(Uri address, CancellationToken cancel)
    {
        using var client = new TcpClient();
        await client.ConnectAsync(address.Host, address.Port, cancel).ConfigureAwait(false);
    }
}
