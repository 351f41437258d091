namespace Engine;

/// <summary>What lies below the object is neither seen nor pressed outside of its rectangle.</summary>
public sealed class Clip : Component
{
    float corner;

    /// <summary>How round its corners are, in canvas units.</summary>
    [Authored(Optional = true)]
    public float Corner
    {
        get => corner;
        set { corner = value; Node?.Touch(); }
    }

    /// <summary>The next one above it, which cuts off more.</summary>
    internal Clip? Outer { get; set; }
}
