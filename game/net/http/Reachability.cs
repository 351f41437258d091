using System.Collections;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Engine;

namespace Zephan.Http.Util;

/// <summary>Whether the device has any network. Tests and a run that plays "offline" put their own answer here.</summary>
public static class Reachability
{
    public static Func<bool> Ask { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    public static bool Reachable => Ask();
}

/// <summary>Asks whether the game's server can be reached: a network alone says little.</summary>
public sealed class Connectivity
{
    public enum Status { NotAvailable = 0, Available = 1 }

    /// <summary>"host:port" of the game's own server, which may lie on this very machine.</summary>
    public static string PingAddress { get; set; } = "";

    public static float Timeout { get; set; } = 2;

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
        var answer = Reach(cancel.Token);
        var end = World.Current.RealNow + Timeout;
        while (!answer.IsCompleted && World.Current.RealNow < end) yield return null;
        cancel.Cancel();
        resultCallback(answer.IsCompletedSuccessfully ? Status.Available : Status.NotAvailable);
    }

    static async Task Reach(CancellationToken cancel)
    {
        using var client = new TcpClient();
        var address = new Uri("tcp://" + PingAddress);
        await client.ConnectAsync(address.Host, address.Port < 0 ? 443 : address.Port, cancel).ConfigureAwait(false);
    }
}

/// <summary>Probes until the server answers, then tells everybody who waits.</summary>
public static class ReachabilityNotifier
{
    static bool active, checking;
    static Connectivity connectivity = new();

    public static readonly Signal OnReachable = new();

    public static void ActivateOnce()
    {
        if (active) return;
        active = true;
        ZephanCoroutine.RunInMainThread(() =>
        {
            (connectivity, checking) = (new Connectivity(), false);
            ZephanCoroutine.Process(Probing(), () => active = false);
        });
    }

    public static void Cancel() => active = false;

    static IEnumerator Probing()
    {
        while (active)
        {
            if (!checking)
            {
                checking = true;
                connectivity.Check(Result);
            }
            yield return null;
        }
    }

    static void Result(Connectivity.Status status)
    {
        checking = false;
        if (status != Connectivity.Status.Available || !active) return;
        active = false;
        OnReachable.Dispatch();
    }
}
