/*
 * Does in one coroutine what a login needs, for runs that open straight into a scene other than
 * the first. GameStart runs Steps once the server is connected and before it loads the scene, and
 * Sounds when the scene is there. Steps clears old login data, gets an identity from the SDK, logs
 * in, and then fetches masters, settings and the player's data. Fail sets a flag on the way, which
 * Steps checks at its end.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Data.OptionSetting;
using Duzoru.Model.Login;
using Duzoru.Model.Penalty;
using Duzoru.Model.Tutorial;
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
using LumoCommon.Manager.Sound;
using Zephan.GameLib;
using Zephan.Http;

namespace App;

/// <summary>Lets the player in without a title screen, with all that a scene may ask for: masters, rules and the player's data.</summary>
static class QuickLogin
{
    const string CommonMusic = "login/bgm_common";

    /// <summary>
    /// Kept by RunningGame, not in a static field of this class. Fail sets it while Steps runs, and
    /// Steps reads it last.
    /// </summary>
    static ref bool hasFailed => ref Zephan.RunningGame.Keeps<bool>();

    sealed class Answer : AppResBase
    {
        public string? sessionId { get; set; }
        public int userId { get; set; }
    }

    public static IEnumerator Steps()
    {
        // as at any login: the server may know more than the last run has heard
        new LoginModel().DeleteLocalData(isAccountReset: false);
        Initializer.Initialize();
        var isKnown = false;
        Payment.authorize("", () => isKnown = true, static (code, reason) => Log.Error($"The SDK refuses with {code}: {reason}"));
        // The UUID is asked for only after authorize has called back with success.
        yield return Wait.Until(() => isKnown);
        NubboUserInfo.UUID = Payment.getUUID();

        // Fail doesn't stop the coroutine: the later requests still run, so one start can log
        // several faults before the check at the end throws.
        yield return AppMsgPackDataApi.Post<Answer>("/api/login", Remember, Fail);
        yield return MstUpdate.Run(static () => { }, Fail);
        yield return TipsApi.GetTipsMstList(static _ => { }, Fail);
        yield return ConfigApi.GetConfig(LoadedConfig.SetLoadedConfig, Fail);
        KeywordFilter.Load(null, null);
        yield return CoinApi.Instance.GetCoinFromGameLib(null);
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(static _ => { }, Fail);
        yield return MiniTutorialDataModelRepository.Instance.GetFromCacheOrDownload(static _ => { }, Fail);
        yield return PenaltyModelRepository.AsyncGetPenaltyData(static _ => { }, Fail);
        // A failure here is only logged and leaves hasFailed as it is, so a scene may open without
        // its pictures.
        yield return AssetLoader.Instance.InitializeAssetBundle(null, static _ => Log.Error("The pictures can't be loaded"));
        yield return AssetLoader.Instance.UpdateCrcList(null);
        // without all rows and rules a scene would only show faults that aren't its own
        if (hasFailed) throw new InvalidOperationException("Nobody enters with something missing; the lines above tell what");
    }

    static void Remember(Answer? answer)
    {
        NubboUserInfo.SessionId = answer!.sessionId;
        NubboUserInfo.UserId = (uint)answer.userId;
        NubboUserInfo.UserStatus = EUserStatus.NormalUserStatus;
    }

    /// <summary>The sounds that every screen may use, once the scene has brought their manager.</summary>
    public static IEnumerator Sounds(World world)
    {
        SoundManager? manager = null;
        // Assigned inside the condition, so the manager that ends the wait is the one set up
        // below.
        yield return Wait.Until(() => (manager = world.Find<SoundManager>()) != null);
        yield return manager!.Init(null);
        var steps = VolumeConfigValue.GetVolumeConfigValue();
        Func<float, float> loudness = SoundFileDefaultConfig.NormalizeVolumeValue;
        manager.InitVolume(loudness(steps.bgmVolume), loudness(steps.seVolume), loudness(steps.voiceVolume));
        foreach (var sheet in new[] { "login/se_common", "login/se_buildin", "login/voice_buildin" })
            manager.LoadCueSheet(sheet, isStreamingFiles: false);
        manager.LoadCueSheet("login/bgm_buildin", isStreamingFiles: true);
        // Unlike the sheets above, this one may be missing, and is then skipped.
        if (manager.IsAcbFileExist(CommonMusic)) manager.LoadCueSheet(CommonMusic, isStreamingFiles: true);
        // Comes after the music sheets are loaded; without a BaseController nothing is played
        // here.
        BaseController.Instance?.PlayBgm();
    }

    static void Fail(IEnumerable<NubboResError> errors)
    {
        hasFailed = true;
        Log.Error($"The login failed: {errors.FirstOrDefault()}");
    }
}
