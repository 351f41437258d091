/*
 * Checks that a page view lays out HTML, passes clicks on its links to the game and ends its loads
 * with one report. Open replaces the fetching of pages by a prepared Answer, builds a view in a
 * TestWorld and steps clock and world together until something is told. The tests then read the
 * told list, and one also finds a link by its colour in a picture of the world and clicks it.
 */
using System.Numerics;
using System.Text;
using Engine;
using SkiaSharp;

namespace Tests;

public class PageTests
{
    const string News = """
        <html><head><title>x</title><style>p { color: red }</style></head><body>
        <h1>おしらせ</h1>
        <p>春の<b>こだまフェス</b>がはじまります。くわしくは<a href="message://transition?scene=GachaEvent&gachaMenuType=2">トリベルの画面</a>をごらんください。
        前の年のようすは<a href="/web/old">こちら</a>。</p>
        <script>alert("never")</script>
        <ul><li>開催期間：4月1日 〜 4月10日</li><li>参加できる人：レベル5から</li></ul>
        <h2>ごほうび</h2>
        <table><tr><th>順位</th><th>もらえるもの</th></tr><tr><td>1位</td><td>クリスタル 300個 と とくべつな衣装「はるかぜ」</td></tr>
        <tr><td>2位〜10位</td><td>クリスタル 100こ</td></tr></table>
        <p align="center"><img src="/picture.png" width="300" height="120"></p>
        <hr><p><small>© こだまステージ</small></p></body></html>
        """;

    /// <summary>
    /// Never stands for a server that keeps the connection without answering.
    /// </summary>
    sealed record Answer(string Text, int Status = 200, bool Never = false);

    static (TestWorld Test, PageView View, List<string> Told) Open(Answer answer, bool isHiddenMeanwhile = false)
    {
        var time = new SteppedTime(default);
        var test = new TestWorld(time: time);
        // Fetch is static, so each call of Open replaces the one before; tests that use it must
        // not run side by side.
        PageLoader.Fetch = async (address, _, cancel) =>
        {
            // Waits on the real clock without end, so just the cancellation by the loader gets it
            // out of here.
            if (answer.Never) await Task.Delay(Timeout.Infinite, cancel);
            return new PageReply(answer.Status, "text/html", Encoding.UTF8.GetBytes(answer.Text));
        };
        var node = test.Canvas.AddChild("View");
        node.Area!.Size = new Vector2(640, 1100);
        var view = node.Add<PageView>();
        view.Visible = true;
        var told = new List<string>();
        view.OnLoadComplete.Add(end => told.Add(end.Success ? "loaded" : end.Error));
        view.OnMessage.Add(message => told.Add($"{message.Path} {string.Join(' ', message.Args)}"));
        view.Url = "https://game.test/web/news";
        view.Load();
        // The assignments run from left to right: the node is hidden and shown again while the
        // page is still loading.
        if (isHiddenMeanwhile) (node.Active, node.Active) = (false, true);
        // At most 400 rounds of 0.05 seconds, so a silent server must be given up within 20
        // seconds of stepped time. The yield lets the loader's tasks run on other threads.
        for (var i = 0; i < 400 && told.Count == 0; i++)
        {
            time.Advance(TimeSpan.FromSeconds(0.05));
            test.World.Step(0.05f);
            Thread.Yield();
        }
        // One more frame after the first report, in which a second one would show up in the list
        // as well.
        test.World.Step(0.05f);
        return (test, view, told);
    }

    [Fact]
    public void A_page_is_set_and_its_links_speak_to_the_game()
    {
        var (test, _, told) = Open(new Answer(News));
        Assert.Equal(["loaded"], told);
        using var shot = test.Shot();
        // Set PAGE_SHOT to a file path to look at the page as it was drawn.
        if (Environment.GetEnvironmentVariable("PAGE_SHOT") is { } file)
            File.WriteAllBytes(file, shot.Encode(SKEncodedImageFormat.Png, 90).ToArray());

        // the first pink letters below the heading's pink line are the link
        var link = Pink(shot).First(point => point.Y > 240);
        // Pixels count from the top and pointers from the bottom of a picture 1334 high, so y is
        // turned over. Ten to the right leads from the edge of the first letter into the link.
        test.World.Inputs.Enqueue(new PointerPressed(new Vector2(link.X + 10, 1334 - link.Y)));
        test.World.Inputs.Enqueue(new PointerReleased(new Vector2(link.X + 10, 1334 - link.Y)));
        test.World.Step(0.05f);
        Assert.Equal("transition [scene, GachaEvent] [gachaMenuType, 2]", told[^1]);
    }

    /// <summary>
    /// Unclosed and wrongly nested tags still make a page, and so does an empty text. A page hidden
    /// while loading must also report, and just once.
    /// </summary>
    [Theory]
    [InlineData("<p>あ<table><tr><td>い<div></p></b></i><li>う", 200, "loaded")]
    [InlineData("", 200, "loaded")]
    [InlineData("gone", 404, "the server says 404")]
    [InlineData("", 200, "the server doesn't answer", true)]
    [InlineData("left and come back", 200, "loaded", false, true)]
    public void Every_load_ends(string text, int status, string expected, bool never = false, bool isHiddenMeanwhile = false) =>
        Assert.Equal([expected], Open(new Answer(text, status, never), isHiddenMeanwhile).Told);

    /// <summary>
    /// Goes row by row from the top, so the first point is the highest. It looks at each second
    /// pixel and leaves out 60 at both sides.
    /// </summary>
    static IEnumerable<Vector2> Pink(SKBitmap shot)
    {
        for (var y = 0; y < shot.Height; y += 2)
            for (var x = 60; x < shot.Width - 60; x += 2)
                if (shot.GetPixel(x, y) is { Red: > 245, Green: > 60 and < 100, Blue: > 120 and < 160 }) yield return new Vector2(x, y);
    }
}
