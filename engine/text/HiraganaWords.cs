/*
 * Guesses from a fixed list whether a word begins at a place in a text. BeginAt first looks back
 * for a listed word that runs across the place, then for one that starts there, both through
 * LengthAt.
 */
namespace Engine;

/// <summary>Frequent words without kanji. Nothing else shows where a word begins among hiragana.</summary>
static class HiraganaWords
{
    static readonly string[] words =
    [
        .. """
        ありがとう おめでとう ございま おはよう おかえり おつかれ おやすみ ください くださ よろしく よろしい いただ いらっしゃ だいじょうぶ ごめん
        この その あの どの ここ そこ どこ これ それ あれ どれ こんな そんな どんな こちら そちら あなた わたし わたくし ぼく みんな みなさん だれ なに
        こと とき もの ため ところ ほう まま あいだ うち なか まえ あと あとで あとから ほか となり むこう ひとつ ふたつ ひとり ふたり ひとこと ひとこえ ことば
        いつも いつでも いっしょ いちばん いっぱい たくさん ぜんぶ すべて もっと ずっと きっと とても ちょっと ちゃんと すこし すぐ まだ まだまだ また まず もう
        しばらく ゆっくり そろそろ どんどん だんだん やっと はじめ はじまり おわり つづき つづけ なかま なかよ ごほうび おすすめ おねがい おしらせ おまけ こだま かけら
        ありま ありません できま できる できた できない できません もらえ もらい もらっ なりま なった なって なくな いいえ いい いる いない
        えらん えらび えらべ えらぶ とどき とどい とどく とどけ ふえま ふえる ふえた へりま たまる たまり たまっ みつか みつけ わすれ おぼえ しまい しまっ
        うれし たのし さびし かわい すてき すごい すごく やさし むずかし あたらし おなじ らしい みたい
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries),
    ];

    /// <summary>
    /// Must stay below words, since static fields are set in the order they are written.
    /// </summary>
    static readonly int longest = words.Max(static word => word.Length);

    public static bool BeginAt(ReadOnlySpan<char> text, int at)
    {
        // In ひとこと at 2, こと would match, but the word from 0 has length 4 > 2 and so covers the
        // place.
        for (var from = Math.Max(0, at - longest + 1); from < at; from++)
            if (LengthAt(text, from) > at - from) return false;
        return LengthAt(text, at) > 0;
    }

    /// <summary>
    /// The longest match counts: あと would end before で, while あとで reaches over it. Without a match
    /// it's 0.
    /// </summary>
    static int LengthAt(ReadOnlySpan<char> text, int at)
    {
        var length = 0;
        foreach (var word in words)
            if (word.Length > length && text[at..].StartsWith(word)) length = word.Length;
        return length;
    }
}
