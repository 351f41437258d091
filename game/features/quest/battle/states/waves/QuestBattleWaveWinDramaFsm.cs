/*
 * Ends a won wave and collects its chests. The win state listens for schedule pushes, plays the
 * win animation while it reports the clear, then waits for a push with a new wave id or for the
 * stage to finish, refetching the battle info only in the first case. The reward state is separate
 * and just waits for the chests.
 */
using System.Collections;
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Duzoru.Util;
using Duzoru.View.QuestBattle;
using Engine;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>Tells the server that the wave is won, and waits until a push names the next one and its shadows have been fetched.</summary>
public sealed class QuestBattleWaveWinDramaFsm : QuestBattleDramaFsm
{
    bool isNextWaveNamed;

    public override bool AsksBeforeRetry => true;

    protected override QuestBattleFsmBase? Next => !Quest.IsStageFinished
        ? base.Next
        : GetState(Quest.IsWin ? QuestBattleState.StageClearDrama : QuestBattleState.GameOverTextDrama);

    public override void OnStateBegin()
    {
        // Cleared before listening starts, since a true left from an earlier wave would end the
        // wait in Play at once.
        isNextWaveNamed = false;
        SetupSocketEvent();
        base.OnStateBegin();
    }

    public override void OnStateEnd() => TeardownSocketEvent();

    public override void OnSystemScheduleInfo(QuestBattleSystemScheduleInfoRes res)
    {
        // A push still naming the current wave is ignored: at wave 11 another 11 changes nothing,
        // while 12 is stored and ends the wait.
        if (res.questSituationHistory?.questData is not { } told || told.currentQuestWaveMstId == Session.CurrentWaveMstId) return;
        Session.CurrentWaveMstId = told.currentQuestWaveMstId;
        isNextWaveNamed = true;
    }

    public IEnumerator SendWaveClearToServer()
    {
        // Held in a local because a push may move the session to the next wave between attempts; a
        // retry must still report the one that was won.
        var wave = Session.CurrentWaveMstId;
        return this.Insist((done, failed) => QuestBattleApi.WaveClear(wave, _ => done(), failed));
    }

    public IEnumerator ReloadGetInfo(Action? callback) =>
        this.Insist((done, failed) => QuestBattleApi.GetInfo(_ => done(), failed)).Then(callback);

    public IEnumerator PlayWaveWinDrama(Action? callback) => Ui.PlayWin().Then(callback);

    protected override IEnumerator Play()
    {
        var drama = Run(PlayWaveWinDrama(null));
        yield return SendWaveClearToServer();
        yield return Wait.Until(() => isNextWaveNamed || Quest.IsStageFinished);
        if (isNextWaveNamed) yield return ReloadGetInfo(null);
        yield return drama;
    }
}

/// <summary>The wave's chests fly to their counters.</summary>
public sealed class QuestBattleRewardCollectDramaFsm : QuestBattleDramaFsm
{
    internal static IEnumerator CollectChests() =>
        Together.Await(done => QuestBattleStageRewardList.Instance!.CollectAll(Ui.IncrementRewardCount, done));

    protected override IEnumerator Play() => CollectChests();
}
