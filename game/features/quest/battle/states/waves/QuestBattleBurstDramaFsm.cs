/*
 * Plays a team burst from the moment a wave hands over until the fight goes on. OnStateBegin
 * starts TeamBurstSequence, which waits for the manager to finish and then returns to the state
 * given to SetOnFinishState. Meanwhile the pushes deliver joining players and the main attack. If
 * the server is past the joining and no attack has come, a countdown leads to onFinishToStageExit
 * instead. SetOnFinishState has to be called before the transition into this state.
 */
using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Duzoru.Util;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>While a team burst plays. It returns to the wave that it came from, or reloads when the main attack was missed.</summary>
public sealed class QuestBattleBurstDramaFsm : QuestBattleFsmBase
{
    /// <summary>
    /// Seconds between the suspicion that the burst was missed and the reload.
    /// </summary>
    const float Patience = 3;

    [Authored] QuestBattleFsmBase onFinishToStageExit = null!;

    /// <summary>
    /// The wave sets itself here just before it hands over, so the same wave resumes afterwards.
    /// </summary>
    QuestBattleFsmBase? onFinishState;
    /// <summary>
    /// The countdown to the reload, null while none has been started in this burst.
    /// </summary>
    Routine? teamBurstErrorCoroutine;
    bool isBurstExecuted;

    static QuestBattleTeamBurstManager Manager => QuestBattleTeamBurstManager.Instance!;

    public void SetOnFinishState(QuestBattleFsmBase link) => onFinishState = link;

    /// <summary>
    /// The same state serves each burst of a wave, so what the last one left in these fields must
    /// go: a stale countdown would keep a new one from starting.
    /// </summary>
    public override void OnStateBegin()
    {
        (isBurstExecuted, teamBurstErrorCoroutine) = (false, null);
        Setup();
        RunWhileCurrent(TeamBurstSequence());
    }

    public override void OnStateEnd()
    {
        TeardownSocketEvent();
        Manager.BreakOff();
    }

    public override void OnSystemScheduleInfo(QuestBattleSystemScheduleInfoRes res)
    {
        // Only the first influence is looked at. A missing or empty list, or another type in
        // front, means that the attack isn't in this push.
        if (res.teamBurstHistory.teamBurstInfluence is [{ actionType: (int)TeamBurstEffectType.MainAttack }, ..] attack)
        {
            isBurstExecuted = true;
            // An attack that arrives late, but within the three seconds, still counts and calls
            // off the reload.
            teamBurstErrorCoroutine?.Stop();
            Ui.HideTeamBurstUi(0);
            Manager.AttackExecute(res.questSituationHistory!.teamBurst!, attack);
        }
        Ui.UpdateTeamBurstGauge(Quest.TeamBurstGauge);
        Ui.UpdateOwnSp(Own.QuestSp, Own.QuestSpMax);
        this.PlayTeamBurstSubEffect(res.teamBurstHistory);

        // the server is past the joining, or even past the whole burst, and its attack hasn't come
        if (!isBurstExecuted && !Burst.IsTeamBurstWaitingJoin)
            teamBurstErrorCoroutine ??= RunWhileCurrent(ReloadQuestCauseTeamBurstError());
    }

    public override void OnPrepareTeamBurstInfluence(QuestBattlePrepareTeamBurstRes res)
    {
        // Someone else has joined the burst that is already playing, so the state stays and only
        // the manager hears of her.
        IsTeamBurstExecute = true;
        Manager.JoinPlayer(res);
    }

    public override void OnSelectTeamBurstSymbol(int symbolId)
    {
        // The panel closes with the choice, so a second tap finds it closed and sends nothing.
        if (!Ui.IsOpenTeamBurstUi || !CanSend()) return;
        BattleSounds.Play(sounds => sounds.SeTeamBurstUiTeamButtonClick);
        Session.Room!.SelectTeamBurstCard(symbolId);
        Ui.HideTeamBurstUi(0);
    }

    /// <summary>It may be an act that the burst has overtaken.</summary>
    public override void OnCauseAppError(NubboResError? error) => this.TakeBackRefused(error);

    public override void OnPauseChanged(bool isPaused)
    {
        // After a pause the burst isn't picked up where it was. This countdown isn't kept in
        // teamBurstErrorCoroutine, so a main attack doesn't stop it.
        if (!isPaused) RunWhileCurrent(ReloadQuestCauseTeamBurstError());
    }

    void Setup()
    {
        Ui.AllActionButtonSetMask(true);
        SetupSocketEvent();
    }

    /// <summary>
    /// The manager decides how long the burst takes by calling back. The container goes last, 0.4
    /// seconds after the buttons have returned.
    /// </summary>
    IEnumerator TeamBurstSequence()
    {
        yield return Wait.Seconds(1);
        yield return Together.Await(Manager.StartTeamBurst);
        Ui.HideTeamBurstUi(0);
        Ui.ShowCardButton();
        Ui.AllActionButtonActivate(true);
        Ui.SetSupplyCardInteractable(true);
        yield return Wait.Seconds(0.4f);
        Manager.DestroyTeamBurstContainer();
        FinishTeamBurst();
    }

    /// <summary>
    /// The flag falls and beaten shadows are cleared before the transition, because the wave's
    /// OnStateBegin sets up the fight again from what it finds.
    /// </summary>
    void FinishTeamBurst()
    {
        IsTeamBurstExecute = false;
        this.ClearBeatenShadows();
        Transition(onFinishState);
    }

    /// <summary>
    /// Waits out the patience before leaving. Until then an attack can still arrive.
    /// </summary>
    IEnumerator ReloadQuestCauseTeamBurstError()
    {
        yield return Wait.Seconds(Patience);
        Transition(onFinishToStageExit);
    }
}
