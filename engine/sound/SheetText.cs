namespace Engine;

/// <summary>A sheet as it is written: what is loaded whole, and the longer pieces beside it where it has some.</summary>
public sealed record SheetText(string Name, string File, string Text, string? MusicFile = null, string? Music = null)
{
    public static SheetText Read(string name, string file, string? musicFile = null) =>
        new(name, file, System.IO.File.ReadAllText(file), musicFile, musicFile is null ? null : System.IO.File.ReadAllText(musicFile));
}
