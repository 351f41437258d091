/*
 * Loads what a battle shows and plays, and opens its socket line. The HUD and stage scenes are
 * added side by side, but the stage is filled only once isAddUiScene tells that the HUD is set up.
 * Much of this reads the downloaded quest, own member and party, so the download must be over
 * first. The socket part runs on its own: it connects, joins the room and ends in OnRoomJoined,
 * which raises Session.IsReadySocket for the dramas that wait on it.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Background;
using Duzoru.Config;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QiraMember;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Socket.Battle;
using Duzoru.Net.Socket.QuestBattle;
using Duzoru.Util;
using Duzoru.View.Battle;
using Duzoru.View.QuestBattle;
using Engine;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

// The scenes, pictures and sounds of a battle, and its line.
public sealed partial class QuestBattleInitialStageFsm
{
    const string socketNameSpace = "/trellis", nameSpace = "quest_battle";

    static QuestBattleResourceCacheManager Cache => QuestBattleResourceCacheManager.Instance;

    /// <summary>
    /// Raised by AddUiScene and polled by InitPlayManager, which lets both scenes load together and
    /// still puts the HUD before the figures.
    /// </summary>
    bool isAddUiScene;

    static IEnumerator AddScene(SceneType scene)
    {
        yield return Together.Await(done => Controller.OnAddSceneStart(scene.ToString(), done));
        // its managers start in the next frame
        yield return null;
    }

    /// <summary>
    /// The flag goes up only after InitUiManager has filled the HUD, because the stage may start
    /// building figures as soon as it sees it.
    /// </summary>
    IEnumerator AddUiScene(Action? callback)
    {
        yield return AddScene(SceneType.QuestPlayBattleUI);
        Controller.SetupPopupMap();
        InitUiManager();
        isAddUiScene = true;
        callback?.Invoke();
    }

    IEnumerator AddStageScene(Action? callback)
    {
        yield return AddScene(SceneType.QuestPlayBattleStage);
        yield return InitPlayManager();
        callback?.Invoke();
    }

    /// <summary>Not before the HUD stands: each figure gets her bar from it.</summary>
    IEnumerator InitPlayManager()
    {
        while (!isAddUiScene) yield return null;
        yield return StartStageInit();
    }

    /// <summary>
    /// Background, both sides' figures and the effects load together; the reward list comes after
    /// all of them and takes its positions from the HUD.
    /// </summary>
    IEnumerator StartStageInit()
    {
        yield return this.RunAll(this.Await(SetupBackground(null)), LhsMemberInit(null), this.RhsMemberInit(null), LoadResourceAsync());
        QuestBattleStageRewardList.Instance!.Init(Ui.GetRewardPositions());
    }

    static void InitUiManager()
    {
        var ui = Ui;
        var quest = Quest;
        var party = QuestBattleGuildModelRepository.Instance.FindOwn();
        CharacterChatPartsListView.Instance!.Clear();
        CharacterChatPartsListView.Instance.SetupChatStamp();
        ui.RefreshDeck();
        ui.UpdateOwnSp(Own.QuestSp, Own.QuestSpMax);
        ui.SetupNormalAttackSp(LoadedConfig.QuestNormalAttackUseSp, false);
        ui.ComboCounter.SetCurrentComboCount(party.ComboCount, false);
        ui.ComboCounter.UpdateComboRate(party.ComboRate, party.IsMaxComboCount);
        ui.ComboCounter.UpdateComboLimitMater(quest.Time, party.ComboResetTime);
        ui.SetRewardCount(quest.GainGoldTreasureNum, quest.GainSilverTreasureNum, quest.GainBronzeTreasureNum);
        ui.UpdateTimer(quest.RemainTime);
        ui.UpdateWaveCount();
        ui.InitWaveChange();
        ui.MenuButtonEnable();
    }

    static IEnumerator SetupBackground(Action? callback)
    {
        var place = QuestBattleDataManager.Instance.QuestBattle!;
        var loader = QuestBackgroundAssetLoader.Instance;
        yield return loader.CreateImage(place.assetBundleName ?? "", place.bgResourceName ?? "", null);
        Resources.BackgroundBattle.Get<QuestBattleBackgroundView>()!.SetupImage(loader.GetSpriteImages());
        callback?.Invoke();
    }

    IEnumerator LhsMemberInit(Action? callback) =>
        this.RunAll(Coaches.Select(coach => Characters.CreateCharacter(coach, null))).Then(callback);

    /// <summary>
    /// A favourite that isn't found loads nothing, and the callback still comes.
    /// </summary>
    static IEnumerator LoadQiraResource(Action? callback)
    {
        if (QiraMemberMstModelRepository.Instance.GetByQiraMemberId(Own.FavoriteQiraMember1) is { } favourite)
            yield return Together.Await(done => Cache.LoadQiraMemberLSprite(favourite, _ => done()));
        callback?.Invoke();
    }

    IEnumerator LoadDeckResource(Action? callback)
    {
        // Cards of the same kind share one picture: cards with the ids 4, 4 and 9 lead to two
        // loads.
        var kinds = Cards.FindByAll().Select(card => card.CardMstId).Distinct();
        return this.RunAll(kinds.Select(id => Cache.LoadCardSSprite(id, null))).Then(callback);
    }

    /// <summary>What a burst needs, and the pictures of all that the fight may show: none of them may hold it up later.</summary>
    IEnumerator LoadResourceAsync()
    {
        yield return this.RunAll(
            Ui.LoadResourceAsync(), QuestBattleTeamBurstManager.Instance!.LoadResourceAsync(), Resources.LoadResourceAsync());
        World.ExpectPictures([Ui.Node, .. Resources.EffectTemplates]);
        World.ExpectLook(SkeletonEnemy.MakeMaterial());
    }

    static void SetupSound()
    {
        var sounds = SoundManager.Instance!;
        sounds.LoadCueSheet(BattleConfig.SeQueSheetName, isStreamingFiles: false);
        sounds.LoadCueSheet(BattleConfig.BgmDefaultQueSheetName, isStreamingFiles: true);
        sounds.LoadCueSheet(BattleSounds.Config.VoiceTeamBurst.cueSheetName!, isStreamingFiles: false);
        // D3 pads the id to three digits, so member 7 gives login/voice_battle_007.
        sounds.LoadCueSheet($"login/voice_battle_{Own.FavoriteQiraMember1:D3}", isStreamingFiles: false);
        // Without stage music the sheets above are still loaded, but nothing starts playing here.
        if (BattleSounds.StageMusic is not { } music) return;
        sounds.LoadCueSheet(music.cueSheetName!, isStreamingFiles: true);
        sounds.Play(music);
    }

    /// <summary>
    /// The room is joined only once the connection reports open, which is polled once a frame, and
    /// the callback comes after the join. The schedule handler is attached before that wait, so it
    /// is in place by the time the room is joined.
    /// </summary>
    IEnumerator SetupSocket(Action? callback)
    {
        Ui.LineSign.Enabled = true;
        yield return OpenSocketConnector(Quest.ReflectorServerId);
        var socket = Session.Socket = new QuestBattleSocketClient(socketNameSpace);
        socket.OnSystemScheduleInfo += _ =>
        {
            // When Hear answers true, the hand is reloaded and the wait for a continue is dropped,
            // as after a break.
            if (Ui.LineSign.Hear()) this.TakeBackWhatWasSent();
        };
        Ui.LineSign.Listen(socket.Connection!);
        while (!socket.Connection!.IsOpen()) yield return null;
        yield return JoinRoom(Quest.RoomId ?? "");
        callback?.Invoke();
    }

    /// <summary>
    /// Handlers and targets are set up before IsReadySocket goes up, because waiting dramas move on
    /// as soon as they see it.
    /// </summary>
    void OnRoomJoined()
    {
        SetupCommonSocketEvent(Session.Socket!, Session.Room!);
        GetTargetAll();
        this.SetRandomTargetOwnSide();
        this.SetRandomTargetEnemySide();
        this.ObserveConnect();
        Session.IsReadySocket = true;
    }

    static IEnumerator OpenSocketConnector(string? reflectorServerId) =>
        BattleLine.Open(AppUrl.GetQuestReflectorConnectionUrl(reflectorServerId));

    /// <summary>
    /// The room is made inside the callback and reads Session.Socket there, so SetupSocket must
    /// have set the socket before.
    /// </summary>
    static IEnumerator JoinRoom(string roomId) =>
        BattleLine.Join(() => Session.Room = new QuestBattleReflectorRoom(nameSpace, roomId, Session.Socket!.Connection!));

    /// <summary>
    /// Asks only for the fellows' shared data, not the player's own, and needs Session.Room to be
    /// set.
    /// </summary>
    static void GetTargetAll()
    {
        foreach (var fellow in Members.FindBySide(SideType.Lhs).Where(coach => !coach.IsOwn()))
            Session.Room!.GetSharedFromUser(fellow.UserId);
    }
}
