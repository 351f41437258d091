/*
 * Plays the home scene by script while a callback meddles or watches. Two tests meddle: one
 * rewrites a banner and brings a graduate's card to the front, the other destroys an object while
 * the home is still being entered. The other two gather names in a set during the play and judge
 * the set afterwards.
 */
using Duzoru.Controller.MyPage;
using Duzoru.Data.Mst;
using Duzoru.Model.Banner;
using Duzoru.Model.Card;
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Duzoru.View.MyPage;
using Engine;
using LumoCommon.Core.Local;

namespace Tests;

/// <summary>What no row and no prepared coach brings to the home.</summary>
[Collection(nameof(Watched))]
public class HomeTests
{
    const string Link = "https://example.invalid/kodama";

    [Fact]
    public async Task A_graduates_card_brings_a_farewell_and_a_link_banner_leaves_the_game_where_it_is()
    {
        var (hasBanner, hasStopped, device) = (false, false, default(QuietDevice));
        await Watched.Play("--show MyPage --player regular", """
            wait text 離れていても、 in Favorite/Balloon
            expect no object Visitor/Balloon
            tap HomeBanner
            advance 1
            expect scene MyPage
            """, world =>
        {
            if (world.Find<MyPageController>() is not { } home) return;
            // The row is changed on the first call that finds the controller, even while the home
            // is still being entered. The device is kept because the links it was asked to open
            // are read after the play.
            if (!hasBanner) (hasBanner, device) = (HangUpLink(), (QuietDevice)world.Device);
            // The card is brought to the front only when the entering is over, and the flag lets
            // it happen once.
            if (home.IsEntering || hasStopped) return;
            hasStopped = true;
            // First throws if no member is deleted, so the test can't pass without a graduate.
            var graduate = QiraMemberMstModelRepository.Instance.GetAll().First(static member => member.IsDeleted).QiraMemberMstId;
            home.OnCoverflowStop(CardMstModelRepository.Instance.GetAll().First(card => card.QiraMemberMstId == graduate).CardMstId);
        });
        Assert.Equal([Link], device!.OpenedLinks);
    }

    [Fact]
    public async Task The_favourite_is_back_at_once_in_the_costume_that_was_chosen()
    {
        var bodies = new HashSet<string>();
        await Watched.Play("--show MyPage --player regular", """
            tap Favorite/Costume
            tap Dress2
            tap CostumeChangePopupParts/Window/Ok
            wait no object CostumeChangePopupParts
            advance 3
            """, world =>
        {
            var favourite = world.Find<SkeletonAvatarParts>()?.Node.Find("Favorite")?.Get<SkeletonFigure>();
            // The pattern takes figures with exactly two textures and notes the name of the
            // second.
            if (favourite is { Textures: [_, var body] }) bodies.Add(body.Name);
        });
        // One name would mean that the new costume never came, and a third that some other was
        // shown on the way.
        Assert.Equal(2, bodies.Count);
    }

    [Fact]
    public async Task A_way_in_that_fails_leaves_the_ways_out() => await Watched.Play("--show MyPage --player regular", """
        allow error MyPageController
        tap Tabs/CardMenu
        wait scene CardMenu
        """, static world =>
    {
        // the hall can't be built without it
        if (world.Find<MyPageController>() is { IsEntering: true }) world.Find<BackCanvas>()?.Destroy();
    });

    /// <summary>In the world's units it would cover everything for a frame.</summary>
    [Fact]
    public async Task A_background_is_unseen_until_it_stands_on_its_canvas()
    {
        var astray = new HashSet<string>();
        // Gathers the active roots that have an area but no canvas of their own. A root whose
        // group has an alpha of 0 is unseen and may stand there, while one without a group counts
        // as visible.
        await Watched.Play("--show MyPage --player regular", """
            tap Page/Guild
            wait scene GuildTop
            tap Tabs/MyPage
            tap Tabs/CardMenu
            """, world => astray.UnionWith(world.Scenes.SelectMany(static scene => scene.Roots)
                .Where(static root => root is { ActiveInTree: true, Area: not null } && root.Get<Canvas>() == null)
                .Where(static root => root.Get<Group>() is not { Alpha: 0 })
                .Select(static root => root.Name)));
        Assert.Empty(astray);
    }

    /// <summary>
    /// Turns the first banner of the home into one with an external link. It returns true so that
    /// the caller can set its flag in the same assignment.
    /// </summary>
    static bool HangUpLink()
    {
        var banner = Rdb.Instance.GetDataSync<BannerMstRecord>().First(static row => row.isDisplayHome);
        (banner.type, banner.transitionSceneName) = ((int)BannerDataModel.BannerType.ExternalLink, Link);
        Rdb.Instance.Replace([banner]);
        return true;
    }
}
