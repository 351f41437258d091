/*
 * Chains database work into a line of tasks, so that one runs at a time and off the main thread.
 * AddTask wraps each question in a TaskInfo and appends it to the chain; Work runs it there and
 * queues whatever the main thread still has to hear. Deliver empties that queue on the main
 * thread, calling the answer's callback or the error's.
 */
using System.Collections;
using System.Collections.Concurrent;
using Engine;

namespace Zephan.SQLite;

/// <summary>
/// One worker that asks databases while the game goes on, in the order of the questions. Answers come back on the main
/// thread within the frame, errors always do.
/// </summary>
public sealed class SQLiteAsync : RootSingleton<SQLiteAsync>
{
    /// <summary>
    /// Filled by the worker and emptied on the main thread. It also serves as the lock that guards
    /// the end of the chain.
    /// </summary>
    readonly ConcurrentQueue<TaskInfo> doneQueueForMainThread = new();
    readonly CancellationTokenSource closed = new();
    /// <summary>
    /// The end of the chain, which the next question waits for; it starts completed so that the
    /// first needn't wait.
    /// </summary>
    Task last = Task.CompletedTask;

    public static void AddTaskAndMainThreadCallback<T>(Func<T> task, Action<T>? callback, Action<Exception>? errorCallback) =>
        Instance.AddTask(task, callback, errorCallback, callbacksInMainThread: true);

    public static void AddTaskAndMainThreadCallback(Action task, Action? callback, Action<Exception>? errorCallback) =>
        Instance.AddTask(Silent(task), _ => callback?.Invoke(), errorCallback, callbacksInMainThread: true);

    public static void AddTaskAndMainThreadCallback(Action task, Action<Exception>? errorCallback) =>
        AddTaskAndMainThreadCallback(task, null, errorCallback);

    public static void AddTaskAndWorkerThreadCallback<T>(Func<T> task, Action<T>? callback, Action<Exception>? errorCallback) =>
        Instance.AddTask(task, callback, errorCallback, callbacksInMainThread: false);

    public static void AddTaskAndWorkerThreadCallback(Action task, Action? callback, Action<Exception>? errorCallback) =>
        Instance.AddTask(Silent(task), _ => callback?.Invoke(), errorCallback, callbacksInMainThread: false);

    public static void AddTaskAndWorkerThreadCallback(Action task, Action<Exception>? errorCallback) =>
        AddTaskAndWorkerThreadCallback(task, null, errorCallback);

    protected override void OnCreated()
    {
        base.OnCreated();
        Run(DeliverEachFrame());
    }

    // three times a frame: whoever waits for an answer gets it at the next place where it can be told
    protected override void OnFrame() => Deliver();
    protected override void OnLateFrame() => Deliver();

    protected override void OnDisabled() => closed.Cancel();

    void AddTask<T>(Func<T> task, Action<T>? callback, Action<Exception>? errorCallback, bool callbacksInMainThread)
    {
        var info = new TaskInfo(() => task(), result => callback!((T)result!), errorCallback, callbacksInMainThread);
        // Reading the end and replacing it must be one step: two threads that saw the same end
        // would start their questions side by side.
        lock (doneQueueForMainThread)
        {
            var before = last;
            last = World.Outside.Begin("a database", () => Work(info, before));
        }
    }

    /// <summary>
    /// Gives an action a result that nobody reads, so that it can take the same path as a function.
    /// </summary>
    static Func<string> Silent(Action task) => () =>
    {
        task();
        return "";
    };

    async Task Work(TaskInfo task, Task before)
    {
        // Forces a switch away from the caller even when the task before has already ended, and
        // goes on if that one failed or was cancelled.
        await before.ConfigureAwait(ConfigureAwaitOptions.ForceYielding | ConfigureAwaitOptions.SuppressThrowing);
        // After closing, questions still waiting are dropped without any callback; one already in
        // its work isn't interrupted.
        if (closed.IsCancellationRequested) return;
        task.Work();
        if (!task.IsFinished) doneQueueForMainThread.Enqueue(task);
    }

    IEnumerator DeliverEachFrame()
    {
        while (true)
        {
            Deliver();
            yield return null;
        }
    }

    /// <summary>
    /// IsRunning is asked again before each answer, because a callback may have ended the run.
    /// </summary>
    void Deliver()
    {
        while (IsRunning && doneQueueForMainThread.TryDequeue(out var task)) task.Deliver();
    }

    sealed class TaskInfo(Func<object?> task, Action<object?> callback, Action<Exception>? errorCallback, bool callbacksInMainThread)
    {
        object? result;
        Exception? error;

        public Action<Exception>? ErrorCallback => errorCallback;
        public bool CallbacksInMainThread => callbacksInMainThread;
        /// <summary>
        /// Means something only after Work. A worker-side question that succeeded has had its
        /// callback and needs no delivery; a failed one goes through the queue, so its error
        /// handler runs on the main thread.
        /// </summary>
        public bool IsFinished => !CallbacksInMainThread && error == null;

        /// <summary>
        /// A failure of the worker-side callback is kept just like one of the task itself.
        /// </summary>
        public void Work()
        {
            try
            {
                result = task();
                if (!CallbacksInMainThread) callback(result);
            }
            catch (Exception exception) { error = exception; }
        }

        /// <summary>
        /// For a worker-side question the error is already set here, so its callback isn't called a
        /// second time. For the others, an exception from the callback goes to the error handler
        /// too.
        /// </summary>
        public void Deliver()
        {
            if (error == null)
            {
                try { callback(result); }
                catch (Exception exception) { error = exception; }
            }
            if (error == null) return;
            // one failing handler must not hold up the answers behind it
            try { ErrorCallback?.Invoke(error); }
            catch (Exception exception) { Log.Error("database error handler", exception); }
        }
    }
}
