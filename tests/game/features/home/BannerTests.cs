/*
 * Checks which banners the repository picks for a screen and in what order. One fixed set of
 * twelve rows, each differing from the default in one respect, is loaded for every case, together
 * with a player and one mission. The list is fetched by a coroutine, whose callback joins the ids
 * into a string for comparison.
 */
using Duzoru.Data.Mission;
using Duzoru.Data.Mst;
using Duzoru.Data.User;
using Duzoru.Model.Banner;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Http.Util;
using static Duzoru.Model.Banner.BannerDataModel.BannerType;
using Screen = Duzoru.Model.Banner.BannerDataModelRepository.GetType;

namespace Tests.Home;

public sealed class BannerTests
{
    /// <summary>
    /// On the home screen 3 leads by priority, then 2 comes before 1 because it started later. The
    /// campaign screen goes by id instead and also takes 4, which is barred from home. The tutorial
    /// ended 3.5 days ago, so 5 with its four beginner days is still due and 6 with three is not.
    /// </summary>
    [Theory]
    [InlineData(Screen.Mypage, "3 2 1 5 10")]
    [InlineData(Screen.Campaign, "1 2 4 5")]
    [InlineData(Screen.Gvg, "4")]
    [InlineData(Screen.Mission, "10")]
    [InlineData(Screen.Ranking, "12")]
    [InlineData(Screen.Quest, "")]
    public void A_screen_gets_the_banners_that_are_due_for_it_and_for_this_player(Screen screen, string shown)
    {
        using var game = new GameWorld();
        var now = ServerTime.Now;
        Rdb.Instance.Replace([new UserDataRecord { userId = 1, gameStatus = 10, tutorialFinishTime = now.AddDays(-3.5) }]);
        Rdb.Instance.Replace([new MissionDataRecord { missionDataId = 1, missionMstId = 7 }]);
        Rdb.Instance.Replace([
            Banner(1, Campaign, row => row.startTime = now.AddDays(-2)),
            Banner(2, Campaign, row => row.startTime = now.AddDays(-1)),
            Banner(3, Gacha, row => row.priority = 9),
            Banner(4, MedalTrade, row => row.isDisplayHome = false),
            Banner(5, Campaign, row => row.beginnerDays = 4),
            Banner(6, Campaign, row => row.beginnerDays = 3),
            Banner(7, Campaign, row => row.osType = 1),
            Banner(8, Campaign, row => row.endTime = now.AddDays(-1)),
            Banner(9, Mission, row => row.objectId = 7),
            Banner(10, Mission, row => row.objectId = 8),
            Banner(11, Quest, row => row.objectId = 301),
            Banner(12, Ranking, static _ => { }),
        ]);

        // Starts as null, so that the expected empty string proves the callback came with no
        // banners.
        string? found = null;
        ZephanCoroutine.Process(BannerDataModelRepository.Instance.GetBannerDataModelList(
            screen, banners => found = string.Join(' ', banners.Select(static banner => banner.BannerMstId)), null));
        game.Frames(10);
        Assert.Equal(shown, found);
    }

    static BannerMstRecord Banner(int id, BannerDataModel.BannerType type, Action<BannerMstRecord> change)
    {
        // The defaults are set before the change runs, so a row can override them, as banner 4
        // does.
        var row = new BannerMstRecord { bannerMstId = id, type = (int)type, isDisplayHome = true };
        change(row);
        return row;
    }
}
