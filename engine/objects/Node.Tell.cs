using System.Buffers;

namespace Engine;

public sealed partial class Node
{
    /// <summary>
    /// Calls every running component of this very object that is a <typeparamref name="T"/>, in component order.
    /// One that fails is logged and the next is still called.
    /// </summary>
    public void Tell<T>(Action<T> call) where T : class => Tell<T, Action<T>>(static (handler, call) => call(handler), call);

    /// <summary>The same for calls that happen all the time: hand over what they need, and nothing is allocated.</summary>
    public void Tell<T, TWith>(Action<T, TWith> call, TWith with) where T : class
    {
        // a copy, since whoever is called may add, remove and switch components
        var count = components.Count;
        var copy = ArrayPool<Component>.Shared.Rent(count);
        components.CopyTo(copy);
        foreach (var component in copy.AsSpan(0, count))
        {
            if (component is not T handler || !component.IsRunning) continue;
            try { call(handler, with); }
            catch (Exception exception) { Log.Error(component.Path, exception); }
        }
        ArrayPool<Component>.Shared.Return(copy, clearArray: true);
    }

    /// <summary>This object or the nearest one above it with a running component that is a <typeparamref name="T"/>.</summary>
    public Node? NearestWith<T>() where T : class
    {
        for (var node = this; node != null; node = node.Parent)
            foreach (var component in node.components)
                if (component is T && component.IsRunning) return node;
        return null;
    }
}
