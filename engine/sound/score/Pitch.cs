namespace Engine.Music;

/// <summary>Names of notes: `c`, `f#`, `bb`, with an octave behind (`c4` is the middle one).</summary>
internal static class Pitch
{
    static readonly int[] White = [9, 11, 0, 2, 4, 5, 7];

    /// <summary>Reads the letter and its sign; `length` is how much of the text they take, 0 for no note.</summary>
    public static int Class(string text, out int length)
    {
        length = 0;
        if (text.Length == 0 || char.ToLowerInvariant(text[0]) is < 'a' or > 'g') return 0;
        length = text.Length > 1 && text[1] is '#' or 'b' ? 2 : 1;
        if (text.Length == 1) length = 1;
        var sign = length == 1 ? 0 : text[1] == '#' ? 1 : -1;
        return White[char.ToLowerInvariant(text[0]) - 'a'] + sign;
    }

    /// <summary>The pitch of that class that lies closest around the centre.</summary>
    public static int Near(int pitchClass, int centre)
    {
        var above = ((pitchClass - centre) % 12 + 12) % 12;
        return centre + (above > 6 ? above - 12 : above);
    }
}
