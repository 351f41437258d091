/*
 * Checks how the client's repositories and settings keep the player's data and the server's rules.
 * Login logs a visitor in over HTTP and hands its identity to the client's static user info, so
 * the tests skip the SDK's login. Answers arrive through callbacks while client.Until runs, which
 * is why tests first start a call and then wait for its result.
 */
using Duzoru.Config;
using Duzoru.Data.User;
using Duzoru.Model.User;
using Duzoru.Net.Http.Config;
using LumoCommon.Core.Local;
using SQLite;
using Zephan;
using Zephan.Http;
using Zephan.SQLite;

namespace Tests;

[Collection("client")]
public class PlayerDataTests : Running
{
    [Fact]
    public async Task The_player_is_downloaded_once_and_then_read_from_the_store()
    {
        using var client = await Login();
        var users = new List<UserModel>();
        UserModelRepository.Instance.GetUserDataFromCacheOrDownload(users.Add, null);
        // Nothing is told within the call itself. The same holds for the second one, though the
        // player is stored by then: the list still has one entry until the client runs again.
        Assert.Empty(users);
        client.Until(() => users.Count == 1);
        UserModelRepository.Instance.GetUserDataFromCacheOrDownload(users.Add, null);
        Assert.Single(users);
        client.Until(() => users.Count == 2);
        Assert.Equal((users[0].PlayerId, "コーチ"), (users[1].PlayerId, users[1].Name));

        List<UserNameChangeLogModel>? log = null;
        ZephanCoroutine.Process(UserNameChangeLogModelRepository.Instance.GetAllUserNameChangeLog(found => log = found, null));
        client.Until(() => log != null);
        Assert.Empty(log!);
    }

    [Fact]
    public async Task A_refused_download_is_told_and_ends()
    {
        using var client = await Login();
        Server.Trouble = global::Server.Trouble.Parse("/api/user/get_user_data=13010");
        var heard = new List<string>();
        var task = UserModelRepository.Instance.GetUserDataFromCacheOrDownload(
            _ => heard.Add("player"), errors => heard.Add($"refused {errors.First().code}"));
        // Waits for the task and not for the message, so a task that reports the refusal but never
        // finishes would be noticed. The list then shows that the refusal was told once and no
        // player came.
        client.Until(() => task.Ended);
        Assert.Equal(["refused 13010"], heard);
    }

    /// <summary>
    /// Opens the store for writing with the flags for reading, so writes fail as they would without
    /// room.
    /// </summary>
    sealed class FullDisk : SQLiteConfigDefault
    {
        public override SQLiteOpenFlags OpenFlagsForReadWrite => OpenFlagsForRead;
    }

    [Fact]
    public async Task A_player_who_finds_no_room_on_the_disk_is_told_all_the_same()
    {
        using var client = await Login();
        // Must be bound before the player is asked for, so that the store is opened with these
        // flags. The download's result has to reach the callback although it can't be kept.
        DefaultContainer.Bind<ISQLiteConfig>(new FullDisk());
        UserModel? user = null;
        UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => user = found, null);
        client.Until(() => user != null);
        Assert.Equal("コーチ", user!.Name);
    }

    [Fact]
    public async Task The_servers_rules_are_kept_in_memory_and_in_the_settings()
    {
        using var client = await Login();
        // No configuration has been loaded yet at this point, so this is the client's own default.
        Assert.Equal(30, LoadedConfig.GetNewMessageApiIntervalSec);
        GetConfigRes? config = null;
        ConfigApi.GetConfig(answer => config = answer, null);
        client.Until(() => config != null);
        LoadedConfig.SetLoadedConfig(config);
        Assert.InRange(LoadedConfig.StaminaRecoverSec, 1, 3600);
        // SetLoadedConfig fills the memory and also the key-value store; both must hold the same
        // number.
        Assert.Equal(LoadedConfig.StaminaRecoverSec, Kvs.Instance.GetDataSync<UserConfigValue>()!.staminaRecoverSec);

        GetPushNotificationConfigRes? switches = null;
        ConfigApi.GetPushNotificationConfig(answer => switches = answer, null);
        client.Until(() => switches != null);
        var (gvg, done) = (switches!.isGvgNotification, false);
        // Flips whatever the server sent, so the test doesn't depend on the switch's starting
        // value.
        switches.isGvgNotification = !gvg;
        ConfigApi.UpdatePushNotificationConfig(switches, answer => done = answer!.success, null);
        client.Until(() => done);
        ConfigApi.GetPushNotificationConfig(answer => switches = answer, null);
        client.Until(() => switches!.isGvgNotification != gvg);
        Assert.True(switches.isStaminaNotification);
    }

    /// <summary>
    /// The visitor is disposed on return, but its session stays usable: the tests' later calls run
    /// under the id copied here.
    /// </summary>
    async Task<ApiClient> Login()
    {
        using var visitor = await new Visitor(Server, "rin").Login();
        var client = new ApiClient(Server);
        (NubboUserInfo.UUID, NubboUserInfo.UserId, NubboUserInfo.SessionId) = ("rin", (uint)visitor.UserId, visitor.SessionId);
        return client;
    }
}
