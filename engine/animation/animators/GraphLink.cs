namespace Engine;

/// <summary>Leads from one state to another as soon as all conditions hold.</summary>
/// <param name="From">Nothing for any state.</param>
/// <param name="AtEnd">Only when the clip has ended, or one loop of it.</param>
public sealed record GraphLink(GraphState? From, GraphState To, IReadOnlyList<Condition> Conditions, bool AtEnd)
{
    /// <summary>Triggers are used up by the links they open; a link that none opens may be taken again and again.</summary>
    public bool HasTrigger { get; } = Conditions.Any(static condition => condition.Kind == ParameterKind.Trigger);

    public bool Names(string parameter) => Conditions.Any(condition => condition.Parameter == parameter);

    public bool LeadsFrom(GraphState state) => From == state || From == null && (To != state || HasTrigger);
}

public enum Comparison { Equal, NotEqual, Less, LessOrEqual, Greater, GreaterOrEqual }

/// <summary>One of "Dash", "!Dead" or "SkillRank>2".</summary>
public readonly record struct Condition(string Parameter, ParameterKind Kind, Comparison Comparison, int Value)
{
    public bool Holds(int value) => Comparison switch
    {
        Comparison.Equal => value == Value,
        Comparison.NotEqual => value != Value,
        Comparison.Less => value < Value,
        Comparison.LessOrEqual => value <= Value,
        Comparison.Greater => value > Value,
        _ => value >= Value,
    };
}
