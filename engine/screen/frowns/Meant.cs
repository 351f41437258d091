namespace Engine;

/// <summary>Says that what <see cref="Frowns"/> would find at this object, or below it, is on purpose.</summary>
public sealed class Meant : Component
{
    /// <summary>Text leaves its box, or is cut off.</summary>
    [Authored(Optional = true)] public bool Overflow { get; set; }

    /// <summary>It can be pressed, and lies partly over or under something else that can.</summary>
    [Authored(Optional = true)] public bool Overlap { get; set; }

    /// <summary>It lies beyond the screen's edge, wholly or in part.</summary>
    [Authored(Optional = true)] public bool OffScreen { get; set; }

    internal static bool Says(Node? node, Func<Meant, bool> what)
    {
        for (; node != null; node = node.Parent)
            if (node.Get<Meant>() is { } meant && what(meant)) return true;
        return false;
    }
}
