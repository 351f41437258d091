using System.Collections;
using Engine;
using Zephan.Http;

namespace Zephan;

/// <summary>Runs routines that outlive any scene, and brings work from other threads back to the main one.</summary>
public sealed class ZephanCoroutine : RootSingleton<ZephanCoroutine>
{
    static Queue<Action?> mainThreadActions => RunningGame.Owns<Queue<Action?>>();
    static ref bool hasMainThreadActions => ref RunningGame.Keeps<bool>();

    static readonly EmptyEnumerator empty = new();

    public static void Initialize() => _ = Instance;

    public static IEnumerator Empty() => empty;

    public static Routine Process(IEnumerator routine, Action? onFinish = null)
    {
        return Instance.Run(Steps());
        IEnumerator Steps()
        {
            yield return routine;
            onFinish?.Invoke();
        }
    }

    /// <summary>The finish action receives the last thing that the routine yielded, when it is a <typeparamref name="T"/>.</summary>
    public static Routine Process<T>(IEnumerator routine, Action<T?>? onFinish)
    {
        return Instance.Run(Steps());
        IEnumerator Steps()
        {
            object? last = null;
            while (routine.MoveNext())
            {
                last = routine.Current;
                yield return last;
            }
            onFinish?.Invoke(last is T value ? value : default);
        }
    }

    /// <summary>Waits once; without anything to wait for, until the next frame.</summary>
    public static Routine Process(IWait? wait, Action? onFinish)
    {
        return Instance.Run(Steps());
        IEnumerator Steps()
        {
            yield return wait;
            onFinish?.Invoke();
        }
    }

    /// <summary>Without a request, there is nothing to wait for.</summary>
    public static Routine Process(HttpTransfer? request, Action? onFinish) => Process(Pending(request), onFinish);

    public static Routine Process(HttpTransfer? request, Action<HttpTransfer?>? onFinish) =>
        Process(request, () => onFinish?.Invoke(request));

    public static Routine Process(Node owner, IEnumerator routine, Action? onFinish = null) => Attach(owner, Process(routine, onFinish));

    public static Routine Process<T>(Node owner, IEnumerator routine, Action<T?>? onFinish) => Attach(owner, Process(routine, onFinish));

    public static Routine Process(Node owner, IWait? wait, Action? onFinish) => Attach(owner, Process(wait, onFinish));

    public static Routine Process(Node owner, HttpTransfer? request, Action? onFinish) => Attach(owner, Process(request, onFinish));

    public static Routine Process(Node owner, HttpTransfer? request, Action<HttpTransfer?>? onFinish) =>
        Attach(owner, Process(request, onFinish));

    public static Routine OnNextFrame(Action? onFinish) => Process((IWait?)null, onFinish);

    /// <summary>At once on the main thread; from any other one, in the next frame, in the order of the calls.</summary>
    public static void RunInMainThread(Action? action)
    {
        if (World.IsMainThread)
        {
            action?.Invoke();
            return;
        }
        lock (mainThreadActions)
        {
            mainThreadActions.Enqueue(action);
            hasMainThreadActions = true;
        }
    }

    static IEnumerator Pending(HttpTransfer? request)
    {
        while (request is { IsDone: false }) yield return null;
    }

    static Routine Attach(Node owner, Routine routine)
    {
        // an object that was never shown gets no destroyed hook
        routine.EndsWith = owner;
        if (!routine.Ended && owner.IsAlive()) owner.Add<AttachedCoroutine>().Routine = routine;
        return routine;
    }

    protected override void OnFrame()
    {
        SequencedCoroutine.StartNext();
        if (!hasMainThreadActions) return;

        int count;
        lock (mainThreadActions)
        {
            count = mainThreadActions.Count;
            hasMainThreadActions = false;
        }
        while (count-- > 0)
        {
            Action? action;
            lock (mainThreadActions) action = mainThreadActions.Dequeue();
            // one failing answer must not swallow those behind it
            try { action?.Invoke(); }
            catch (Exception exception) { Log.Error("main-thread queue", exception); }
        }
    }

    public sealed class EmptyEnumerator : IEnumerator
    {
        public object? Current => null;
        public bool MoveNext() => false;
        public void Reset() { }
    }
}
