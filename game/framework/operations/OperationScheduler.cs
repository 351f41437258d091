using System.Collections;
using Engine;

namespace Zephan;

/// <summary>
/// Runs operations first come, first served, so many at once. They are updated once a frame on the main thread;
/// any thread may hand one in.
/// </summary>
public abstract class OperationScheduler<T> : ZephanSingleton<T> where T : OperationScheduler<T>, new()
{
    readonly LinkedList<IOperation> waitingOperations = new();
    readonly HashSet<IOperation> activeOperations = [];
    readonly List<IOperation> round = [];
    Routine? loop;
    int maxConcurrent;
    bool paused;
    bool updating;

    static T Self => Instance!;

    /// <summary>0 means no limit.</summary>
    [Spare]
    public static int MaxConcurrent
    {
        get => Self.maxConcurrent;
        set
        {
            if (Self.maxConcurrent == value) return;
            Self.maxConcurrent = value;
            if (World.IsMainThread) Self.Update();
        }
    }

    /// <summary>While set, nothing is updated or begun. Clearing it takes everything up again.</summary>
    public static bool Paused
    {
        get => Self.paused;
        set
        {
            Self.paused = value;
            if (!value) ZephanCoroutine.RunInMainThread(Self.Run);
        }
    }

    /// <summary>Does nothing for an operation that was handed in before and not reset since.</summary>
    public static void Enqueue(IOperation operation)
    {
        if (operation.State != OperationState.Unused) return;
        if (!operation.IsDone)
        {
            try { operation.Prepare(); }
            catch (Exception exception) { operation.Error ??= exception; }
        }
        if (operation.IsDone)
        {
            operation.State = OperationState.Done;
            return;
        }

        operation.State = OperationState.Waiting;
        lock (Self.activeOperations) Self.waitingOperations.AddLast(operation);
        if (World.IsMainThread) Self.Update();
        ZephanCoroutine.RunInMainThread(Self.Run);
    }

    /// <summary>Ends everything, what waits included, so that nobody waits for it in vain.</summary>
    [Spare]
    public static void CancelAll()
    {
        IOperation[] all;
        lock (Self.activeOperations) all = [.. Self.activeOperations, .. Self.waitingOperations];
        foreach (var operation in all) operation.Cancel();
    }

    /// <summary>For constructors, when there is no instance to ask yet.</summary>
    protected void Limit(int most) => maxConcurrent = most;

    void Run()
    {
        if (paused || loop is { Ended: false }) return;
        lock (activeOperations)
            if (activeOperations.Count + waitingOperations.Count == 0) return;
        loop = ZephanCoroutine.Process(Loop());
    }

    IEnumerator Loop()
    {
        while (!paused)
        {
            Update();
            yield return null;
        }
    }

    void Update()
    {
        // an operation that hands in another from its own update comes here again
        if (updating || paused) return;
        updating = true;
        try
        {
            lock (activeOperations)
            {
                round.AddRange(activeOperations);
                foreach (var operation in round)
                {
                    if (IsRunningAfterUpdate(operation)) continue;
                    activeOperations.Remove(operation);
                    operation.State = OperationState.Done;
                }
                Admit();
            }
        }
        finally
        {
            round.Clear();
            updating = false;
        }
    }

    void Admit()
    {
        while ((maxConcurrent == 0 || activeOperations.Count < maxConcurrent) && waitingOperations.First is { } first)
        {
            waitingOperations.RemoveFirst();
            var operation = first.Value;
            var runs = IsRunningAfterUpdate(operation);
            operation.State = runs ? OperationState.Active : OperationState.Done;
            if (runs) activeOperations.Add(operation);
        }
    }

    static bool IsRunningAfterUpdate(IOperation operation)
    {
        try
        {
            operation.Update();
            return !operation.IsDone;
        }
        catch (Exception exception)
        {
            operation.Error ??= exception;
            return false;
        }
    }
}

/// <summary>For everything that isn't a transfer: logging in, copying files.</summary>
public sealed class DefaultOperationScheduler : OperationScheduler<DefaultOperationScheduler>;
