using System.Collections;

namespace Zephan;

public enum OperationState { Unused = 0, Waiting = 1, Active = 2, Done = 3 }

public enum OperationResultStatus { Succeeded = 0, Failed = 1, Cancelled = 2 }

/// <summary>
/// Work that a scheduler drives by one update a frame until there is a result. A routine may yield it to wait for its end.
/// </summary>
public interface IOperation : IEnumerator
{
    OperationState State { get; set; }
    OperationResultStatus? ResultStatus { get; }
    bool IsSucceeded { get; }
    bool IsCancelled { get; }
    bool HasError { get; }
    Exception? Error { get; set; }
    void Cancel();
    void Prepare();
    void Update();
    bool IsDone { get; }
}

public interface IOperation<out T> : IOperation
{
    T? CurrentValue { get; }
}

public abstract class BasicOperation : IOperation
{
    Exception? error;
    protected OperationResultStatus? resultStatus;

    public virtual OperationState State { get; set; }
    public virtual OperationResultStatus? ResultStatus => resultStatus;
    public virtual bool IsSucceeded => resultStatus == OperationResultStatus.Succeeded;
    public virtual bool IsCancelled => resultStatus == OperationResultStatus.Cancelled;
    public virtual bool HasError => resultStatus == OperationResultStatus.Failed;
    public virtual bool IsDone => resultStatus != null;

    /// <summary>Writing it ends the operation as failed, unless it has ended already.</summary>
    public virtual Exception? Error
    {
        get => error;
        set
        {
            error = value;
            resultStatus ??= OperationResultStatus.Failed;
        }
    }

    public virtual void Cancel()
    {
        if (!IsDone && cancel()) resultStatus = OperationResultStatus.Cancelled;
    }

    public virtual void Prepare() { }

    public virtual void Update()
    {
        if (resultStatus == null) update();
    }

    /// <summary>Stops the work; answering false refuses.</summary>
    protected virtual bool cancel() => true;

    protected virtual void update() { }

    public virtual object? Current => null;
    public virtual bool MoveNext() => !IsDone;

    /// <summary>Makes the operation new, so that it can be scheduled again.</summary>
    public virtual void Reset()
    {
        error = null;
        State = OperationState.Unused;
        resultStatus = null;
    }
}

public abstract class BasicOperation<T> : BasicOperation, IOperation<T>
{
    protected T? value;

    public virtual T? CurrentValue => value;
    public override object? Current => value;
}

/// <summary>Over before it began.</summary>
public sealed class EmptyOperation : BasicOperation
{
    public static readonly EmptyOperation Default = new();
    public EmptyOperation() => resultStatus = OperationResultStatus.Succeeded;
}

public sealed class EmptyOperation<T> : BasicOperation<T>
{
    public static readonly EmptyOperation<T> Default = new();
    public EmptyOperation() => resultStatus = OperationResultStatus.Succeeded;
}
