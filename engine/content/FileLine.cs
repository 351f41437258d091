namespace Engine;

/// <summary>Where something stands in the content files, as editors understand it.</summary>
public readonly record struct FileLine(string File, int Line)
{
    public override string ToString() => $"{File}:{Line}";
}

/// <summary>A mistake in a content file. While the game runs it is logged and the rest is shown; the content check fails on it.</summary>
public sealed record Problem(FileLine At, string Message)
{
    public override string ToString() => $"{At}: {Message}";
}
