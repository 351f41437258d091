/*
 * Checks how the bound environment turns into server addresses, and how a start of the game treats
 * the stored sign-in wish. The address tests bind an environment with EnvironmentDefine and, where
 * the game server changes, call the update methods before they read URLs.
 */
using Duzoru.Config;
using Duzoru.Data.GooglePlayGameServices;
using Duzoru.Net.Http.Mst;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.GameLib.Login;
using Zephan.Http;

namespace Tests.Data.Config;

public sealed class AppConfigTests : IDisposable
{
    readonly GameWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_build_under_review_moves_to_its_own_servers()
    {
        // A leftover debug domain must not show in the base URL, and the move has to clear it.
        world.World.Preferences.Set("debug_domain", "elsewhere.example");
        // Taken before the move, because the address for CDN files has to stay as it was while the
        // game server's changes.
        var cdn = AppUrl.GetApiCdnUrl("/x");
        Assert.Equal("https://game.kodama-stage.example", DefaultContainer.Resolve<INubboConfig>().GetBaseURL());

        // The review environment has to be bound before the updates, which take the new domain
        // from it.
        EnvironmentDefine.Bind(new EnvironmentDefineReview());
        AppConfig.UpdateGameServerDomain();
        AppUrl.UpdateGameServerDomain();

        Assert.Equal("https://review.kodama-stage.example", DefaultContainer.Resolve<INubboConfig>().GetBaseURL());
        Assert.Equal("https://review.kodama-stage.example/x", AppUrl.GetApiUrl("/x"));
        Assert.Equal("http://review.kodama-stage.example/x", AppUrl.GetRelayReflectorApiUrl("/x"));
        Assert.Equal(cdn, AppUrl.GetApiCdnUrl("/x"));
        Assert.False(world.World.Preferences.Has("debug_domain"));
        Assert.Equal("payment", DefaultContainer.Resolve<IGameLibLoginConfig>().PaymentAppSecret);
    }

    /// <summary>
    /// The last column is the host and folder of the resource files. At Develop the chosen host
    /// dev-anna.example gives the folder dev-anna, the part before its first dot; at QA the host
    /// anna.dev-team.example still gives release, the same folder that QA2 has without a choice.
    /// </summary>
    [Theory]
    [InlineData(typeof(EnvironmentDefineStaging), "", "game.staging", "contents.staging.kodama-stage.example")]
    [InlineData(typeof(EnvironmentDefineReview2), "", "review2", "review2.kodama-stage.example")]
    [InlineData(typeof(EnvironmentDefineNextVersion3), "", "next3.test", "contents.test.kodama-stage.example/next3")]
    [InlineData(typeof(EnvironmentDefineDevelop), "dev-anna.example", "develop.test", "contents.test.kodama-stage.example/dev-anna")]
    [InlineData(typeof(EnvironmentDefineQA), "anna.dev-team.example", "qa.test", "contents.test.kodama-stage.example/release")]
    [InlineData(typeof(EnvironmentDefineQA2), "", "qa2.test", "contents.test.kodama-stage.example/release")]
    public void A_test_deployment_takes_the_files_that_were_made_for_its_host(Type deployment, string chosen, string game, string files)
    {
        var servers = (EnvironmentSettings)Activator.CreateInstance(deployment)!;
        Assert.Equal($"{game}.kodama-stage.example", servers.GetGameServerDomain());
        // The copy made by with changes only the game server, after the deployment's own default
        // has been checked.
        EnvironmentDefine.Bind(chosen == "" ? servers : servers with { GameServer = chosen });
        AppUrl.UpdateGameServerDomain();
        Assert.Equal(files, EnvironmentDefine.GetResourceFileWebContentsServerDomain());
    }

    /// <summary>
    /// Capitals decide where underscores go: Levelup stays levelup, but LevelUp becomes level_up.
    /// The last row can't be derived that way, since EnemySkillEffectMst is known to servers as
    /// quest_enemy_effect.
    /// </summary>
    [Theory]
    [InlineData(MstApi.MstTable.CardMst, "card")]
    [InlineData(MstApi.MstTable.MyPageCommentMst, "my_page_comment")]
    [InlineData(MstApi.MstTable.UserLevelupMst, "user_levelup")]
    [InlineData(MstApi.MstTable.LovePointLevelUpMst, "love_point_level_up")]
    [InlineData(MstApi.MstTable.EnemySkillEffectMst, "quest_enemy_effect")]
    public void A_master_table_is_asked_for_by_the_name_that_servers_know(MstApi.MstTable table, string name) =>
        Assert.Equal($"/api/mst/get_{name}_mst_list", MstApi.PathOf((int)table));

    [Fact]
    public void A_battle_finds_its_relay()
    {
        // The battle's number 12 fills the {0} of the host and is also the first part of the path.
        // The chat gets an empty string and so has no such part.
        EnvironmentDefine.Bind(new EnvironmentSettings { GameServer = "game", GvgRelay = "gvg{0}.example" });
        Assert.Equal("https://gvg12.example/12/socket.io/", AppUrl.GetGvgReflectorConnectionUrl("12"));
        Assert.Equal("https://game/socket.io/", AppUrl.GetChatReflectorConnectionUrl(""));
        // A reflector type without an address gives an empty string and no exception.
        Assert.Equal("", EnvironmentDefine.GetReflectorConnectionUrl((ReflectorType)3, "12"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_start_signs_in_to_the_game_services_unless_the_player_signed_out(bool wish)
    {
        // The first start stores the wish as true by itself, which needs these frames.
        world.Frames(2);
        Assert.True(Kvs.Instance.GetDataSync<GPGSAutoLoginValue>()!.isGPGSAutoLogin);
        Kvs.Instance.SetData(new GPGSAutoLoginValue { isGPGSAutoLogin = wish });
        // A second world on the same folder reads what the first one stored, as a restarted game
        // would.
        using var next = new GameWorld(world.Folder);
        next.Frames(2);
        Assert.Equal(wish, Zephan.Social.ZephanSocial.IsSignedIn);
    }
}
