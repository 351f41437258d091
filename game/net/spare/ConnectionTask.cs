using System.Collections;

namespace Zephan.Http;

/// <summary>Several exchanges that belong together. A routine may yield it to wait for the end of all.</summary>
public abstract class ConnectionTask : IEnumerator
{
    protected readonly List<Connection> connections = [];

    public bool IsWorking => connections.Exists(static connection => connection.MoveNext());

    /// <summary>Makes the connections and starts them.</summary>
    protected abstract void Init();

    public virtual void Run() => Init();

    public void Cancel() => connections.ForEach(static connection => connection.Cancel());

    public virtual object? Current => null;
    public virtual bool MoveNext() => IsWorking;
    public virtual void Reset() { }
}
