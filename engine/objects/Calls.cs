using System.Reflection;

namespace Engine;

/// <summary>One line of a file such as <c>onClick call="../Tabs.OnSelect" with="2"</c>.</summary>
/// <param name="TakesValue">The event's own value is handed on in place of <paramref name="With"/>.</param>
public sealed record BoundCall(Component Target, MethodInfo Operation, object? With, bool TakesValue)
{
    public void Invoke(object? value)
    {
        if (!Target.IsAlive()) return;
        object?[] arguments = Operation.GetParameters().Length == 0 ? [] : [TakesValue ? value : With];
        Operation.Invoke(Target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }
}

/// <summary>What happens on an event of a component: the calls bound in its file, then those added by code.</summary>
public abstract class CallsBase
{
    // replaced, never changed: a handler may add or remove while the list is walked
    BoundCall[] bound = [];
    Delegate[] added = [];

    public bool IsEmpty => bound.Length + added.Length == 0;

    public IReadOnlyList<BoundCall> Bound => bound;

    public void Bind(BoundCall call) => bound = [.. bound, call];

    protected void AddCall(Delegate call) => added = [.. added, call];

    /// <summary>One failing call is logged and doesn't keep the others from running.</summary>
    protected void Each(Component? source, object? value, Action<Delegate> invoke)
    {
        foreach (var call in bound) Guard(source, () => call.Invoke(value));
        foreach (var call in added) Guard(source, () => invoke(call));
    }

    static void Guard(Component? source, Action call)
    {
        try { call(); }
        catch (Exception exception) { Log.Error(source?.Path ?? "event", exception); }
    }
}

public sealed class Calls : CallsBase
{
    public void Add(Action call) => AddCall(call);
    public void Invoke(Component? source = null) => Each(source, null, call => ((Action)call)());
}

/// <summary>The same for events that hand on a value.</summary>
public sealed class Calls<T> : CallsBase
{
    public void Add(Action<T> call) => AddCall(call);
    public void Invoke(T value, Component? source = null) => Each(source, value, call => ((Action<T>)call)(value));
}
