/*
 * Gives operations, with or without a value, a release that Dispose performs once. Dispose and the
 * finalizer both end in the dispose(bool) hook that subclasses override, with true from the former
 * and false from the latter. The empty variants have succeeded from the start, so a scheduler
 * never queues them.
 */
namespace Zephan;

/// <summary>An operation that holds something to let go of, once.</summary>
public abstract class BasicDisposableOperation : BasicOperation, IDisposable
{
    bool disposed;

    public static DisposableHooks Hooks => RunningGame.Owns<DisposableHooks>();

    public virtual void Dispose()
    {
        if (disposed) return;
        // Set before the hook runs, so that a Dispose called from inside it returns at once.
        disposed = true;
        GC.SuppressFinalize(this);
        dispose(true);
    }

    /// <summary>
    /// When disposing is false, other managed objects may already be finalized.
    /// </summary>
    protected virtual void dispose(bool disposing) { }

    ~BasicDisposableOperation() => dispose(false);
}

public abstract class BasicDisposableOperation<T> : BasicOperation<T>, IDisposable
{
    bool disposed;

    public virtual void Dispose()
    {
        if (disposed) return;
        disposed = true;
        GC.SuppressFinalize(this);
        dispose(true);
    }

    protected virtual void dispose(bool disposing) { }

    ~BasicDisposableOperation() => dispose(false);
}

public sealed class EmptyDisposableOperation : BasicDisposableOperation
{
    public static readonly EmptyDisposableOperation Default = new();
    public EmptyDisposableOperation() => resultStatus = OperationResultStatus.Succeeded;
}

public sealed class EmptyDisposableOperation<T> : BasicDisposableOperation<T>
{
    public static readonly EmptyDisposableOperation<T> Default = new();
    public EmptyDisposableOperation() => resultStatus = OperationResultStatus.Succeeded;
}
