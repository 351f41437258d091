using System.Text.Json.Nodes;
using Duzoru.Config;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.Tutorial;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan;
using Zephan.Http;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>The fight itself: follows the server's pushes until the wave is won, the battle is lost, or a burst begins.</summary>
public abstract partial class QuestBattleWaveFsm : QuestBattleFsmBase
{
    [Authored] QuestBattleFsmBase onFinish = null!;
    [Authored] QuestBattleBurstDramaFsm onExecuteBurst = null!;

    /// <summary>The last shadows are coming apart, and the wave ends when they have.</summary>
    protected Routine? playForceEnemyDeadMotionCorutine;

    protected abstract SoundPlayData? Music { get; }

    protected static bool IsLost => Quest.IsOuttime || Quest.IsLose;

    protected bool IsWon => playForceEnemyDeadMotionCorutine == null && IsWaveFinished();

    static bool IsResting => UserActionTimer.Instance!.IsRunning();

    /// <summary>Also after each burst.</summary>
    public override void OnStateBegin()
    {
        Setup();
        BattleSounds.Play(Music);
        if (IsTutorial) PlayTutorial();
        Ui.ComboCounter.StartComboLimitMater();
    }

    public override void OnStateEnd()
    {
        Teardown();
        Ui.ComboCounter.StopComboLimitMater();
        Ui.UpdateComboCount();
    }

    public override void OnUserAct(QuestBattleUserActRes res)
    {
        this.UpdateByInfluence(res.influence);
        QuestBattlePlayManager.Instance!.OnUserAct(res);
    }

    public override void OnSystemScheduleInfo(QuestBattleSystemScheduleInfoRes res)
    {
        if (!Session.IsInReInit && this.IsNeedReInitMember(res))
        {
            Session.IsInReInit = true;
            Run(this.ReInitMember(static () => Session.IsInReInit = false));
        }
        this.PlayJoinMemberDrama(this.GetNeedPlayJoinMemberList());
        if (Own.IsAi && !Ui.IsOpenTeamBurstUi)
            this.AutoUseSkillCardMovement(Array.Find(res.systemAiAct.influence, record => record.actionUserId == Own.UserId));
        SetupRetirePopup();
        ShowGauges();

        // the snapshot holds the outcome of these acts already
        QuestBattlePlayManager.Instance!.OnUserAct(res.systemAiAct);
        if (!IsResting)
        {
            Ui.RefreshDeck();
            this.UpdateCardSpMask();
        }
        ShowWhoStands();
        if (!Decide()) KeepFighting(res);
    }

    public override void OnPrepareTeamBurstInfluence(QuestBattlePrepareTeamBurstRes res)
    {
        if (res.prepareTeamBurstInfluence is not [var starter, ..]) return;
        var burst = QuestBattleTeamBurstManager.Instance!;
        burst.TeamBurstContainerInit();
        Ui.AiModeChangeButtonActivate(false);
        burst.JoinPlayer(res);
        burst.TeamBurstPlayerEffectPlay(starter.actionUserId);
        IsTeamBurstExecute = true;
        onExecuteBurst.SetOnFinishState(this);
        Transition(onExecuteBurst);
    }

    /// <summary>A refused act has cost no card after all.</summary>
    public override void OnCauseAppError(NubboResError? error)
    {
        Session.IsWaitingQuestContinue = false;
        Ui.ShowSystemMessage(error?.reason ?? QuestBattleFsmBaseExt.UnknownError);
        this.ReloadCards();
    }

    public override void OnCauseError(JsonNode? payload)
    {
        base.OnCauseError(payload);
        this.ReloadCards();
    }

    public override void OnTargetEnemyKill(int memberRank)
    {
        if (memberRank == Own.EnemyTargetMemberRank) this.SetRandomTargetEnemySide();
    }

    /// <summary>In a tutorial the wave waits until the guide has spoken.</summary>
    public override void OnEndTutorialMiniConversation() => StartWave();

    public bool IsWaveFinished() => !Burst.IsPlayTeamBurstSequence
        && Members.FindBySideIsAlive(SideType.Rhs).Count == 0 && !Controller.ActionBehaviour.IsRunningAction();

