using Duzoru.Controller.MyPage;
using Duzoru.Data.Mst;
using Duzoru.Model.Banner;
using Duzoru.Model.Card;
using Duzoru.View.Common;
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
            wait text はなれていても、 in Favorite/Balloon
            expect no object Visitor/Balloon
            tap HomeBanner
            advance 1
            expect scene MyPage
            """, world =>
        {
            if (world.Find<MyPageController>() is not { } home) return;
            if (!hasBanner) (hasBanner, device) = (HangUpLink(), (QuietDevice)world.Device);
            if (home.IsEntering || hasStopped) return;
            hasStopped = true;
            var card = CardMstModelRepository.Instance.GetAll().First(static card => card.QiraMemberMstId > 0);
            Graduate(card.QiraMemberMstId);
            home.OnCoverflowStop(card.CardMstId);
        });
        Assert.Equal([Link], device!.OpenedLinks);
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

    static void Graduate(int member)
    {
        var members = Rdb.Instance.GetDataSync<QiraMemberMstRecord>().ToArray();
        members.First(row => row.qiraMemberMstId == member).isDeleted = true;
        Rdb.Instance.Replace(members);
    }

    static bool HangUpLink()
    {
        var banner = Rdb.Instance.GetDataSync<BannerMstRecord>().First(static row => row.isDisplayHome);
        (banner.type, banner.transitionSceneName) = ((int)BannerDataModel.BannerType.ExternalLink, Link);
        Rdb.Instance.Replace([banner]);
        return true;
    }
}
