namespace Engine;

/// A group of cues with one volume; `Release` is how long a stopped one takes to fade.
public sealed class Category(string name, float release)
{
    private volatile float volume = 1;

    public string Name => name;
    public float Release => release;
    public float Volume { get => volume; set => volume = float.IsFinite(value) ? Math.Max(0, value) : volume; }
}
