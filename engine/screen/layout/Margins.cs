namespace Engine;

/// <summary>What a group leaves free along the edges of its rectangle.</summary>
public readonly record struct Margins(float Left, float Bottom, float Right, float Top)
{
    public Margins(float all) : this(all, all, all, all) { }

    internal float Both(int axis) => axis == 0 ? Left + Right : Bottom + Top;

    /// <summary>Where things begin: from the left, and from the top.</summary>
    internal float Start(int axis) => axis == 0 ? Left : Top;
}
