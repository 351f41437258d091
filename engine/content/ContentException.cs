namespace Engine;

/// <summary>A content file that can't be used at all.</summary>
public sealed class ContentException(Problem problem) : FormatException(problem.ToString())
{
    public Problem Problem { get; } = problem;
}
