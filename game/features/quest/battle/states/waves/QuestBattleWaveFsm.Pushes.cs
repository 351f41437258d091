/*
 * Turns the server's messages into what the player sees during a wave, and decides from them
 * whether the wave goes on. OnSystemScheduleInfo is the centre: it updates members, gauges, cards
 * and figures, then asks Decide, and calls KeepFighting only when the wave hasn't ended.
 * OnPrepareTeamBurstInfluence hands over to the burst state, which returns here. The other
 * handlers show the acts of players and renew the cards after a pause or an error.
 */
using System.Text.Json.Nodes;
using Duzoru.Config;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Zephan.Http;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

// What the server says in a wave.
public abstract partial class QuestBattleWaveFsm
{
    /// <summary>
    /// The influence is applied before the act is played.
    /// </summary>
    public override void OnUserAct(QuestBattleUserActRes res)
    {
        this.UpdateByInfluence(res.influence);
        QuestBattlePlayManager.Instance!.OnUserAct(res);
    }

    public override void OnSystemScheduleInfo(QuestBattleSystemScheduleInfoRes res)
    {
        // The flag keeps later pushes from starting a second fetch while one is under way. It
        // falls in the callback, which also comes after a failed fetch, so the next push that
        // differs tries again.
        if (!Session.IsInReInit && this.IsNeedReInitMember(res))
        {
            Session.IsInReInit = true;
            Run(this.ReInitMember(static () => Session.IsInReInit = false));
        }
        this.PlayJoinMemberDrama(this.GetNeedPlayJoinMemberList());
        // On auto the server plays the player's cards, and her own act is picked out of the push
        // so that her hand can follow. An open burst panel holds this back.
        if (Own.IsAi && !Ui.IsOpenTeamBurstUi)
            this.AutoUseSkillCardMovement(Array.Find(res.systemAiAct.influence, record => record.actionUserId == Own.UserId));
        SetupRetirePopup();
        ShowGauges();

        // the snapshot holds the outcome of these acts already
        QuestBattlePlayManager.Instance!.OnUserAct(res.systemAiAct);
        // While the player rests from her last act the deck and its mask stay as they are. A push
        // after the rest brings them up to date.
        if (!IsResting)
        {
            Ui.RefreshDeck();
            this.UpdateCardSpMask();
        }
        ShowWhoStands();
        // Decide comes after the figures have been updated, since a win depends on which beaten
        // shadows can still be seen. When it has ended the wave, KeepFighting must not switch the
        // buttons on again.
        if (!Decide()) KeepFighting(res);
    }

    public override void OnPrepareTeamBurstInfluence(QuestBattlePrepareTeamBurstRes res)
    {
        // Without a starter there is no burst to enter.
        if (res.prepareTeamBurstInfluence is not [var starter, ..]) return;
        var burst = QuestBattleTeamBurstManager.Instance!;
        burst.TeamBurstContainerInit();
        Ui.AiModeChangeButtonActivate(false);
        burst.JoinPlayer(res);
        burst.TeamBurstPlayerEffectPlay(starter.actionUserId);
        // Set before the transition, because the end of a normal wave reads it to tell a burst
        // from a real ending.
        IsTeamBurstExecute = true;
        // The burst needs its way back before it begins.
        onExecuteBurst.SetOnFinishState(this);
        Transition(onExecuteBurst);
    }

    /// <summary>What waited to be seen is past, and on auto the server has played the player's cards.</summary>
    public override void OnPauseChanged(bool isPaused)
    {
        // Only the return from a pause matters.
        if (isPaused) return;
        Controller.ActionBehaviour.DeleteEntryActionQueue();
        this.ReloadCards();
    }

    public override void OnCauseAppError(NubboResError? error) => this.TakeBackRefused(error);

    public override void OnCauseError(JsonNode? payload)
    {
        base.OnCauseError(payload);
        this.ReloadCards();
    }

    /// <summary>
    /// Outside tutorials the burst gauge follows each push. In the third tutorial it has its own
    /// display and waits while the guide's popup is up, and in the other tutorials it isn't
    /// touched.
    /// </summary>
    static void ShowGauges()
    {
        var ui = Ui;
        var quest = Quest;
        var party = QuestBattleGuildModelRepository.Instance.FindOwn();
        if (!IsTutorial) ui.UpdateTeamBurstGauge(quest.TeamBurstGauge);
        else if (IsTutorialType3 && !Controller.IsShowTutorialPopup) ui.UpdateTeamBurstGaugeInTutorial(quest.TeamBurstGauge);
        ui.UpdateOwnSp(Own.QuestSp, Own.QuestSpMax);
        ui.SetCurrentComboCount(party.ComboCount);
        ui.ComboCounter.UpdateComboRate(party.ComboRate, party.IsMaxComboCount);
        ui.ComboCounter.UpdateComboLimitMater(quest.Time, party.ComboResetTime);
    }

    void ShowWhoStands()
    {
        // The fallen are handled before those who have been raised, so both see the state of this
        // push.
        var fallen = Coaches.FindAll(coach => coach.IsDead());
        foreach (var coach in fallen) this.PlayerDeadProcess(coach.UserId);
        this.ClearBeatenShadows();
        this.PlayerRecoveryProcess(Coaches);

        // A comparison with false covers two cases at once: the target has fallen, or nobody holds
        // that rank. Only a living target is kept.
        if (Coaches.Find(coach => coach.MemberRank == Own.OwnTargetMemberRank)?.IsDead() != false) this.SetRandomTargetOwnSide();
        if (Shadows.Find(shadow => shadow.MemberRank == Own.EnemyTargetMemberRank)?.IsDead() != false) this.SetRandomTargetEnemySide();
        // all marks went when one side had nobody left, and that side may have been raised
        QuestBattleFsmBaseExt.ShowAim();
    }

    /// <summary>
    /// Runs when the wave goes on, and sets the buttons anew with each push, so they come back by
    /// themselves once a burst sequence is over.
    /// </summary>
    void KeepFighting(QuestBattleSystemScheduleInfoRes res)
    {
        this.PlayTeamBurstSubEffect(res.teamBurstHistory);
        var mayAct = !Burst.IsPlayTeamBurstSequence;
        // The notice of a burst that was playing at the quest's start goes with the first push
        // after it. The flag is lowered so that this happens once.
        if (mayAct && Session.IsQuestStartTeamBurstPlaying)
        {
            Session.IsQuestStartTeamBurstPlaying = false;
            Ui.HideTeamBurstSequencePlaying();
        }
        Ui.AllActionButtonActivate(mayAct);
        // Having exactly the cost is enough for a new supply.
        Ui.UpdateCardSupllyButtonStatus(mayAct && !IsResting && Own.QuestSp >= LoadedConfig.QuestSupplyCardUseSp);
        if (IsTutorial) RemindOfCards();
    }

    /// <summary>The last shadow of a lesson's wave falls to the player alone, and its bar may be as good as empty by then.</summary>
    void RemindOfCards()
    {
        const int patience = 6;
        // The count starts over while the guide speaks or more than one shadow stands. Six quiet
        // pushes make 6, which isn't above the patience, so the seventh is the first to point at
        // the cards.
        silence = Controller.IsShowTutorialPopup || Shadows.Count(shadow => !shadow.IsDead()) > 1 ? 0 : silence + 1;
        Ui.PointToCards(silence > patience);
    }
}
