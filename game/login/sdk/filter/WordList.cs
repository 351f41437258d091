/*
 * Judges a text by whether it contains a listed word, once Plain has brought both to the same
 * spelling. The words are converted at construction, each text when Judge is called.
 */
using System.Text;

namespace HarkinGameLib.KeywordFilter;

/// <summary>Finds words however they are written: in either kana, wide or narrow, or with signs in between.</summary>
sealed class WordList(IEnumerable<string> black, IEnumerable<string> gray)
{
    readonly string[] black = [.. black.Select(Plain)];
    readonly string[] gray = [.. gray.Select(Plain)];

    public Result Judge(string text)
    {
        var plain = Plain(text);
        // Black is asked first: a text with words of both lists is BLACK.
        return Holds(black) ? Result.BLACK : Holds(gray) ? Result.GRAY : Result.OK;

        bool Holds(string[] words) => Array.Exists(words, word => plain.Contains(word, StringComparison.Ordinal));
    }

    static string Plain(string text)
    {
        var plain = new StringBuilder();
        // FormKC first widens narrow kana and narrows wide Latin letters. Katakana then moves down
        // by 0x60, as カ (0x30AB) to か (0x304B), so "カ-ナ" ends as "かな".
        foreach (var letter in text.Normalize(NormalizationForm.FormKC))
            if (char.IsLetterOrDigit(letter) && letter != 'ー')
                plain.Append(letter is >= 'ァ' and <= 'ヶ' ? (char)(letter - 0x60) : char.ToLowerInvariant(letter));
        return plain.ToString();
    }
}
