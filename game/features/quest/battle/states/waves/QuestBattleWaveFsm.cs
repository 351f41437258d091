using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Manager.Tutorial;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>The fight itself: follows the server's pushes until the wave is won, the battle is lost, or a burst begins.</summary>
public abstract partial class QuestBattleWaveFsm : QuestBattleFsmBase
{
    [Authored] QuestBattleFsmBase onFinish = null!;
    [Authored] QuestBattleBurstDramaFsm onExecuteBurst = null!;

    /// <summary>The last shadows are coming apart, and the wave ends when they have.</summary>
    protected Routine? playForceEnemyDeadMotionCorutine;

    /// <summary>Seconds for which a lesson's last shadow has waited for the player's song.</summary>
    int silence;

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
        HearPlayer();
        Ui.AllActionButtonActivate(false);
        Ui.SetSupplyCardInteractable(false);
        TeardownSocketEvent();
    }

    void StartWave()
    {
        this.SendWaveStartToServer(Session.CurrentWaveMstId, null);
    }

    /// <summary>A fallen player is offered a continue; one whom a fellow has raised isn't any more.</summary>
    void SetupRetirePopup()
    {
        if (!Own.IsDead()) Ui.HideRetireOnDeathPopup();
        else if (!this.IsExistPpupOnlyDead() && !Session.IsWaitingQuestContinue) Ui.ShowRetireOnDeathPopup();
    }
}
