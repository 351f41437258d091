namespace Engine;

/// <summary>For components that can say more about how a file filled them than that a field is missing.</summary>
public interface ISelfChecked
{
    /// <summary>Runs in the content check, on the objects of a file that never wake, when all of them are filled.</summary>
    /// <param name="complain">Takes what's wrong, and its line if the component knows a better one than its own.</param>
    void Check(Action<string, FileLine?> complain);
}

/// <summary>What fields with <see cref="ForEachAttribute"/> hold, unless it is a list.</summary>
public interface IShowsOneOf
{
    IReadOnlyList<Node?> Views { get; }
}

/// <summary>What fields with <see cref="AsksAttribute"/> hold: it knows whether it has a "trigger Start" or an "event OnHit".</summary>
public interface IAnswers
{
    bool Has(string kind, string name);
}
