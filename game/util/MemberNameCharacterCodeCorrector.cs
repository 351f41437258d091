namespace Duzoru.Util;

/// <summary>Some names hold a variant of a character that not every font knows.</summary>
public static class MemberNameCharacterCodeCorrector
{
    const string Candidate = "\uFA11";
    const string Alternator = "\u5D0E";

    public static string MemberNameCorrect(string name) =>
        string.Concat(name.Select(static character => IsCandidate(character) is var other and not '\0' ? other : character));

    /// <summary>The character to take instead, or '\0'.</summary>
    public static char IsCandidate(char character) => Candidate.IndexOf(character) is >= 0 and var at ? Alternator[at] : '\0';
}
