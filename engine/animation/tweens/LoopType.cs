namespace Engine;

/// <summary>How each further loop of a tween begins.</summary>
public enum LoopType
{
    /// <summary>From the start again.</summary>
    Restart,

    /// <summary>Back to the start, then forth again.</summary>
    BackAndForth,

    /// <summary>Onwards from where the last one ended.</summary>
    Incremental,
}
