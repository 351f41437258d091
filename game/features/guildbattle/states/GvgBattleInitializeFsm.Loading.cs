/*
 * Brings up the scenes, assets, sounds and loading screen for the battle; WaitLoadSceneAndAwake
 * drives it. SetupSound comes first, then ShowLoadingScreen, AddScenes and the asset loads run
 * side by side, and HideLoadingScreen ends it while the socket connects. The parts meet in a few
 * flags: isFinishAddUiScene tells ShowLoadingScreen that the UI scene stands, and
 * isShowBattleFirstTimeLoadingScreen tells the later steps which screen was shown. The id kept in
 * Kvs decides whether the battle counts as new, so whatever asks IsFirstLoading must do so before
 * SetGvgDataId has run.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Config;
using Duzoru.Data.Deck;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Model.Quiz;
using Duzoru.Model.Tips;
using Duzoru.Model.User;
using Duzoru.Util;
using Duzoru.View.Common;
using LumoCommon.Core.Local;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.ConversationConfig;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

// The scenes, pictures and sounds of a battle. Who enters it for the first time sees the two guilds meet; who returns, a tip.
public sealed partial class GvgBattleInitializeFsm
{
    /// <summary>
    /// isShowBattleFirstTimeLoadingScreen keeps the answer of IsFirstLoading, because that answer
    /// turns false as soon as ShowLoadingScreen has stored the id.
    /// </summary>
    bool isShowBattleFirstTimeLoadingScreen, isPlayCompleteGvgLoading, isFinishAddUiScene;

    static GvgBattleResourceCacheManager Cache => GvgBattleResourceCacheManager.Instance;

    public override void OnPlayCompleteGvgLoading() => isPlayCompleteGvgLoading = true;

    /// <summary>
    /// With nothing stored the left side is null and differs from the id, so the battle counts as
    /// new. With 41 stored, battle 42 is new; once 42 is stored, coming back to it is not.
    /// </summary>
    static bool IsFirstLoading(GvgBattleModel gvgModel) =>
        Kvs.Instance.GetDataSync<GvgBattleLastGvgDataIdValue>()?.gvgDataId != gvgModel.GvgDataId;

    static void SetGvgDataId(GvgBattleModel gvgModel) =>
        Kvs.Instance.SetData(new GvgBattleLastGvgDataIdValue { gvgDataId = gvgModel.GvgDataId });

    /// <summary>
    /// Must run before ShowLoadingScreen, which stores the id that IsFirstLoading compares. The cue
    /// sheets are loaded before any cue is played from here.
    /// </summary>
    void SetupSound(GvgBattleModel gvgModel, GvgBattleGuildModel ownGuildModel)
    {
        var sounds = SoundManager.Instance!;
        sounds.LoadCueSheet(gvgModel.BgmCueSheetName, isStreamingFiles: true);
        string[] sheets =
            ["login/se_gvg_common", "login/se_common", GvgSounds.SharedVoices, GvgSounds.VoicesOf(ownGuildModel.FavoriteQiraMember)];
        foreach (var sheet in sheets) sounds.LoadCueSheet(sheet, isStreamingFiles: false);

        // A new battle silences the music for its opening screen. Otherwise besieging is asked
        // before besieged, in the same order as GetNextTransition, so the music fits the state
        // that follows.
        if (IsFirstLoading(gvgModel)) sounds.StopBgmAll();
        else if (ownGuildModel.IsBesieging) GvgSounds.Play(static cues => cues.BgmSiege);
        else if (ownGuildModel.IsBesieged) GvgSounds.Play(static cues => cues.BgmRecovery);
        else this.PlayFieldBgm(soundConfig);
    }

    /// <summary>The HUD comes first: the figures need it for their bars.</summary>
    IEnumerator AddScenes()
    {
        yield return AddUiScene(() => isFinishAddUiScene = true);
        yield return AddStageScene(null);
    }

    /// <summary>
    /// Runs beside AddScenes. A returning player gets the tip screen at once, but the first-time
    /// screen belongs to the UI scene and has to wait until AddUiScene has called back.
    /// </summary>
    IEnumerator ShowLoadingScreen(GvgBattleModel gvgModel)
    {
        isShowBattleFirstTimeLoadingScreen = IsFirstLoading(gvgModel);
        if (!isShowBattleFirstTimeLoadingScreen)
        {
            LoadingScreenView.Instance!.Show(TipsType.Gvg);
            yield break;
        }
        while (!isFinishAddUiScene) yield return null;
        Ui.ShowGvgFirstTimeLoading(OwnGuild.FavoriteQiraMember, OwnGuild.GuildName, EnemyGuild.FavoriteQiraMember, EnemyGuild.GuildName);
        GvgSounds.Play(static sounds => sounds.SeBattleFirstLoadingScreen);
        // From here on this battle counts as seen, and the deck value left in Kvs is dropped with
        // it.
        SetGvgDataId(gvgModel);
        Kvs.Instance.Delete<GvgDeckValue>();
    }

    /// <summary>
    /// Takes the covers off both scenes, so both must have been added. LoadingScreenView is hidden,
    /// and waited for, only if ShowLoadingScreen had shown it.
    /// </summary>
    IEnumerator HideLoadingScreen(Action? callback)
    {
        Ui.HideGvgFirstTimeLoading();
        Ui.HideGvgLoadingCover();
        Stage.HideGvgLoadingCover();
        if (!isShowBattleFirstTimeLoadingScreen) yield return Together.Await(LoadingScreenView.Instance!.Hide);
        callback?.Invoke();
    }

    static IEnumerator AddScene(string name)
    {
        yield return Together.Await(done => Controller.OnAddSceneStart(name, done));
        // its managers start in the next frame
        yield return null;
    }

    /// <summary>
    /// The callback comes after InitUiManager, so whoever waits for it finds the UI already filled.
    /// </summary>
    static IEnumerator AddUiScene(Action? callback)
    {
        yield return AddScene(nameof(SceneType.GvgBattleUI));
        Controller.SetupPopupMap();
        InitUiManager();
        callback?.Invoke();
    }

    IEnumerator AddStageScene(Action? callback)
    {
        yield return AddScene(CurrentBattle.StageSceneName);
        yield return InitPlayManager(callback);
    }

    /// <summary>
    /// The figures are created before they are placed, and SiegeMode decides both their positions
    /// and the check for the dead.
    /// </summary>
    IEnumerator InitPlayManager(Action? callback)
    {
        yield return this.RunAll(Stage.Init(static () => { }), Stage.CreateCharacterForStart(static () => { }));
        yield return Stage.SetupBackgroundForStart(static () => { });
        Stage.SetupMemberPosition(OwnGuild.SiegeMode);
        Stage.CheckDeadCondition(OwnGuild.SiegeMode);
        callback?.Invoke();
    }

    /// <summary>
    /// Fills the UI from the battle data in hand, without asking the server. It needs the own
    /// member and both guilds, which WaitLoadSceneAndAwake has made sure of through
    /// Members.FindOwn.
    /// </summary>
    static void InitUiManager()
    {
        var (ui, own, guild) = (Ui, OwnMember, OwnGuild);
        ui.SetGuildNames(guild.GuildName, EnemyGuild.GuildName);
        ui.UpdateHeader(isKill: false, isEnlarge: false);
        GvgBattleFsmBaseExt.ShowStanding();
        ui.SetCurrentComboCount(guild.ComboCount, isImmediately: true);
        ui.SetYaleBonusVisible(CurrentBattle.IsShowGuildYaleBonus);
        ui.UpdateArtTimer(guild);
        ui.UpdateArtTimer(EnemyGuild);
        ui.InitHeaderStatueBrokenCommentPartsView();
        ui.CharacterChatPartsList.SetupChatStamp();

        ui.SetupRecoverySp(LoadedConfig.GvgRecoveryUserSp);
        ui.SetRecoveryPlayerSp(LoadedConfig.GvgRecoveryUserSp);
        ui.SetupNormalAttackSp(LoadedConfig.GvgNormalAttackUseSp);
        ui.SetSequenceMark(own.IsFront());
        // If the own user isn't there, the level is null, the comparison is false and deck change
        // stays off.
        ui.SetDeckChangeActive(UserModelRepository.Instance.GetOwn()?.Level >= LoadedConfig.DeckChangeUserLevel);
        SetupButtons();
    }

    /// <summary>The next state shows what it allows.</summary>
    static void SetupButtons()
    {
        GvgBattleFsmBaseExt.HideControls();
        Ui.SetAttackActionButtonInteractable(false);
        // The hand is drawn empty here; the next state fills it through its own ShowHand.
        Ui.RefreshDeck([]);
        Ui.DisableSwipe();
    }

    IEnumerator DeckCardAssetLoad(Action? callback) => this.Await(Cache.DeckCardAssetLoad(null)).Then(callback);

    IEnumerator QiraMemberAssetLoad(Action? callback) => LoadEach(
        [OwnGuild, EnemyGuild], static (guild, done) => Cache.LoadQiraMemberL(guild.FavoriteQiraMember, _ => done()), callback);

    IEnumerator EmotionResourceLoad(Action? callback) => LoadEach([EmotionType.Sad, EmotionType.Glad],
        static (face, done) => Cache.LoadQiraMemberEmotion(OwnGuild.FavoriteQiraMember, face, _ => done()), callback);

    /// <summary>One picture of each bundle brings the bundle.</summary>
    IEnumerator QuizAssetLoad(Action? callback) => LoadEach(
        QuizModelRepository.Instance.GetAll().Where(static quiz => quiz.HaveResourceAssetBundle)
            .DistinctBy(static quiz => quiz.assetBundleName),
        static (quiz, done) => Cache.LoadQiraMemberQuizSprite(quiz.quizMstId, _ => done()), callback);

    /// <summary>
    /// Starts one load for each item, and calls back after they have all reported. A load must
    /// therefore call its done action, or the wait goes on and the loading screen stays.
    /// </summary>
    IEnumerator LoadEach<T>(IEnumerable<T> wanted, Action<T, Action> load, Action? callback)
    {
        yield return this.Await(this.RunAll(wanted.Select(one => Together.Await(done => load(one, done)))));
        callback?.Invoke();
    }
}
