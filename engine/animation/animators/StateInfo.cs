namespace Engine;

/// <summary>What an animator's layer is playing, or was when it left the state.</summary>
/// <param name="Name">The state's short name; "" while nothing plays, as in hidden objects.</param>
/// <param name="NormalizedTime">Loops played since the start of the state: 1 when its clip has ended, 1.5 in the
/// middle of a second loop.</param>
/// <param name="Length">Seconds of one loop at normal speed.</param>
/// <param name="SpeedMultiplier">The animator's own speed, which multiplies the state's.</param>
public readonly record struct StateInfo(
    string Name, string LayerName, string Tag, float NormalizedTime, float Length, float Speed, float SpeedMultiplier, bool Loop)
{
    public string FullPath => $"{LayerName}.{Name}";

    /// <summary>For whoever keeps a table of states.</summary>
    public int FullPathHash => Animator.Hash(FullPath);

    /// <param name="name">"FadeOut" or, with its layer, "Base Layer.FadeOut".</param>
    public bool Is(string name) => name == Name || name == FullPath;
}
