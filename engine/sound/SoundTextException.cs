namespace Engine;

/// <summary>A sheet or the settings say something that can't be played; tells where.</summary>
public sealed class SoundTextException(string file, int line, string message) : Exception($"{file}:{line}: {message}")
{
    public int Line => line;
}
