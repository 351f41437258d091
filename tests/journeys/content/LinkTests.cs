/*
 * Gathers a script of steps and, beside it, the deeds that no step can do, then plays both in one
 * game. The Follow methods only add to the two collections; nothing happens until Play joins the
 * steps and hands them to Watched. Before each frame, Play runs the deed that is filed under the
 * text of the current step. Each way ends back at MyPage, where the next one begins.
 */
using System.Net;
using System.Text.RegularExpressions;
using App;
using App.Steps;
using Duzoru.Controller.Common;
using Duzoru.Controller.Item;
using Duzoru.Controller.MyPage;
using Duzoru.Data.Mst;
using Duzoru.View.Common;
using Duzoru.View.MyPage;
using Engine;
using Zephan.ZephanWebView;

namespace Tests.Content;

/// <summary>
/// Follows each way that a page or a row names, from the home to where it leads, and comes home by the back key. The banners
/// that everybody has are tapped in home-banners.steps.
/// </summary>
[Collection(nameof(Watched))]
public partial class LinkTests
{
    static readonly Server.Master master = new(GameContent.Folder);

    /// <summary>
    /// In the order of play. The test framework makes a new instance for each test, so both tests
    /// start with no steps and no deeds.
    /// </summary>
    readonly List<string> steps = [];

    /// <summary>By the step at which they are done.</summary>
    readonly Dictionary<string, Action<World>> deeds = [];

    /// <summary>
    /// To be read inside a deed only: while the steps are being gathered, the game of this test has
    /// not begun.
    /// </summary>
    static BaseController Controller => BaseController.Instance!;

    [Fact]
    public async Task Every_link_leads_there_and_the_back_key_leads_home()
    {
        steps.Add("dismiss");
        FollowPages();
        FollowItems();
        FollowComments();
        FollowPosters();
        await Play("--show MyPage --player veteran");
    }

    [Fact]
    public async Task The_banners_of_her_first_days_are_shown_to_a_newcomer_and_lead_there()
    {
        steps.Add("dismiss");
        foreach (var banner in master.Rows<BannerMstRecord>().Where(static banner => banner.beginnerDays > 0))
        {
            // Each round begins at the home that the one before came back to, so its banners have
            // to be waited for again.
            steps.Add("wait object Banners/Pages");
            // the home takes no tap of a banner that it doesn't show
            Do($"banner {banner.bannerMstId}", world => world.Find<MyPageController>()!.OnBanner(banner.bannerMstId));
            ThereAndBack(banner.transitionSceneName!);
        }
        await Play("--show MyPage");
    }

    async Task Play(string options)
    {
        await Watched.Play(options, string.Join('\n', steps), world =>
        {
            // Remove takes the deed out as it finds it, so it runs once even if its step stays
            // current for several frames.
            if (world.Find<StepsPlayer>()?.Current is { } step && deeds.Remove(step.Text, out var deed)) deed(world);
        });
        // A deed that is left never ran, though the steps passed, so its link would have gone
        // untested.
        Assert.Empty(deeds);
    }

    void FollowPages()
    {
        // Decoding comes before Distinct, so that a link written with "&amp;" and the same one
        // with "&" count once. The ordinal order keeps the steps alike, in whatever order the
        // folder lists its files.
        var links = Directory.EnumerateFiles(Path.Combine(GameContent.Folder, "pages"), "*.html", SearchOption.AllDirectories)
            .SelectMany(static file => LinkToScene().Matches(File.ReadAllText(file)))
            .Select(static link => WebUtility.HtmlDecode(link.Value)).Distinct().Order(StringComparer.Ordinal);
        foreach (var message in links.Select(static link => PageMessage.Read(link)!))
        {
            // A link takes two deeds: this one opens a page, and the next sends the message as if
            // that page had. The link is part of the text because each deed needs a key of its
            // own.
            Do($"the news, for {message.Raw}",
                static _ => Controller.OnShowWebView(BaseController.CommonWebViewPopupWithTitlePartsName, "/web/announce/", null, ""));
            steps.Add("wait object Page/WebView/Page");
            Do(message.Raw, world => world.Find<WebViewEx>()!.OnMessage.Invoke(message, Controller));
            ThereAndBack(message.Args["scene"]);
        }
    }

    void FollowItems()
    {
        var items = master.Rows<ItemMstRecord>().Where(static item => !string.IsNullOrEmpty(item.transitionSceneName));
        // Items with the same scene and target lead to the same place, so the first of them stands
        // for the rest.
        foreach (var item in items.DistinctBy(static item => (item.transitionSceneName, item.transitionSceneTargetId)))
        {
            steps.AddRange("tap Tabs/AppMenu", "tap Ways/ItemList", "wait object Item1", "advance 0.5");
            Do($"item {item.itemMstId}", world => world.Find<ItemListController>()!.OnItemTransitionButton(item.itemMstId));
            ThereAndBack(item.transitionSceneName!);
        }
    }

    void FollowComments()
    {
        foreach (var comment in master.Rows<MyPageCommentMstRecord>().Where(static row => !string.IsNullOrEmpty(row.transitionSceneName)))
        {
            Do($"comment {comment.myPageCommentMstId}", world =>
            {
                var favorite = world.Find<FavoriteAvatarParts>()!;
                favorite.ShowCommentText(comment, null, null);
                // The button is found even while its node is inactive.
                favorite.Node.FindDown<TransitionSceneButtonWithValue>(inactiveToo: true)!.Execute(Controller);
            });
            ThereAndBack(comment.transitionSceneName!);
        }
    }

    void FollowPosters()
    {
        foreach (var poster in master.Rows<AppealMstRecord>().Where(static row => !string.IsNullOrEmpty(row.transitionSceneName)))
        {
            // The deed only opens the popup; the tap on Go is what follows the link.
            Do($"poster {poster.appealMstId}",
                _ => Controller.OnShowPopup(nameof(MyPageAppealPopup), new MyPageAppealPopup.InitialData(poster.appealMstId), null));
            steps.Add("tap MyPageAppealPopup/Frame/Window/Go");
            ThereAndBack(poster.transitionSceneName!);
        }
    }

    /// <summary>
    /// Adds a step that takes no time and files the deed under its full line: "item 5" becomes
    /// "advance 0  # item 5". The text must differ from those before it, since Add throws on a key
    /// that is there already.
    /// </summary>
    void Do(string what, Action<World> deed)
    {
        steps.Add($"advance 0  # {what}");
        deeds.Add(steps[^1], deed);
    }

    /// <summary>A scene that lacks what it needs says so in a popup, or leaves by itself.</summary>
    void ThereAndBack(string scene) => steps.AddRange($"wait scene {scene}", "advance 1", $"expect scene {scene}",
        "expect no object CommonOKPopup", "key Escape until scene MyPage", "dismiss");

    /// <summary>
    /// Ends before the next double quote, so it relies on links standing in double quotes.
    /// </summary>
    [GeneratedRegex("""message://transition\?[^"]+""")]
    private static partial Regex LinkToScene();
}
