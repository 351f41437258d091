using System.Collections;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Engine;

namespace Zephan.Http.Util;

/// <summary>Whether the device has any network. Tests and a run that plays "offline" put their own answer here.</summary>
public static class Reachability
{
    public static ref Func<bool> Ask => ref RunningGame.Keeps<Func<bool>>(static () => NetworkInterface.GetIsNetworkAvailable);

    public static bool Reachable => Ask();
}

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
        cancel.Cancel();
        resultCallback(answer.IsCompletedSuccessfully ? Status.Available : Status.NotAvailable);
    }

    static async Task Reach(Uri address, CancellationToken cancel)
    {
        using var client = new TcpClient();
        await client.ConnectAsync(address.Host, address.Port, cancel).ConfigureAwait(false);
    }
}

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
            do yield return null;
            while (!answered);
        }
        // whoever is told may want to wait again
        probing = null;
        OnReachable.Dispatch();
    }
}
