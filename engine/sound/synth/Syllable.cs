/*
 * Reads a sung syllable from its spelling: the last letter gives the vowel and the first one the
 * onset, which Mouth turns into sound.
 */
namespace Engine.Music;

/// <summary>
/// The order is that of the rows in Mouth.Vowels.
/// </summary>
internal enum Vowel : byte { A, I, U, E, O, N }

internal enum Onset : byte { None, Soft, Hiss, Stop, Glide }

/// <summary>What a sung note says, as far as the ear follows a chirping voice: how it opens, and its vowel.</summary>
internal readonly record struct Syllable(Onset Onset, Vowel Vowel)
{
    /// <summary>
    /// Letters between first and last don't matter: "shi" is Hiss and I, "kan" is Stop and N. Empty
    /// text, a capital or another last letter gives null.
    /// </summary>
    public static Syllable? Parse(string text)
    {
        if (text.Length == 0 || text.Any(letter => !char.IsAsciiLetterLower(letter))) return null;
        var vowel = text[^1] switch
        {
            'a' => Vowel.A,
            'i' => Vowel.I,
            'u' => Vowel.U,
            'e' => Vowel.E,
            'o' => Vowel.O,
            'n' => Vowel.N,
            _ => (Vowel?)null,
        };
        return vowel is { } sung ? new(OnsetOf(text), sung) : null;
    }

    /// <summary>
    /// The length is asked first, so "n" alone has no onset while "na" opens softly; "an" is Soft
    /// too, by the last case.
    /// </summary>
    static Onset OnsetOf(string text) => text[0] switch
    {
        _ when text.Length == 1 => Onset.None,
        's' or 'h' or 'f' or 'z' or 'c' or 'j' => Onset.Hiss,
        'k' or 't' or 'p' or 'g' or 'd' or 'b' => Onset.Stop,
        'y' or 'w' or 'r' => Onset.Glide,
        _ => Onset.Soft,
    };
}
