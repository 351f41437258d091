namespace Engine;

/// <summary>Tells the group around an object how large it should be. What is below zero is left to the object's contents.</summary>
public sealed class LayoutElement : Component
{
    bool ignore;
    float minWidth = -1, minHeight = -1, preferredWidth = -1, preferredHeight = -1, flexibleWidth = -1, flexibleHeight = -1;

    /// <summary>The group leaves the object where it is, and no room for it.</summary>
    [Authored(Optional = true)] public bool Ignore { get => ignore; set => Set(ref ignore, value); }

    [Authored(Optional = true)] public float MinWidth { get => minWidth; set => Set(ref minWidth, value); }
    [Authored(Optional = true)] public float MinHeight { get => minHeight; set => Set(ref minHeight, value); }
    [Authored(Optional = true)] public float PreferredWidth { get => preferredWidth; set => Set(ref preferredWidth, value); }
    [Authored(Optional = true)] public float PreferredHeight { get => preferredHeight; set => Set(ref preferredHeight, value); }

    /// <summary>How large a share the object takes of the room that is left over.</summary>
    [Authored(Optional = true)] public float FlexibleWidth { get => flexibleWidth; set => Set(ref flexibleWidth, value); }
    [Authored(Optional = true)] public float FlexibleHeight { get => flexibleHeight; set => Set(ref flexibleHeight, value); }

    internal Wish Over(Wish contents, int axis)
    {
        var (least, preferred, flexible) = axis == 0
            ? (minWidth, preferredWidth, flexibleWidth)
            : (minHeight, preferredHeight, flexibleHeight);
        if (least < 0 && preferred < 0 && flexible < 0) return contents;
        // the size that it has now is what this element gave it the last time
        if (contents.Fixed) contents = default;
        least = least < 0 ? contents.Least : least;
        return new Wish(least, MathF.Max(least, preferred < 0 ? contents.Preferred : preferred),
            flexible < 0 ? contents.Flexible : flexible);
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Node?.LayoutChanged();
    }

    protected internal override void OnEnabled() => Node.LayoutChanged();
    protected internal override void OnDisabled() => Node.LayoutChanged();
}
