/*
 * Prepares a battle while the loading screen is up and then picks the state that opens it. The
 * quest data must be there first, since the next state and the figures shown depend on it. Scenes
 * and pictures then load together, and the socket and chat are started without waiting for them.
 * The transition comes once the loading screen has gone; an error reported to this state leads
 * home instead.
 */
using System.Collections;
using System.Text.Json.Nodes;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Banner;
using Duzoru.AssetBundle.Object;
using Duzoru.Config.QuestBattle;
using Duzoru.Config.QuestMenu;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.Deck;
using Duzoru.Model.Login;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>Builds the battle behind the loading screen. The room is joined meanwhile and afterwards: the dramas wait for that.</summary>
public sealed partial class QuestBattleInitialStageFsm : QuestBattleFsmBase
{
    const int OpenToAll = 1;

    [Authored] QuestBattleJoinDramaFsm onFinish = null!, onFinishJoinStruggle = null!;

    // never straight to a wave, which doesn't wait for the room
    [Authored] QuestBattleFsmBase onFinishRestartInNormalWave = null!, onFinishRestartInBossWave = null!;

    [Authored] float cameraFocusDuration, cameraMoveDuration;

    static QuestStartType StartType => Controller.QuestStartType;

    public override void OnStateBegin() => Run(WaitLoadScene());

    public override void OnCauseError(JsonNode? payload) => QuestBattleFsmBaseExt.GoHome();
    public override void OnCauseAppError(NubboResError? error) => QuestBattleFsmBaseExt.GoHome();

    /// <summary>
    /// Needs the downloaded quest. A restart after a disconnect goes to one of two restart states;
    /// any other start goes through an entrance, which is told here whether a boss wave follows. So
    /// JoinBattle in a boss wave gives onFinishJoinStruggle, set to true.
    /// </summary>
    public QuestBattleFsmBase GetNextState()
    {
        if (StartType == QuestStartType.RestartFromDisconnect)
            return Quest.IsBossWave ? onFinishRestartInBossWave : onFinishRestartInNormalWave;
        var drama = StartType == QuestStartType.JoinBattle ? onFinishJoinStruggle : onFinish;
        drama.SetTransitionState(Quest.IsBossWave);
        return drama;
    }

    IEnumerator WaitLoadScene()
    {
        BannerAssetLoader.Instance.Clear();
        ObjectAssetLoader.Instance.Clear();
        if (!LoginModel.Instance.LoggedIn) yield break;
        BackCanvas.Instance?.Add(null, null);

        yield return DownloadStageAndWaveData(null);
        // Taken after the download, which it depends on, and kept because the camera step below
        // asks for its type.
        var nextState = GetNextState();
        yield return this.RunAll(AddUiScene(null), AddStageScene(null),
            this.Await(LoadQiraResource(null)), this.Await(LoadDeckResource(null)));
        // Has to follow RunAll, since the burst manager loads its resources while the stage is
        // being built.
        QuestBattleTeamBurstManager.Instance!.Init();
        ShowWhoIsThere();

        Ui.AllActionButtonSetMask(true);
        this.SetAiMode(Own.IsAi);
        Session.IsQuestStartTeamBurstPlaying = Burst.IsPlayTeamBurstSequence;
        if (Session.IsQuestStartTeamBurstPlaying) Ui.ShowTeamBurstSequencePlaying();
        SetupSound();
        // The entrance resets the camera later, so the camera is moved to the player's figure only
        // when an entrance comes next.
        if (nextState is QuestBattleJoinDramaFsm && Characters.GetCharacterBySideAndUserId(SideType.Lhs, Own.UserId) is { } own)
            QuestBattleStageCameraManager.Instance!.FocusPosition(own.CharacterPosition, cameraMoveDuration, cameraFocusDuration, false);

        // Not awaited: the next drama can begin before the room is joined, and holds at
        // IsReadySocket if the line is slower.
        Run(SetupSocket(OnRoomJoined));
        Run(Controller.ChatInit());
        yield return Together.Await(LoadingScreenView.Instance!.Hide);
        if (IsTutorial) Ui.SetupTutorial();
        Transition(nextState);
    }

    IEnumerator DownloadStageAndWaveData(Action? callback)
    {
        if (StartType == QuestStartType.None) yield return StartFirstStage();
        if (QuestBattleModelRepository.Instance.FindCurrent() == null || Members.FindOwn() == null)
        {
            // whoever led here brought no battle, and none will come
            QuestBattleFsmBaseExt.GoHome();
            yield break;
        }
        // Kept in the session because a wave start sent again after a break uses this id.
        Session.CurrentWaveMstId = Quest.CurrentWaveMstId;
        Own.IsAi = LocalConfig.isAiMode;
        QuestBattleDataManager.Instance.Aim = default;
        callback?.Invoke();
    }

    /// <summary>For developers, who show this scene alone. A refusal leads home.</summary>
    static IEnumerator StartFirstStage()
    {
        Log.Warning("[QuestBattle] initialize - Acquisition of information. for Debug");
        List<DeckModel> decks = [];
        yield return DeckModelRepository.Instance.GetDeckModelList(found => decks = found);
        yield return Together.Await(done => QuestBattleApi.InitializeStageForQuestMenu(QuestBattleDefaultConfig.FIRST_QUEST_STAGE_MST_ID,
            decks.FirstOrDefault()?.DeckDataId ?? 0, OpenToAll, _ => done(), Controller.OnShowErrorPopup));
    }

    /// <summary>Those who have an entrance to come stay hidden.</summary>
    static void ShowWhoIsThere()
    {
        // The side is shown as a whole before the exceptions are hidden, so the order matters.
        // With JoinBattle the fellows stand there without the player; after a disconnect she
        // stands there too; with any other start nobody on her side is shown yet.
        if (StartType is QuestStartType.JoinBattle or QuestStartType.RestartFromDisconnect) Characters.ShowCharacterBySide(SideType.Lhs);
        if (StartType == QuestStartType.JoinBattle) Characters.HideCharacter(SideType.Lhs, Own.UserId);
        Characters.ShowCharacterBySide(SideType.Rhs);
        foreach (var boss in Shadows.Where(shadow => shadow.IsBoss)) Characters.HideCharacter(SideType.Rhs, boss.UserId);
    }
}
