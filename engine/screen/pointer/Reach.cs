using System.Numerics;

namespace Engine;

/// <summary>Whether a finger can press an object, where it would do so, and otherwise what hinders it.</summary>
/// <param name="At">A free spot on the object, in pixels of the told screen.</param>
/// <param name="CoveredBy">What lies in front of all of it.</param>
/// <param name="Why">For people: why it can't be pressed.</param>
public readonly record struct Reach(Vector2? At, Node? CoveredBy = null, string Why = "")
{
    public bool Possible => At != null;
}
