using System.Numerics;

namespace Engine;

/// <summary>A component that sets sizes and places: of the objects in it, or of its own.</summary>
public abstract class Layout : Component
{
    /// <summary>Something that it depends on has changed since it was last done.</summary>
    internal bool Stale = true;
    internal Vector2 SizeWhenDone;

    /// <summary>Sets what it rules along one axis; the width is done everywhere before the heights, since lines break at widths.</summary>
    internal abstract void Arrange(int axis);

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Node?.LayoutChanged();
    }

    protected internal override void OnEnabled()
    {
        World.Layouts.Add(this);
        Node.LayoutChanged();
    }

    protected internal override void OnDisabled()
    {
        World.Layouts.Remove(this);
        Node.LayoutChanged();
    }
}
