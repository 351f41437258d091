using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Where Japanese and Latin text may go on in a new line.</summary>
static class LineBreaks
{
    const string NeverFirst = "、。，．・：；？！ー）」』】〕〉》〟’”々ゝヽ…‥％ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ,.:;?!)]}%";
    const string NeverLast = "（「『【〔〈《〝‘“￥＄([{$";
    const string EndsClause = "、。！？…♪", Closes = "）」』】〕〉》]・/／:：", Prefixes = "おご", Stems = "りきけしみびちえべげぎれせめ";

    public enum Pause { None, Word, Clause }

    public static bool Between(Rune before, Rune after)
    {
        if (Rune.IsWhiteSpace(before)) return !Rune.IsWhiteSpace(after);
        if (Rune.IsWhiteSpace(after)) return false;
        if (Has(NeverFirst, after) || Has(NeverLast, before)) return false;
        if (Rune.GetUnicodeCategory(after) is UnicodeCategory.NonSpacingMark or UnicodeCategory.Format) return false;
        // Latin words and numbers stay whole
        return IsWide(before) || IsWide(after);
    }

    /// <summary>How well a reader bears a break before a character, where one is allowed.</summary>
    public static Pause PauseAt(ReadOnlySpan<char> text, int at)
    {
        var (before, after) = (text[at - 1], text[at]);
        if (char.IsWhiteSpace(before) || EndsClause.Contains(before)) return Pause.Clause;
        if (before == 'を' || NeverLast.Contains(after) || Closes.Contains(before)) return Pause.Word;
        if (IsKanji(before) && IsKatakana(after)) return IsPrefix(text, at - 1) ? Pause.None : Pause.Word;
        if (IsKatakana(before) && IsKanji(after)) return Pause.Word;
        if (!IsHiragana(before) || Prefixes.Contains(before)) return Pause.None;
        if (ContinuesVerb(text, at)) return Pause.None;
        var beginsWord = IsHiragana(after) ? HiraganaWords.BeginAt(text, at) || FollowsParticle(text, at) : !JoinsVerbs(text, at);
        return beginsWord ? Pause.Word : Pause.None;
    }

    /// <summary>Compounds in kanji or katakana can be read on in the next line; of hiragana only a torn word is left.</summary>
    public static bool SplitsHiragana(ReadOnlySpan<char> text, int at) =>
        IsHiragana(text[at - 1]) && IsHiragana(text[at]) && PauseAt(text, at) == Pause.None;

    /// <summary>大ダメージ and 特大ダメージ are one word, 開催中|イベント and メンバー別|ランキング two.</summary>
    static bool IsPrefix(ReadOnlySpan<char> text, int at) =>
        "大中小微全新同別再未".Contains(text[at])
        && (at == 0 || text[at - 1] == '特' || !IsKanji(text[at - 1]) && !IsKatakana(text[at - 1]));

    /// <summary>Between kanji a single letter of a verb's stem makes one word of two: 受け取る.</summary>
    static bool JoinsVerbs(ReadOnlySpan<char> text, int at) =>
        at > 1 && IsKanji(text[at]) && IsKanji(text[at - 2]) && Stems.Contains(text[at - 1]);

    /// <summary>What goes on is a part of what is said: ついている.</summary>
    static bool ContinuesVerb(ReadOnlySpan<char> text, int at) =>
        text[at - 1] is 'て' or 'で' && text[at] == 'い' && at + 1 < text.Length && "るなまた".Contains(text[at + 1]);

    /// <summary>What isn't hiragana, then a particle, and nothing that would make an ending of it: 歌が|きこえる, but 上が/る.</summary>
    static bool FollowsParticle(ReadOnlySpan<char> text, int at) =>
        at > 1 && !IsHiragana(text[at - 2]) && char.IsLetter(text[at - 2]) && "はがにでとものへ".Contains(text[at - 1])
        && !"はがにでとものへやかねよらりるれろっんすしきうくさせぞわ".Contains(text[at]);

    static bool IsHiragana(char letter) => letter is >= 'ぁ' and <= 'ゖ';

    static bool IsKatakana(char letter) => letter is >= 'ァ' and <= 'ー' and not '・';

    static bool IsKanji(char letter) => letter is >= '一' and <= '鿿' or '々';

    static bool Has(string characters, Rune rune) => rune.IsBmp && characters.Contains((char)rune.Value);

    static bool IsWide(Rune rune) => rune.Value >= 0x2e80;
}
