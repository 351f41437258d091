namespace Engine;

/// <summary>What lies below the object is neither seen nor pressed outside of its rectangle.</summary>
public sealed class Clip : Component
{
}
