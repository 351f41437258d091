/*
 * Checks where Japanese text may be broken into lines. GetWordList splits the words into pieces
 * that must stay whole, and GetFormatedText fills lines with them up to the width of the node.
 * InWidth gives that width in letters and shows line breaks as slashes.
 */
using System.Numerics;
using Duzoru.View.Common;
using Engine;

namespace Tests;

public sealed class JapaneseTextTests : IDisposable
{
    readonly GameWorld game = new();
    readonly HyphenationTextComponent text;

    public JapaneseTextTests()
    {
        var node = game.Canvas.AddChild("Text");
        // InWidth counts 20 units for a letter because of this size, so the two numbers have to
        // change together.
        node.Add<Text>().Size = 20;
        text = node.Add<HyphenationTextComponent>();
    }

    public void Dispose() => game.Dispose();

    string InWidth(float letters, string words)
    {
        text.Node.Area!.SizeDelta = new Vector2(letters * 20, 100);
        return text.GetFormatedText(words).Replace('\n', '/');
    }

    [Theory]
    [InlineData("あいう。えお", "あ い う。 え お")]
    [InlineData("「あいう」", "「あ い う」")]
    [InlineData("「え？」「…（あ）", "「え？」 「… （あ）")]
    [InlineData("あ😀い", "あ 😀 い")]
    [InlineData("<color=#f32570>あ。</color>い<b>う</b>", "<color=#f32570>あ。 </color>い <b>う </b>")]
    [InlineData("a<b（c）", "a< b （c）")]
    public void Marks_brackets_and_tags_stay_with_their_letters(string words, string split) =>
        Assert.Equal(split, string.Join(' ', text.GetWordList(words)));

    /// <summary>
    /// In the second case 「え stops at two of three letters, because お」 can't be parted and would
    /// make four. Tags take up no width, and a break in the text starts the count afresh.
    /// </summary>
    [Theory]
    [InlineData(2, "あいう。えお", "あい/う。/えお")]
    [InlineData(3, "あいう「えお」", "あいう/「え/お」")]
    [InlineData(3, "あい\nうえおか", "あい/うえお/か")]
    [InlineData(3, "<color=#f32570>あいう</color>え", "<color=#f32570>あいう/</color>え")]
    [InlineData(9, "あいう", "あいう")]
    [InlineData(9, "", "")]
    [InlineData(12, "カードは、メダルに変わります。", "カードは、メダルに変わり/ます。")]
    [InlineData(5, "メダルに変わるメダルに変わる", "メダルに変/わるメダル/に変わる")]
    public void Lines_end_where_they_may(float letters, string words, string lines) => Assert.Equal(lines, InWidth(letters, words));

    [Fact]
    public void A_new_width_sets_the_text_again()
    {
        InWidth(2, "");
        text.SetText("あいうえ");
        game.Frames(1);
        Assert.Equal("あい\nうえ", text.uiText.Content);
        text.UpdateText("お");
        text.Node.Area!.SizeDelta = new Vector2(60, 100);
        game.Frames(2);
        // The new width lays out the words from SetText again, so the お from UpdateText is gone.
        Assert.Equal("あいう\nえ", text.uiText.Content);
    }
}
