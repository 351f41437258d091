using System.Text;
using System.Text.RegularExpressions;

namespace Duzoru.View.Common;

// Splits a text into pieces that lines may end between. Tags are a part of their piece, and nothing breaks them.
public sealed partial class HyphenationTextComponent
{
    const char EMPTY_CHAR = '\0';

    /// <summary>These may not begin a line.</summary>
    const string HYPHENATION_FRONT =
        ",)]｝、〕〉》」』〙〗〟’”｠»）ゝゞーァィゥェォッャュョヮヵヶぁぃぅぇぉっゃゅょゎゕゖㇰㇱㇲㇳㇴㇵㇶㇷㇸㇹㇷ゚ㇺㇻㇼㇽㇾㇿ々〻‐゠–〜～-?!‼⁇⁈⁉？！:;/｡。.♪";

    /// <summary>These may not end one.</summary>
    const string HYPHENATION_BACK = "([｛〔〈《「『〘〖〝‘“｟«（";

    /// <summary>These stay with both neighbours.</summary>
    const string HYPHENATION_LATIN = "<>=/().,#";

    const string RITCH_TEXT_REPLACE = "<(?:color=[^<>]*|size=[^<>]*|/color|/size|/?b|/?i)>";

    public List<string> GetWordList(string tmpText)
    {
        var hasTags = uiText.Markup;
        var words = new List<string>();
        var word = new StringBuilder();
        var before = EMPTY_CHAR;
        for (var at = 0; at < tmpText.Length;)
        {
            var end = hasTags ? SkipTags(tmpText, at) : at;
            word.Append(tmpText, at, end - at);
            at = end;
            if (at == tmpText.Length) break;

            var letter = tmpText[at++];
            word.Append(letter);
            var next = hasTags ? SkipTags(tmpText, at) : at;
            if (MayEnd(before, letter, next < tmpText.Length ? tmpText[next] : EMPTY_CHAR)) Close();
            before = letter;
        }
        Close();
        return words;

        void Close()
        {
            if (word.Length > 0) words.Add(word.ToString());
            word.Clear();
        }
    }

    public static bool IsLatin(char letter) => HYPHENATION_LATIN.Contains(letter);
    public static bool CheckHyphenationFront(char letter) => HYPHENATION_FRONT.Contains(letter);
    public static bool CheckHyphenationBack(char letter) => HYPHENATION_BACK.Contains(letter);

    /// <summary>Where the next letter that is seen stands.</summary>
    internal static int SkipTags(string text, int at)
    {
        while (at < text.Length && text[at] == '<' && Tag().Match(text, at) is { Success: true } tag && tag.Index == at) at += tag.Length;
        return at;
    }

    static bool MayEnd(char before, char letter, char next)
    {
        if (letter == '\n' || next == '\n') return true;
        if (char.IsHighSurrogate(letter) || CheckHyphenationFront(next) || CheckHyphenationBack(letter)) return false;
        // what follows an opening bracket is bound to that alone
        return !IsLatin(next) || !IsLatin(letter) && CheckHyphenationBack(before);
    }

    [GeneratedRegex(RITCH_TEXT_REPLACE)]
    private static partial Regex Tag();
}
