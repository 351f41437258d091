namespace Engine;

/// <summary>Something that a player would frown at.</summary>
/// <param name="Place">On the screen. What is elsewhere a frame later is only passing through.</param>
public sealed record Frown(Node Node, string What, Rect Place)
{
    public override string ToString() => $"{Node.Path}: {What}";
}
