using System.Text;
using System.Text.RegularExpressions;
using Duzoru.Config.Common;
using Duzoru.Data.Penalty;

namespace Server;

/// As a message's `status` tells it.
enum Verdict { Forbidden = 0, Doubtful = 1, Good = 2 }

enum TextFault { None, Blank, TooShort, TooLong, LineBreak, Forbidden }

sealed record ForbiddenWordMstRecord(string Word, Verdict Status);

/// The one judge of what players type: names, messages, posts, comments.
static partial class TypedText
{
    public const string Unfit = CommonMessageConfig.NgWordIncluded;

    extension(Call call)
    {
        /// Words count as typed, and also with blanks and tags taken out: tags are shown letter for letter, so neither hides a word.
        public Verdict Judge(string text)
        {
            var typed = Fold(text);
            string[] readings = [Gaps().Replace(typed, ""), Gaps().Replace(Tags().Replace(typed, ""), "")];
            return call.Master.Rows<ForbiddenWordMstRecord>()
                .Where(row => Fold(row.Word) is var word && readings.Any(reading => reading.Contains(word, StringComparison.Ordinal)))
                .Select(row => row.Status).DefaultIfEmpty(Verdict.Good).Min();
        }

        /// The first thing that is wrong with a text; each feature has its own codes and words for them.
        public TextFault FaultOf(string? text, int longest, int shortest = 1, bool mayBreakLines = false) =>
            text == null || Gaps().Replace(text, "") == "" ? TextFault.Blank
            : text.Length < shortest ? TextFault.TooShort
            : text.Length > longest ? TextFault.TooLong
            : !mayBreakLines && text.ReplaceLineEndings("").Length != text.Length ? TextFault.LineBreak
            : call.Judge(text) == Verdict.Forbidden ? TextFault.Forbidden
            : TextFault.None;

        /// Whether the player is barred from writing to others now.
        public bool IsPenalised => call.Player.Get<PenaltyUserDataRecord>() is { isPenaltyTime: true } penalty
            && call.Now.DateTime < penalty.endPenaltyTime;
    }

    /// One spelling for all widths, cases and both kinds of kana: for comparing and searching, never for showing.
    public static string Fold(string text)
    {
        const int katakanaToHiragana = 'ぁ' - 'ァ';
        // halves of a broken pair can't be normalised; reading by runes replaces them
        var whole = string.Concat(text.EnumerateRunes().Where(rune => rune.Value is not (0xFFFE or 0xFFFF)));
        var letters = whole.Normalize(NormalizationForm.FormKC).ToLowerInvariant();
        return string.Concat(letters.Select(letter => letter is >= 'ァ' and <= 'ヶ' ? (char)(letter + katakanaToHiragana) : letter));
    }

    /// Blanks, and what isn't seen at all.
    [GeneratedRegex(@"[\s\p{Cf}\p{Cc}]")]
    private static partial Regex Gaps();

    [GeneratedRegex("<[^<>]*>")]
    private static partial Regex Tags();
}
