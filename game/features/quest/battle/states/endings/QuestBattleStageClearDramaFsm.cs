/*
 * Ends a won battle by playing the celebration while the server finalizes the stage. Play sends
 * both calls first, then queues the coaches' victory motions, says the voice, collects the chests
 * and shows the clear sequence. It listens to the server's pushes from its beginning to its end.
 */
using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Manager.Tutorial;
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Util;
using static Duzoru.View.QuestBattle.QuestBattleActionBehaviour;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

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
        // Comes after the finalizing call, so the tutorial doesn't move on before the stage is
        // finalized.
        if (IsTutorial) yield return TutorialManager.Instance!.AsyncUpdateTutorialStep(Controller.TutorialType, null);
        callback?.Invoke();
    }

    public void PlayCharacterClearMotion()
    {
        // Dead coaches are passed over and get no victory motion.
        foreach (var coach in Characters.On(SideType.Lhs).Where(coach => !coach.IsDeadStatus()))
            Controller.ActionBehaviour.Enqueue(QuestActionType.ActionPlayerVictory, SideType.Lhs, coach.UserId);
    }

    public void PlayClearVoice() => BattleSounds.Say(BattleSounds.Config.VoiceClearStage, Own.FavoriteQiraMember1);

    public IEnumerator PlayStageClearDrama(Action? callback) => Ui.PlayClear().Then(callback);

    protected override IEnumerator Play()
    {
        SendWaveClearToServer();
        // Started without waiting, so that the dramas below hide the time the server takes.
        var finalized = Run(SendFinalizeStageToServer(null));
        PlayCharacterClearMotion();
        PlayClearVoice();
        yield return QuestBattleRewardCollectDramaFsm.CollectChests();
        yield return PlayStageClearDrama(null);
        // If the server is slower than the dramas, the state is held here until the stage is
        // finalized.
        yield return finalized;
    }
}