    /// <summary>Ends the wave if it is over.</summary>
    protected abstract bool Decide();

    protected virtual void PlayTutorial()
    {
        if (IsTutorialType3) Ui.PlayQuestPlay3Tutorial();
        else if (Controller.TutorialType == TutorialManager.TutorialType.QuestPlay2) Ui.PlayQuestPlay2Tutorial();
        else Ui.PlayQuestPlay1Tutorial();
    }

    /// <param name="wait">Seconds for the shadows that are beaten but still to be seen.</param>
    protected void Win(float wait)
    {
        if (!Characters.IsExistVisibleDeadEnemy()) Transition(onFinish);
        else playForceEnemyDeadMotionCorutine = Run(this.PlayForceEnemyDeadMotion(() => Transition(onFinish), wait));
    }

    protected void Lose() => TransitionDirect(QuestBattleState.GameOverTextDrama);

    void Setup()
    {
        this.UpdateCardSpMask();
        Ui.SetAttackActionButtonInteractable(true);
        SetupSocketEvent();
        SetupRetirePopup();
        Ui.AllActionButtonActivate(!Burst.IsPlayTeamBurstSequence);
        Ui.SetSupplyCardInteractable(!Burst.IsPlayTeamBurstSequence);
        if (!IsTutorial) StartWave();
    }

    void Teardown()
    {
        Ui.AllActionButtonActivate(false);
        Ui.SetSupplyCardInteractable(false);
        TeardownSocketEvent();
    }

    void StartWave()
    {
        this.StartQuestTimerUpdate();
        this.SendWaveStartToServer(Session.CurrentWaveMstId, null);
    }

    /// <summary>A fallen player is offered a continue; one whom a fellow has raised isn't any more.</summary>
    void SetupRetirePopup()
    {
        if (!Own.IsDead()) Ui.HideRetireOnDeathPopup();
        else if (!this.IsExistPpupOnlyDead() && !Session.IsWaitingQuestContinue) Ui.ShowRetireOnDeathPopup();
    }

    static void ShowGauges()
    {
        var (ui, quest, party) = (Ui, Quest, QuestBattleGuildModelRepository.Instance.FindOwn());
        if (!IsTutorial) ui.UpdateTeamBurstGauge(quest.TeamBurstGauge);
        else if (IsTutorialType3 && !Controller.IsShowTutorialPopup) ui.UpdateTeamBurstGaugeInTutorial(quest.TeamBurstGauge);
        ui.UpdateOwnSp(Own.QuestSp, Own.QuestSpMax);
        ui.SetCurrentComboCount(party.ComboCount);
        ui.ComboCounter.UpdateComboRate(party.ComboRate, party.IsMaxComboCount);
        ui.ComboCounter.UpdateComboLimitMater(quest.Time, party.ComboResetTime);
    }

    void ShowWhoStands()
    {
        var fallen = Coaches.FindAll(coach => coach.IsDead());
        foreach (var coach in fallen) this.PlayerDeadProcess(coach.UserId);
        this.ClearBeatenShadows();
        this.PlayerRecoveryProcess(Coaches);

        if (fallen.Exists(coach => coach.MemberRank == Own.OwnTargetMemberRank)) this.SetRandomTargetOwnSide();
        if (Shadows.Find(shadow => shadow.MemberRank == Own.EnemyTargetMemberRank)?.IsDead() != false) this.SetRandomTargetEnemySide();
    }

    void KeepFighting(QuestBattleSystemScheduleInfoRes res)
    {
        this.PlayTeamBurstSubEffect(res.teamBurstHistory);
        var mayAct = !Burst.IsPlayTeamBurstSequence;
        if (mayAct && Session.IsQuestStartTeamBurstPlaying)
        {
            Session.IsQuestStartTeamBurstPlaying = false;
            Ui.HideTeamBurstSequencePlaying();
        }
        Ui.AllActionButtonActivate(mayAct);
        Ui.UpdateCardSupllyButtonStatus(mayAct && !IsResting && Own.QuestSp >= LoadedConfig.QuestSupplyCardUseSp);
    }
}
