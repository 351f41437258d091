/*
 * Drives one HttpTransfer through repeated calls of update. While there is no transfer, update
 * goes through Begin, which makes one, waits for ReachabilityNotifier up to a deadline, or pauses
 * the scheduler. After that, update reports progress and ends in success or in Fail; cancel is the
 * other way out. Each outcome goes first to the constructor's callback and then to a signal of
 * ConnectionOperationScheduler. Callbacks run inside Guard, so one that throws is logged and the
 * signal still goes out.
 */
using Engine;
using LumoCommon.Util;
using Zephan.Http.Util;

namespace Zephan.Http;

/// <summary>
/// Carries out one connection: waits for the network, begins the transfer, watches that it moves, and tells the outcome once.
/// </summary>
public sealed class WwwOperation(
    string url, Func<HttpTransfer> wwwFactory, float timeout,
    Action<HttpTransfer> onFinish, Action<ZephanHttpException> onError, Action onCancel, Action<HttpTransfer> onProgress)
    : BasicOperation, IConnectionOperation
{
    public enum ErrorReason { NetworkError = 0, Timeout = 1 }

    HttpTransfer? www;
    /// <summary>
    /// Moves forward whenever progress rises, so Timeout limits the silence and not the whole
    /// transfer: a long download lives on as long as pieces keep coming.
    /// </summary>
    double startTime;
    float progress;
    /// <summary>
    /// Deadline on the device clock, set for as long as NetworkIsBack is subscribed; StopWaiting
    /// ends both together.
    /// </summary>
    TimeSpan? waitNetworkTimeout;

    public object? Tag { get; set; }
    public string Url { get; } = url;
    public float Timeout { get; set; } = timeout;

    protected override void update()
    {
        if (www == null && !Begin()) return;
        var transfer = www!;
        var timedOut = false;
        if (!transfer.IsDone)
        {
            if (transfer.Progress > progress)
            {
                (startTime, progress) = (World.Current.Now, transfer.Progress);
                Guard(() => onProgress(transfer));
            }
            if (World.Current.Now - startTime < Timeout) return;
            timedOut = true;
        }
        Guard(() => onProgress(transfer));
        // The progress callback may have cancelled this operation, and then no second outcome may
        // be told.
        if (resultStatus != null) return;

        if (transfer.Error != null) Fail(ErrorReason.NetworkError);
        else if (timedOut) Fail(ErrorReason.Timeout);
        else
        {
            resultStatus = OperationResultStatus.Succeeded;
            Guard(() => onFinish(transfer));
            ConnectionOperationScheduler.OnWwwFinish.Dispatch(this);
        }
    }

    /// <returns>Whether there is a transfer now.</returns>
    bool Begin()
    {
        if (!World.IsMainThread) return false;
        if (waitNetworkTimeout is { } end)
        {
            // Until the deadline each update only returns. After it the request fails without a
            // transfer, which Classify reports as Offline.
            if (DeviceClock.SinceStart < end) return false;
            StopWaiting();
            Fail(ErrorReason.NetworkError);
            return false;
        }
        // An address such as file: needs no network and skips the check.
        if (!Url.StartsWith("http", StringComparison.Ordinal) || Reachability.Reachable)
        {
            CreateTransfer();
            return true;
        }

        var args = new NetworkUnreachableArgs();
        ConnectionOperationScheduler.OnNetworkUnreachable.Dispatch(args);
        // Pausing sets no deadline and no listener, so the next update checks the network and asks
        // the listeners afresh.
        if (args.WaitingApproach == NetworkWaitingApproach.PauseScheduler)
        {
            ConnectionOperationScheduler.Paused = true;
            return false;
        }
        waitNetworkTimeout = DeviceClock.SinceStart + TimeSpan.FromMilliseconds(args.WaitTimeoutMilliSeconds);
        ReachabilityNotifier.OnReachable.AddListener(NetworkIsBack);
        ReachabilityNotifier.ActivateOnce();
        return false;
    }

    void CreateTransfer()
    {
        www = wwwFactory();
        startTime = World.Current.Now;
    }

    /// <summary>Heard once: a later success of the probe must not send the request again.</summary>
    void NetworkIsBack()
    {
        // Comparing with null gives false, so a signal heard when no wait is on does nothing.
        var inTime = DeviceClock.SinceStart < waitNetworkTimeout;
        if (!inTime) return;
        StopWaiting();
        if (www == null && resultStatus == null) CreateTransfer();
    }

    void StopWaiting()
    {
        waitNetworkTimeout = null;
        ReachabilityNotifier.OnReachable.RemoveListener(NetworkIsBack);
    }

    void Fail(ErrorReason reason)
    {
        var exception = Classify(reason);
        // Set before the callback and the signal, so that their handlers can read it.
        Error = exception;
        Guard(() => onError(exception));
        ConnectionOperationScheduler.OnConnectionError.Dispatch(this, exception);
    }

    /// <summary>
    /// Goes by the number the error begins with: "404 Not Found" becomes ClientError, 503
    /// ServerError. Text without a number counts as 0 and becomes NetworkError, or Offline if the
    /// network has gone by now.
    /// </summary>
    ZephanHttpException Classify(ErrorReason reason)
    {
        if (reason == ErrorReason.Timeout) return new(ZephanHttpException.Reason.Timeout, "Request timeout", www!);
        if (www == null) return new(ZephanHttpException.Reason.Offline, "Network is offline");
        return www.ErrorStatusCode() switch
        {
            < 400 when !Reachability.Reachable => new(ZephanHttpException.Reason.Offline, "Network is offline", www),
            < 400 => new(ZephanHttpException.Reason.NetworkError, www),
            < 500 => new(ZephanHttpException.Reason.ClientError, www),
            _ => new(ZephanHttpException.Reason.ServerError, www),
        };
    }

    protected override bool cancel()
    {
        if (waitNetworkTimeout != null) StopWaiting();
        // set before anybody hears of it: a handler may ask
        resultStatus = OperationResultStatus.Cancelled;
        Guard(onCancel);
        ConnectionOperationScheduler.OnWwwCancel.Dispatch(this);
        return true;
    }

    /// <summary>
    /// Without www the next update begins again. Progress must return to 0, or a new transfer would
    /// seem stalled until it passed the old mark.
    /// </summary>
    public override void Reset()
    {
        base.Reset();
        (www, progress) = (null, 0);
    }

    void Guard(Action call)
    {
        try { call(); }
        catch (Exception exception) { Log.Error(ToString(), exception); }
    }

    public override string ToString() => $"{nameof(WwwOperation)} {Url}";
}
