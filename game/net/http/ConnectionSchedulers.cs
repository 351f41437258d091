namespace Zephan.Http;

/// <summary>Calls over the network, so many at a time.</summary>
public sealed class ConnectionOperationScheduler : OperationScheduler<ConnectionOperationScheduler>
{
    public static Signal<IConnectionOperation> OnWwwFinish => RunningGame.Owns<Signal<IConnectionOperation>>();
    public static Signal<IConnectionOperation, ZephanHttpException> OnConnectionError =>
        RunningGame.Owns<Signal<IConnectionOperation, ZephanHttpException>>();
    public static Signal<IConnectionOperation> OnWwwCancel => RunningGame.Owns<Signal<IConnectionOperation>>();
    public static Signal<NetworkUnreachableArgs> OnNetworkUnreachable => RunningGame.Owns<Signal<NetworkUnreachableArgs>>();

    public ConnectionOperationScheduler() => Limit(DefaultContainer.Resolve<IConnectionConfig>().GetMaxConcurrentConnection());
}

/// <summary>Addresses on this machine. Listeners hear of both schedulers through the same signals.</summary>
public sealed class LocalConnectionOperationScheduler : OperationScheduler<LocalConnectionOperationScheduler>
{
    public static Signal<IConnectionOperation> OnWwwFinish => ConnectionOperationScheduler.OnWwwFinish;
    public static Signal<IConnectionOperation, ZephanHttpException> OnConnectionError => ConnectionOperationScheduler.OnConnectionError;
    public static Signal<IConnectionOperation> OnWwwCancel => ConnectionOperationScheduler.OnWwwCancel;

    public LocalConnectionOperationScheduler() => Limit(DefaultContainer.Resolve<IConnectionConfig>().GetMaxConcurrentLocalConnection());
}

/// <summary>What is only fetched has lanes of its own: however many pictures don't come, a call needn't wait for them.</summary>
public sealed class FileOperationScheduler : OperationScheduler<FileOperationScheduler>
{
    public FileOperationScheduler() => Limit(DefaultContainer.Resolve<IConnectionConfig>().GetMaxConcurrentConnection());
}

public enum NetworkWaitingApproach { WaitAndError = 0, PauseScheduler = 1 }

/// <summary>Listeners say here how a request without a network waits.</summary>
public sealed class NetworkUnreachableArgs
{
    public NetworkWaitingApproach WaitingApproach { get; set; } = NetworkWaitingApproach.WaitAndError;
    public int WaitTimeoutMilliSeconds { get; set; } = 10000;
}

public interface IConnectionOperation : IOperation
{
    object? Tag { get; set; }
    string Url { get; }
    float Timeout { get; set; }
}
