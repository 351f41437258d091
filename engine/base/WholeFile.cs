namespace Engine;

/// <summary>Writes files that are whole or absent, whatever happens in between: beside the name first, then in place in one step.</summary>
public static class WholeFile
{
    /// <summary>Removes what games that were killed while they wrote have left in a folder. Nobody may be writing there.</summary>
    public static void DropUnfinished(string folder)
    {
        // linked folders belong to several games
        var own = new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint };
        foreach (var file in Directory.EnumerateFiles(folder, "*.part", own))
        {
            // other programs name what they haven't finished so too
            var drawn = Path.GetExtension(Path.GetFileNameWithoutExtension(file.AsSpan())).TrimStart('.');
            if (Guid.TryParseExact(drawn, "N", out _)) File.Delete(file);
        }
    }

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var beside = $"{path}.{Guid.NewGuid():N}.part";
        try
        {
            File.WriteAllBytes(beside, content);
            File.Move(beside, path, overwrite: true);
        }
        catch
        {
            File.Delete(beside);
            throw;
        }
    }
}
