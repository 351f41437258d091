/*
 * Checks where text breaks into lines, how tags change it and what colours reach the screen. Make
 * hangs a Text of given width and size on the canvas of a TestWorld, and the tests read its layout
 * without stepping. Many numbers rest on one measure: at size 20 a Japanese letter is 20 wide, so
 * a width of 200 holds ten.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

public class TextTests
{
    static Text Make(TestWorld test, string content, float width = 400, float size = 20)
    {
        var node = test.Canvas.AddChild("Text");
        node.Area!.SizeDelta = new Vector2(width, 200);
        var text = node.Add<Text>();
        (text.Content, text.Size) = (content, size);
        return text;
    }

    /// <summary>
    /// Ten letters fill 200 and the eleventh opens a second line. Empty text still counts as one
    /// line, and a word wider than its line is broken inside.
    /// </summary>
    [Theory]
    [InlineData("あいうえおかきくけこ", 200, 1)]
    [InlineData("あいうえおかきくけこさ", 200, 2)]
    [InlineData("あいうえお\nか", 200, 2)]
    [InlineData("", 200, 1)]
    [InlineData("あいうえおかきくけ、こ", 180, 2)]     // the comma may not begin a line
    [InlineData("hello wonderful world", 170, 2)]
    [InlineData("unbreakableunbreakable", 100, 3)]
    public void Lines_end_where_they_may(string content, float width, int lines) =>
        Assert.Equal(lines, Make(new TestWorld(), content, width).LineCount);

    [Theory]
    [InlineData("おわびです。いつもありがとう", "おわびです。")]
    [InlineData("はじめての日はギルドバトルに出る", "はじめての日は")]
    [InlineData("あしたからは、ギルドバトルに参加できます", "あしたからは、")]     // though that takes a third line
    [InlineData("はい、あいうえおかきくけこ", "はい、")]
    [InlineData("誕生日おめでとうございます", "誕生日おめでとう")]
    [InlineData("歌のあとはみんなが待っています", "歌のあとはみんなが")]
    [InlineData("いつもの場所で受け取ってください", "いつもの場所で")]
    [InlineData("衣装にはマントがついている", "衣装にはマントが")]
    [InlineData("森の歌声が響くこのため", "森の歌声が響く")]
    [InlineData("全員に火の歌で大ダメージ", "全員に火の歌で")]
    [InlineData("全員に星の特大ダメージ", "全員に星の")]
    [InlineData("きょうも開催中イベント", "きょうも開催中")]
    [InlineData("歌う推しメン別ランキング", "歌う推しメン別")]
    public void Lines_end_between_words(string content, string firstLine)
    {
        // A point far to the right of the first line gives the index of its end. For 誕生日おめでとうございます
        // ten letters would fit, but the line ends after eight, before ございます.
        var layout = Make(new TestWorld(), content, 200).Layout;
        Assert.Equal((firstLine, null), (content[..layout.IndexAt(new Vector2(999, 0), 0, 200)], layout.SplitWord));
    }

    [Fact]
    public void A_word_is_split_only_where_whole_ones_have_no_room()
    {
        var text = Make(new TestWorld(), "あしたからは、ギルドバトルに参加できます", 200);
        // Whole words need lines of 7, 7 and 6 letters, which is 3 * 26 = 78 high. Only 50 is
        // allowed, so the 20 letters are packed into two full lines of ten. Measure is given no
        // height and still answers with three.
        text.Node.Area!.SizeDelta = new Vector2(200, 50);
        Assert.Equal(2, text.LineCount);
        Assert.Equal(3 * 26, text.Measure(200).Y, 0.5f);
        text.Content = "とどろきわたるうたごえ";
        // The slash marks the break inside the word: seven letters stay above, four go below.
        Assert.Equal("どろきわたる/うたごえ", text.Layout.SplitWord);
    }

    [Fact]
    public void Tags_change_size_and_can_be_switched_off()
    {
        var text = Make(new TestWorld(), "あ<size=40>い</size><b>う</b><unknown>");
        var plain = text.WidthOf("<unknown>");
        // Bold adds no width, and an unknown tag is shown as it is written.
        Assert.Equal(20 + 40 + 20 + plain, text.PreferredWidth, 0.5f);
        text.Markup = false;
        Assert.True(text.PreferredWidth > 200);
    }

    [Fact]
    public void What_a_player_wrote_is_shown_letter_for_letter_within_tags_and_without()
    {
        // Unprotected, this name would close the colour tag around it and enlarge what follows.
        const string name = "</b><size=300>あ";
        var text = Make(new TestWorld(), $"<color=red>{name.Literal()}</color>さん");
        Assert.Equal(name + "さん", text.PlainContent);
        var width = text.PreferredWidth;
        (text.Markup, text.Content) = (false, name.Literal() + "さん");
        Assert.Equal((name + "さん", width), (text.PlainContent, text.WidthOf(name + "さん")));
    }

    [Fact]
    public void Coloured_text_has_its_colour_outline_and_place()
    {
        var test = new TestWorld();
        var text = Make(test, "■<color=#00ff00>■</color>", 100, 50);
        (text.Align, text.Color) = (TextAlign.Center, new Color(1, 0, 0));
        var outline = text.Node.Add<Outline>();
        (outline.Color, outline.Width) = (new Color(0, 0, 1), 3);
        using var shot = test.Shot();
        // Two letters of 50, centred on x = 375, have their middles at 350 and 400; 667 is half
        // the height of the screen.
        Assert.Equal(SKColors.Red, shot.GetPixel(375 - 25, 667));
        Assert.Equal(new SKColor(0, 255, 0), shot.GetPixel(375 + 25, 667));
        Assert.Contains(SKColors.Blue, Enumerable.Range(320, 110).Select(x => shot.GetPixel(x, 667)));
    }
}
