using System.Collections;

namespace Engine;

/// <summary>
/// A part of an object. The world calls the hooks in this order: created and enabled inside the call that makes or
/// activates the object, started before the first frame step, then the steps of every frame while it is enabled.
/// A hook that throws is logged with its object's path, and the frame goes on.
/// </summary>
public abstract class Component
{
    static long lastId;

    bool enabled = true;

    /// <summary>Counts up as components are made: the oldest are stepped first.</summary>
    public long Id { get; } = Interlocked.Increment(ref lastId);

    public Node Node { get; internal set; } = null!;
    public World World => Node.World;
    public Scene? Scene => Node.Scene;
    public string Path => $"{Node?.Path}:{GetType().Name}";

    internal bool Dead;
    internal bool WasCreated;
    internal bool WasStarted;
    internal bool Running;

    /// <summary>The component's own switch.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (Node is { InWorld: true }) Life.Refresh(this);
        }
    }

    /// <summary>Enabled, and its object active in the tree.</summary>
    public bool IsRunning => Running;

    protected internal virtual void OnCreated() { }
    protected internal virtual void OnEnabled() { }
    protected internal virtual void OnStarted() { }
    protected internal virtual void OnFrame() { }
    protected internal virtual void OnLateFrame() { }
    protected internal virtual void OnDisabled() { }
    protected internal virtual void OnDestroyed() { }

    /// <summary>The rectangle of the object has another size than when this was last called.</summary>
    protected internal virtual void OnResized() { }

    /// <summary>The device put the game aside, or took it up again.</summary>
    protected internal virtual void OnSuspended(bool suspended) { }

    protected internal virtual void OnQuit() { }

    /// <summary>One of its routines has thrown, and won't finish what it began.</summary>
    protected internal virtual void OnRoutineFailed() { }

    /// <summary>
    /// Starts a routine that ends with this component's object, also when that is only hidden.
    /// Its first step runs inside this call.
    /// </summary>
    public Routine Run(IEnumerator steps) => World.Routines.Start(this, steps);

    /// <summary>Runs an action after so many seconds of game time, at the earliest on the next frame.</summary>
    public Routine After(float seconds, Action action)
    {
        return Run(Steps());
        IEnumerator Steps()
        {
            yield return Wait.Seconds(seconds);
            action();
        }
    }

    public void StopRoutines() => World.Routines.StopAll(this);

    public T? Get<T>() where T : class => Node.Get<T>();

    public void Destroy() => Life.Destroy(this);
}
