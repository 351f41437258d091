using Duzoru.Config;
using Duzoru.Data.GooglePlayGameServices;
using Engine;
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
        world.World.Preferences.Set("debug_domain", "elsewhere.example");
        var cdn = AppUrl.GetApiCdnUrl("/x");
        Assert.Equal("https://game.kodama-stage.example", DefaultContainer.Resolve<INubboConfig>().GetBaseURL());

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

    [Fact]
    public void A_battle_finds_its_relay()
    {
        EnvironmentDefine.Bind(new EnvironmentSettings { GameServer = "game", GvgRelay = "gvg{0}.example" });
        Assert.Equal("https://gvg12.example/12/socket.io/", AppUrl.GetGvgReflectorConnectionUrl("12"));
        Assert.Equal("https://game/socket.io/", AppUrl.GetChatReflectorConnectionUrl(""));
        Assert.Equal("", EnvironmentDefine.GetReflectorConnectionUrl((ReflectorType)3, "12"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_start_signs_in_to_the_game_services_unless_the_player_signed_out(bool wish)
    {
        world.Frames(2);
        Assert.True(Kvs.Instance.GetDataSync<GPGSAutoLoginValue>()!.isGPGSAutoLogin);
        Kvs.Instance.SetData(new GPGSAutoLoginValue { isGPGSAutoLogin = wish });
        using var next = new GameWorld(world.Folder);
        next.Frames(2);
        Assert.Equal(wish, Zephan.Social.ZephanSocial.IsSignedIn);
    }
}
