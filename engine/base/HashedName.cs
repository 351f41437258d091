namespace Engine;

/// <summary>
/// Names of the game's own files begin with digits that were drawn or are a hash. By these, tidying up tells them from what others have
/// put beside them.
/// </summary>
public static class HashedName
{
    /// <param name="digits">How many hexadecimal ones there are, neither more nor less.</param>
    public static bool Is(string path, int digits)
    {
        var name = Path.GetFileName(path.AsSpan());
        return name.Length >= digits && !name[..digits].ContainsAnyExcept("0123456789abcdef")
            && (name.Length == digits || !char.IsAsciiLetterOrDigit(name[digits]));
    }
}
