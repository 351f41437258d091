namespace Engine;

/// <summary>
/// A group of cues with one volume. `level` balances the groups among themselves, the volume is the player's;
/// `Release` is how long a stopped cue takes to fade.
/// </summary>
public sealed class Category(string name, float level, float release)
{
    volatile float volume = 1;

    public string Name => name;
    public float Release => release;
    internal float Gain => volume * level;
    public float Volume { get => volume; set => volume = float.IsFinite(value) ? Math.Max(0, value) : volume; }
}
