namespace Engine;

/// <summary>Marks a field or property that scene and template files fill, and that copies take over.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AuthoredAttribute : Attribute
{
    /// <summary>The content check accepts a file that leaves it out.</summary>
    public bool Optional { get; init; }
}

/// <summary>Beside an animator field: what the code asks of its graph, such as "trigger Start", "state Idle" or "event OnHit".</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AsksAttribute(params string[] wanted) : Attribute
{
    public IReadOnlyList<string> Wanted { get; } = wanted;
}
