namespace Engine;

/// <summary>Where something stands in the content files, as editors understand it.</summary>
public readonly record struct FileLine(string File, int Line)
{
    public override string ToString() => $"{File}:{Line}";
}

/// <summary>A mistake in a content file. While the game runs it is logged and the rest is shown; the content check fails on it.</summary>
/// <param name="CopiedInto">The file whose changes may have brought it about: a path that leads to what they left out.</param>
public sealed record Problem(FileLine At, string Message, string? CopiedInto = null)
{
    public override string ToString() => CopiedInto == null ? $"{At}: {Message}" : $"{At}: {Message} (as copied into {CopiedInto})";
}
