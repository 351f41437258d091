/*
 * Collects operations that failed and lets the game retry or cancel them in one go. Install ties
 * Failed to the scheduler's error signal. Failed proposes whether to keep an operation, lets
 * listeners of OnFilterConnection overrule that, and then stores it or gives it up. Resume and
 * cancel both empty the store through Take. The store and the signals belong to the running game,
 * not to static fields.
 */
using static Zephan.Http.ZephanHttpException;

namespace Zephan.Http;

/// <summary>Once installed, keeps connections that failed for the network's sake, to be taken up or given up together.</summary>
public static class RetryHelper
{
    /// <summary>
    /// Handed to the filter listeners, which may change NeedsSuspend; the value left after the
    /// dispatch decides.
    /// </summary>
    public sealed class FilterConnectionArg
    {
        public required ZephanHttpException.Reason Reason { get; init; }
        public required IConnectionOperation ConnectionOperation { get; init; }
        public bool NeedsSuspend { get; set; }
    }

    public sealed record AbandonConnectionArg(ZephanHttpException.Reason Reason, IConnectionOperation ConnectionOperation)
    {
        public override string ToString() => $"[abandon] reason = {Reason}\n{ConnectionOperation}";
    }

    static List<IConnectionOperation> suspendedConnections => RunningGame.Owns<List<IConnectionOperation>>();

    public static Signal<NetworkUnreachableArgs> OnNetworkUnreachable => RunningGame.Owns<Signal<NetworkUnreachableArgs>>();
    public static Signal<ZephanHttpException.Reason, string> OnFirstError => RunningGame.Owns<Signal<ZephanHttpException.Reason, string>>();
    public static Signal<FilterConnectionArg> OnFilterConnection => RunningGame.Owns<Signal<FilterConnectionArg>>();
    public static Signal<AbandonConnectionArg> OnAbandonConnection => RunningGame.Owns<Signal<AbandonConnectionArg>>();

    public static bool HasSuspendedConnection => suspendedConnections.Count > 0;
    public static IReadOnlyList<IConnectionOperation> SuspendedConnections => suspendedConnections;

    public static void Install()
    {
        ConnectionOperationScheduler.OnConnectionError.AddListener(Failed);
        ConnectionOperationScheduler.OnNetworkUnreachable.AddListener(OnNetworkUnreachable.Dispatch);
    }

    /// <summary>
    /// Also cancels what is still held, so no operation is left waiting for a resume.
    /// </summary>
    public static void Uninstall()
    {
        ConnectionOperationScheduler.OnConnectionError.RemoveListener(Failed);
        ConnectionOperationScheduler.OnNetworkUnreachable.RemoveListener(OnNetworkUnreachable.Dispatch);
        CancelSuspendedConnections();
    }

    /// <summary>
    /// Each operation is reset before it is queued, so that it starts afresh and not as a failed
    /// one.
    /// </summary>
    public static void ResumeSuspendedConnections()
    {
        foreach (var operation in Take())
        {
            operation.Reset();
            ConnectionOperationScheduler.Enqueue(operation);
        }
    }

    public static void CancelSuspendedConnections()
    {
        foreach (var operation in Take()) GiveUp(operation);
    }

    /// <summary>
    /// Empties the list before the caller works through the copy. An operation that fails again
    /// meanwhile can then be stored without upsetting the loop or being taken for one already held.
    /// </summary>
    static IConnectionOperation[] Take()
    {
        IConnectionOperation[] taken = [.. suspendedConnections];
        suspendedConnections.Clear();
        return taken;
    }

    static void Failed(IConnectionOperation operation, ZephanHttpException exception)
    {
        // An operation already held must not enter twice, or a resume would queue it twice.
        if (suspendedConnections.Contains(operation)) return;
        // The proposal keeps failures of the network, and unreadable or refused answers unless the
        // status is 404: a 500 is held, while a 404 is given up.
        var filter = new FilterConnectionArg
        {
            Reason = exception.ErrorReason,
            ConnectionOperation = operation,
            NeedsSuspend = exception.ErrorReason switch
            {
                Reason.Offline or Reason.Timeout or Reason.NetworkError => true,
                Reason.DecodeError or Reason.ClientError or Reason.ServerError => exception.StatusCode != 404,
                _ => false,
            },
        };
        OnFilterConnection.Dispatch(filter);
        if (!filter.NeedsSuspend)
        {
            // Listeners hear of the operation before GiveUp resets it, so they can still see it in
            // its failed state.
            OnAbandonConnection.Dispatch(new AbandonConnectionArg(exception.ErrorReason, operation));
            GiveUp(operation);
            return;
        }
        suspendedConnections.Add(operation);
        // Fires only as the list goes from empty to one: three failures in a row give one signal,
        // and the next comes after a resume or cancel has emptied the list. The exception's
        // message stands in for an empty raw one.
        if (suspendedConnections.Count == 1)
            OnFirstError.Dispatch(exception.ErrorReason,
                exception.RawErrorMessage.Length > 0 ? exception.RawErrorMessage : exception.Message);
    }

    /// <summary>
    /// The operation has already failed here, so Reset comes first and Cancel acts on a fresh one.
    /// </summary>
    static void GiveUp(IConnectionOperation operation)
    {
        operation.Reset();
        operation.Cancel();
    }
}
