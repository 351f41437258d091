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

/// <summary>
/// Beside a list of pictures or components, or what shows one of several objects: one for each member of an enumeration, in their order.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ForEachAttribute(Type members) : Attribute
{
    /// <summary>But for what stands for none: that may be called anything, or lack.</summary>
    internal IReadOnlyList<string> Members { get; } =
        [.. from object member in Enum.GetValues(members) where (int)member != 0 select member.ToString()];

    internal bool Fits(IReadOnlyList<string> names) =>
        names.Count - Members.Count is 0 or 1
        && Members.Zip(names.TakeLast(Members.Count)).All(static pair =>
            pair.First.Contains(pair.Second.Split('/')[^1], StringComparison.OrdinalIgnoreCase));
}
