/*
 * Keeps two chains of callbacks for each signal, with none to four arguments, and calls them
 * directly on the thread that dispatches. AddListener and AddOnce go through Signal.AddUnique,
 * which the generic forms share, so adding an equal callback twice through them leaves one.
 * Dispatch runs the lasting chain, then the once chain, and empties the latter at the end.
 */
namespace Zephan;

/// <summary>
/// Tells whoever listens. Lasting listeners come first, then those that want to hear it only once;
/// a listener that fails stops the round, and the once-listeners then stay for the next.
/// </summary>
public sealed class Signal
{
    /// <summary>
    /// Code outside can also use += on this event, which skips the check for duplicates that
    /// AddListener makes.
    /// </summary>
    public event Action? Listener;
    public event Action? OnceListener;

    public void AddListener(Action callback) => Listener = AddUnique(Listener, callback);
    /// <summary>
    /// The check looks at the once chain alone: a callback that is a lasting listener too gets
    /// called twice in the next round.
    /// </summary>
    public void AddOnce(Action callback) => OnceListener = AddUnique(OnceListener, callback);
    /// <summary>
    /// Touches the lasting chain only; a callback added through AddOnce stays. Removing one that
    /// isn't there does nothing.
    /// </summary>
    public void RemoveListener(Action callback) => Listener -= callback;

    public void Dispatch()
    {
        Listener?.Invoke();
        // Read after the lasting listeners have run, so a callback that one of them passes to
        // AddOnce is still called in this round.
        OnceListener?.Invoke();
        OnceListener = null;
    }

    /// <summary>Extends a chain of callbacks, unless the callback is in it already.</summary>
    public static T? AddUnique<T>(T? chain, T callback) where T : Delegate =>
        chain != null && chain.GetInvocationList().Contains(callback) ? chain : (T?)Delegate.Combine(chain, callback);
}

public sealed class Signal<T>
{
    public event Action<T>? Listener;
    public event Action<T>? OnceListener;

    public void AddListener(Action<T> callback) => Listener = Signal.AddUnique(Listener, callback);
    public void AddOnce(Action<T> callback) => OnceListener = Signal.AddUnique(OnceListener, callback);
    /// <summary>
    /// Finds the callback by delegate equality, the same method on the same target, so keep the
    /// delegate that was added.
    /// </summary>
    public void RemoveListener(Action<T> callback) => Listener -= callback;

    public void Dispatch(T value)
    {
        Listener?.Invoke(value);
        OnceListener?.Invoke(value);
        OnceListener = null;
    }
}

public sealed class Signal<T1, T2>
{
    public event Action<T1, T2>? Listener;
    public event Action<T1, T2>? OnceListener;

    public void AddListener(Action<T1, T2> callback) => Listener = Signal.AddUnique(Listener, callback);
    public void AddOnce(Action<T1, T2> callback) => OnceListener = Signal.AddUnique(OnceListener, callback);
    public void RemoveListener(Action<T1, T2> callback) => Listener -= callback;

    public void Dispatch(T1 first, T2 second)
    {
        // Delegates are immutable: a listener removed while this call runs is still called in this
        // round.
        Listener?.Invoke(first, second);
        OnceListener?.Invoke(first, second);
        OnceListener = null;
    }
}

public sealed class Signal<T1, T2, T3>
{
    public event Action<T1, T2, T3>? Listener;
    public event Action<T1, T2, T3>? OnceListener;

    public void AddListener(Action<T1, T2, T3> callback) => Listener = Signal.AddUnique(Listener, callback);
    public void AddOnce(Action<T1, T2, T3> callback) => OnceListener = Signal.AddUnique(OnceListener, callback);
    public void RemoveListener(Action<T1, T2, T3> callback) => Listener -= callback;

    public void Dispatch(T1 first, T2 second, T3 third)
    {
        Listener?.Invoke(first, second, third);
        OnceListener?.Invoke(first, second, third);
        OnceListener = null;
    }
}

public sealed class Signal<T1, T2, T3, T4>
{
    public event Action<T1, T2, T3, T4>? Listener;
    public event Action<T1, T2, T3, T4>? OnceListener;

    public void AddListener(Action<T1, T2, T3, T4> callback) => Listener = Signal.AddUnique(Listener, callback);
    public void AddOnce(Action<T1, T2, T3, T4> callback) => OnceListener = Signal.AddUnique(OnceListener, callback);
    public void RemoveListener(Action<T1, T2, T3, T4> callback) => Listener -= callback;

    public void Dispatch(T1 first, T2 second, T3 third, T4 fourth)
    {
        Listener?.Invoke(first, second, third, fourth);
        OnceListener?.Invoke(first, second, third, fourth);
        OnceListener = null;
    }
}
