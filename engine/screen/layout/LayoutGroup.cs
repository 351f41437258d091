namespace Engine;

/// <summary>Places the objects directly below its own.</summary>
public abstract class LayoutGroup : Layout
{
    Margins padding;
    TextAlign align;

    [Authored(Optional = true)] public Margins Padding { get => padding; set => Set(ref padding, value); }

    /// <summary>Where the objects stand when there is room left.</summary>
    [Authored(Optional = true)] public TextAlign Align { get => align; set => Set(ref align, value); }

    /// <summary>The objects that take part, in order.</summary>
    protected List<Node> Members { get; } = [];

    internal Wish Measure(int axis)
    {
        Members.Clear();
        foreach (var child in Node.ChildList)
            if (child is { Active: true, Area: not null } && child.Get<LayoutElement>() is not { Ignore: true, Enabled: true })
                Members.Add(child);
        var inner = MeasureMembers(axis);
        var edges = padding.Both(axis);
        return inner with { Least = inner.Least + edges, Preferred = inner.Preferred + edges };
    }

    internal sealed override void Arrange(int axis)
    {
        Measure(axis);
        ArrangeMembers(axis, Node.Area!.Size[axis] - padding.Both(axis));
    }

    private protected abstract Wish MeasureMembers(int axis);

    /// <param name="room">Between the margins.</param>
    private protected abstract void ArrangeMembers(int axis, float room);

    /// <summary>How far from the left or the top something begins that doesn't need all the room.</summary>
    private protected float Start(int axis, float room, float needed) =>
        padding.Start(axis) + (room - needed) * (axis == 0 ? (int)align % 3 : (int)align / 3) / 2;
}
