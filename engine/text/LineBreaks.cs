using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Where Japanese and Latin text may go on in a new line.</summary>
static class LineBreaks
{
    const string NeverFirst = "、。，．・：；？！ー）」』】〕〉》〟’”々ゝヽ…‥％ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ,.:;?!)]}%";
    const string NeverLast = "（「『【〔〈《〝‘“￥＄([{$";
    const string EndsClause = "、。！？…♪", Prefixes = "おご";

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

    /// <summary>How well a reader bears a break that is allowed.</summary>
    public static Pause PauseBetween(Rune before, Rune after)
    {
        if (Rune.IsWhiteSpace(before) || Has(EndsClause, before)) return Pause.Clause;
        // endings and particles are written in hiragana, so whatever else follows them begins a word
        var beginsWord = IsHiragana(before) && !IsHiragana(after) && !Has(Prefixes, before);
        return beginsWord || before.Value == 'を' ? Pause.Word : Pause.None;
    }

    static bool IsHiragana(Rune rune) => rune.Value is >= 'ぁ' and <= 'ゖ';

    static bool Has(string characters, Rune rune) => rune.IsBmp && characters.Contains((char)rune.Value);

    static bool IsWide(Rune rune) => rune.Value >= 0x2e80;
}
