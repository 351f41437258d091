using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.Manager.Tutorial;
using Duzoru.Manager.QuestBattle;
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Duzoru.Util;
using static Duzoru.View.QuestBattle.QuestBattleActionBehaviour;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>The battle is decided: whatever was open closes, and it is too late to retire.</summary>
public abstract class QuestBattleEndingFsm : QuestBattleDramaFsm
{
    public override void OnStateBegin()
    {
        if (!Controller.IsTopOfPopup(BaseController.CommonBackToTopPopupName)) Controller.OnHidePopupAll(null);
        Ui.HideRetireOnDeathPopup();
        Ui.HideTeamBurstUi(0);
        Ui.MenuButtonDisable();
        base.OnStateBegin();
    }

    public override void OnClickRetire() { }

    public override void OnUserRetire(QuestBattleUserRetireRes res)
    {
        if (res.userId != Own.UserId) base.OnUserRetire(res);
    }
}

public sealed class QuestBattleStageClearDramaFsm : QuestBattleEndingFsm
{
    public override bool AsksBeforeRetry => true;

    public override void OnStateBegin()
    {
        Characters.QuestBattleLhsCharacterAnimatorDefaultSpeed();
        SetupSocketEvent();
        base.OnStateBegin();
    }

    public override void OnStateEnd() => TeardownSocketEvent();

    /// <summary>For the last wave it changes nothing, so nothing waits for it.</summary>
    public void SendWaveClearToServer() => QuestBattleApi.WaveClear(Session.CurrentWaveMstId, null, null);

    public IEnumerator SendFinalizeStageToServer(Action? callback)
    {
        yield return this.Insist((done, failed) => QuestBattleApi.FinalizeStageForUser(_ => done(), failed));
        if (IsTutorial) yield return TutorialManager.Instance!.AsyncUpdateTutorialStep(Controller.TutorialType, null);
        callback?.Invoke();
    }

    public void PlayCharacterClearMotion()
    {
        foreach (var coach in Characters.On(SideType.Lhs).Where(coach => !coach.IsDeadStatus()))
            Controller.ActionBehaviour.Enqueue(QuestActionType.ActionPlayerVictory, SideType.Lhs, coach.UserId);
    }

    public void PlayClearVoice() => BattleSounds.Say(BattleSounds.Config.VoiceClearStage, Own.FavoriteQiraMember1);

    public IEnumerator PlayStageClearDrama(Action? callback) => Ui.PlayClear().Then(callback);

    protected override IEnumerator Play()
    {
        SendWaveClearToServer();
        var finalized = Run(SendFinalizeStageToServer(null));
        PlayCharacterClearMotion();
        PlayClearVoice();
        yield return QuestBattleRewardCollectDramaFsm.CollectChests();
        yield return PlayStageClearDrama(null);
        yield return finalized;
    }
}

/// <summary>After a defeat, a time-out, or her own retirement.</summary>
public sealed class QuestBattleGameOverTextDramaFsm : QuestBattleEndingFsm
{
    public override bool IsInevitable => true;

    public override void OnStateBegin()
    {
        base.OnStateBegin();
        if (Quest.IsOuttime) QuestOutBattleApi.UserQuestRetire(null, null);
    }

    public void PlayRetireVoice() => BattleSounds.Say(BattleSounds.Config.VoiceRetireStage, Own.FavoriteQiraMember1);

    protected override IEnumerator Play() => PlayGameOverDrama();

    IEnumerator PlayGameOverDrama()
    {
        yield return Room;
        PlayRetireVoice();
        yield return Ui.PlayGameOverStart();
    }
}
