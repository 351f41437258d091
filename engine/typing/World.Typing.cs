namespace Engine;

public sealed partial class World
{
    /// <summary>The field that the player types in.</summary>
    public TextInput? Typing { get; internal set; }
}
