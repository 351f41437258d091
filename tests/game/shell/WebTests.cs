/*
 * Checks how pages in a web view reach the game: which links lead to scenes, which paths stay on
 * the game's server, what messages from a page may do, and how the view's frame is computed. The
 * first two tests call PageLinks alone; the others use the Stage scene of a ShellWorld. In the
 * page test, Fetch is replaced by a local answer, and messages are handed straight to the view's
 * OnMessage.
 */
using System.Text;
using System.Web;
using Duzoru.Config;
using Duzoru.View.WebView;
using Engine;
using Zephan.ZephanWebView;

namespace Tests;

public sealed class WebTests : IDisposable
{
    readonly ShellWorld shell = new();

    public void Dispose() => shell.Dispose();

    /// <summary>
    /// Missing values may be replaced (no area leads to QuestMenuEventQuest, an unreadable type
    /// becomes 1) or may leave no target at all, as with a medal item without its series.
    /// </summary>
    [Theory]
    [InlineData("scene=QuestMenuStageSelect&questAreaMstId=301&questEventMstId=2",
        "QuestMenuStageSelect InitialData { questAreaMstId = 301, questEventMstId = 2 }")]
    [InlineData("scene=QuestMenuStageSelect", "QuestMenuEventQuest ")]
    [InlineData("scene=QuestMenuEventQuest&questMenuType=many", "QuestMenuEventQuest InitialData { selectType = 1 }")]
    [InlineData("scene=GachaEvent", "GachaEvent InitialData { gachaMenuType = 0 }")]
    [InlineData("scene=MedalTradeOtherItem&medalItemMstId=7&medalTradeSeriesMstId=3",
        "MedalTradeOtherItem InitialData { medalTradeSeriesMstId = 3, medalItemMstId = 7 }")]
    [InlineData("scene=MedalTradeOtherItem&medalItemMstId=7", "")]
    [InlineData("scene=Help", "Help ")]
    [InlineData("scene=DebugMenu", "")]
    [InlineData("scene=4", "")]
    [InlineData("scene=Nowhere", "")]
    [InlineData("", "")]
    public void Links_lead_to_scenes_that_are_open_to_players(string link, string target)
    {
        var query = HttpUtility.ParseQueryString(link);
        var found = PageLinks.Find(query.AllKeys.ToDictionary(static key => key!, key => query[key]!));
        // A target without data keeps the space after its name, as in "Help "; no target gives an
        // empty string.
        Assert.Equal(target, found is var (scene, data) ? $"{scene} {data}" : "");
    }

    /// <summary>
    /// One leading slash is needed. Two slashes, or a slash and a backslash, can name another host,
    /// and "@" or "." set right behind a server's name would change that name.
    /// </summary>
    [Theory]
    [InlineData("/web/announce/", true)]
    [InlineData("web/announce", false)]
    [InlineData("//elsewhere.example/", false)]
    [InlineData("/\\elsewhere.example/", false)]
    [InlineData("@elsewhere.example/", false)]
    [InlineData(".elsewhere.example/", false)]
    public void Pages_follow_each_other_on_the_games_own_server(string path, bool followed) =>
        Assert.Equal(followed, PageLinks.IsOwnPath(path));

    [Fact]
    public void A_page_speaks_to_the_game_only_from_its_own_server_and_a_missing_one_says_so()
    {
        // Answers 404 for /gone and 200 for other paths, without a network.
        PageLoader.Fetch = static (address, _, _) =>
            Task.FromResult(new PageReply(address.AbsolutePath == "/gone" ? 404 : 200, "text/html", Encoding.UTF8.GetBytes("<p>news</p>")));
        shell.Stage.OnShowWebView("CommonWebViewPopupWithTitleParts", "/gone", null, "News");
        shell.Settle();
        var page = shell.Popups.Popup!.Node.Find("Window/Page")!;
        var view = page.FindDown<WebViewEx>()!;
        Assert.Equal((false, true, false), (view.Visible, page.Find("Failure")!.Active, page.Find("LoadingIcon")!.Active));

        Say("message://transitionWeb?url=/news");
        Assert.Equal((AppUrl.GetApiUrl("/news"), true, false), (view.Url, view.Visible, page.Find("Failure")!.Active));
        // A path to another host is ignored, so the view keeps the address it had.
        Say("message://transitionWeb?url=//elsewhere.example");
        Assert.Equal(AppUrl.GetApiUrl("/news"), view.Url);
        Say("message://move?web=kodama.example/shop");
        Assert.Equal(["https://kodama.example/shop"], ((QuietDevice)shell.World.Device).OpenedLinks);

        // The same message is sent twice and only the view's address differs: from elsewhere it
        // does nothing, from the own server it opens Help.
        view.Url = "https://elsewhere.example/";
        Say("message://transition?scene=Help");
        Assert.Equal("Stage", shell.Scenes);
        view.Url = AppUrl.GetApiUrl("/news");
        Say("message://transition?scene=Help");
        Assert.Equal("Help", shell.Scenes);

        void Say(string link)
        {
            view.OnMessage.Invoke(PageMessage.Read(link)!);
            shell.Settle();
        }
    }

    /// <summary>
    /// The edges are top, left, bottom, right on a screen of 750 × 1334. Centred, 240 wide and
    /// moved by 10, left is (750 - 240) / 2 + 10 = 265 and right is 245. At a corner, x and y count
    /// inwards from it. A frame wider than the screen gets negative edges: (750 - 2000) / 2 = -625.
    /// </summary>
    [Theory]
    [InlineData(WebViewLayout.Anchor.Center, 240, 80, 10, -20, "607 265 647 245")]
    [InlineData(WebViewLayout.Anchor.TopLeft, 100, 50, 5, 7, "7 5 1277 645")]
    [InlineData(WebViewLayout.Anchor.BottomRight, 100, 50, 5, 7, "1277 645 7 5")]
    [InlineData(WebViewLayout.Anchor.Center, 2000, 1334, 0, 0, "0 -625 0 -625")]
    public void Sizes_and_distances_from_the_edges_tell_the_same_frame(WebViewLayout.Anchor anchor, int width, int height,
        int x, int y, string edges)
    {
        var size = new WebViewLayout.Size(anchor, width, height, x, y);
        var insets = size.ToInsets();
        Assert.Equal(edges, $"{insets.top} {insets.left} {insets.bottom} {insets.right}");
        Assert.Equal(size, insets.ToSize(anchor));

        var view = shell.Stage.Scene!.Roots[0].Find("Main")!.AddChild("View").Add<WebViewEx>();
        // The insets are given once, so both scale modes must reach the same place from them.
        view.ForceUpdateInsets(insets);
        view.scaleMode = WebViewLayout.ScaleMode.BySize;
        var place = view.Node.World3D;
        view.scaleMode = WebViewLayout.ScaleMode.ByInsets;
        Assert.Equal((place, width), (view.Node.World3D, (int)view.Node.Area!.Size.X));
    }
}
