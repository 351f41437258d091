using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Data.OptionSetting;
using Duzoru.Model.User;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Coin;
using Duzoru.Net.Http.Config;
using Duzoru.Net.Http.Mst;
using Duzoru.Net.Http.Tips;
using Engine;
using HarkinGameLib;
using LumoCommon.AssetBundles;
using LumoCommon.Config;
using LumoCommon.Manager.ResourceFile;
using LumoCommon.Manager.Sound;
using Zephan.GameLib;
using Zephan.Http;

namespace App;

/// <summary>Lets the player in without a title screen, with all that a scene may ask for: masters, rules and the player's data.</summary>
static class QuickLogin
{
    const string CommonMusic = "login/bgm_common";

    static bool hasFailed;

    sealed class Answer : AppResBase
    {
        public string? sessionId { get; set; }
        public int userId { get; set; }
    }

    public static IEnumerator Steps()
    {
        var isKnown = false;
        Payment.authorize("", () => isKnown = true, static (code, reason) => Log.Error($"The SDK refuses with {code}: {reason}"));
        yield return Wait.Until(() => isKnown);
        NubboUserInfo.UUID = Payment.getUUID();

        yield return AppMsgPackDataApi.Post<Answer>("/api/login", static answer =>
            (NubboUserInfo.SessionId, NubboUserInfo.UserId, NubboUserInfo.UserStatus) = (answer!.sessionId, (uint)answer.userId, EUserStatus.NormalUserStatus), Fail);
        yield return MstUpdate.Run(static () => { }, Fail);
        yield return TipsApi.GetTipsMstList(static _ => { }, Fail);
        yield return ConfigApi.GetConfig(LoadedConfig.SetLoadedConfig, Fail);
        KeywordFilter.Load(null, null);
        yield return CoinApi.Instance.GetCoinFromGameLib(null);
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(static _ => { }, Fail);
        yield return AssetLoader.Instance.InitializeAssetBundle(null, static _ => Log.Error("The pictures can't be loaded"));
        yield return AssetLoader.Instance.UpdateCrcList(null);
        yield return SoundSheets();
        // without all rows and rules a scene would only show faults that aren't its own
        if (hasFailed) throw new InvalidOperationException("Nobody enters with something missing; the lines above tell what");
    }

    /// <summary>Puts the sounds where a login downloads them to, straight from the content: a hundred downloads take too long.</summary>
    static IEnumerator SoundSheets()
    {
        var (files, content) = (ResourceFileManager.Instance, new SoundFolder(Path.Combine(GameContent.Folder, "sounds")));
        var wanted = ResourceFileMstModelRepository.Instance.GetAll().Select(static file => file.ResourceFileName)
            .Where(static name => name.Contains("login/", StringComparison.Ordinal)).ToDictionary(static name => name, files.GetLocalPath);
        yield return Wait.For(World.Current.Outside.Run("the sounds", () =>
        {
            foreach (var (name, path) in wanted)
            {
                if (SoundFiles.Read(content, name) is not { } sheet) continue;
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                File.WriteAllBytes(path, sheet);
            }
        }));
    }

    /// <summary>The sounds that every screen may use, once the scene has brought their manager.</summary>
    public static IEnumerator Sounds(World world)
    {
        SoundManager? manager = null;
        yield return Wait.Until(() => (manager = world.Find<SoundManager>()) != null);
        yield return manager!.Init(null);
        var steps = VolumeConfigValue.GetVolumeConfigValue();
        manager.InitVolume(SoundFileDefaultConfig.NormalizeVolumeValue(steps.bgmVolume), SoundFileDefaultConfig.NormalizeVolumeValue(steps.seVolume),
            SoundFileDefaultConfig.NormalizeVolumeValue(steps.voiceVolume));
        foreach (var sheet in new[] { "login/se_common", "login/se_buildin", "login/voice_buildin" })
            manager.LoadCueSheet(sheet, isStreamingFiles: false);
        manager.LoadCueSheet("login/bgm_buildin", isStreamingFiles: true);
        if (manager.IsAcbFileExist(CommonMusic)) manager.LoadCueSheet(CommonMusic, isStreamingFiles: true);
        BaseController.Instance?.PlayBgm();
    }

    static void Fail(IEnumerable<NubboResError> errors)
    {
        hasFailed = true;
        Log.Error($"The login failed: {errors.FirstOrDefault()}");
    }
}
