using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Battle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Socket.QuestBattle;
using Engine;
using LumoCommon.Config;
using Zephan;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>The names of the states in QuestPlayBattleController.xml. Four are kept free for dramas that the battle does without.</summary>
public enum QuestBattleState
{
    InitialStage = 0, JoinMeDrama, StartStageCountDownDrama, NormalWaveStartTextDrama, NormalWave,
    WaveWinDrama = 5, RewardCollectDrama, WaveTransitionDrama,
    BossWarningDrama = 8, BossPopDrama, PreBossMemberDrama, BossWaveStartTextDrama, BossWave,
    BurstDrama = 13, BeatBossDrama, StageClearDrama, GameOverTextDrama, RetireStage, FinishStage,
}

/// <summary>A state of the quest battle: what it can reach, and whether it hears the server.</summary>
public abstract partial class QuestBattleFsmBase : BattleState
{
    QuestBattleSession? ownSession;

    public static QuestBattleController Controller => QuestBattleController.Instance!;

    public static float DefaultActionDelay { get => Session.DefaultActionDelay; set => Session.DefaultActionDelay = value; }
    public static bool IsTeamBurstExecute { get => Session.IsTeamBurstExecute; set => Session.IsTeamBurstExecute = value; }
    public static Routine? TimerUpdateRoutine { get => Session.TimerUpdateRoutine; set => Session.TimerUpdateRoutine = value; }
    public static Routine? SendWaveStartRoutine { get => Session.SendWaveStartRoutine; set => Session.SendWaveStartRoutine = value; }
    public static List<int> JoinNewMemberList => Session.JoinNewMemberList;
    public static List<int> ExecuteJoinInWaveMemberList => Session.ExecuteJoinInWaveMemberList;
    public static ICommonSeConfig SoundCommonConfig => DefaultContainer.Resolve<ICommonSeConfig>();

    public static bool IsTutorial => Controller.TutorialType != TutorialManager.TutorialType.Undefined;
    public static bool IsTutorialType3 => Controller.TutorialType == TutorialManager.TutorialType.QuestPlay3;

    public QuestBattleFsmBase? CurrentBehaviour => Machine.Current as QuestBattleFsmBase;

    /// <summary>Nothing goes on without this state's calls, so the player is asked when one has failed.</summary>
    public virtual bool AsksBeforeRetry => false;

    /// <summary>False once the scene is being left: whatever answers after that finds neither stage nor HUD.</summary>
    public bool IsBattleOn => this.IsAlive() && Machine.Enabled;

    internal static QuestBattleSession Session => Controller.Session;
    internal static QuestBattleUiManager Ui => QuestBattleUiManager.Instance!;
    internal static QuestBattleCharacterManager Characters => QuestBattleCharacterManager.Instance!;
    internal static QuestBattleResourceManager Resources => QuestBattleResourceManager.Instance!;
    internal static QuestBattleMemberModelRepository Members => QuestBattleMemberModelRepository.Instance;
    internal static QuestBattleCardModelRepository Cards => QuestBattleCardModelRepository.Instance;

    // asked for anew each time, since every wave brings a new snapshot
    internal static QuestBattleModel Quest => QuestBattleModelRepository.Instance.FindCurrent()!;
    internal static QuestBattleMemberModel Own => Members.FindOwn()!;
    internal static QuestBattleTeamBurstModel Burst => QuestBattleTeamBurstModelRepository.Instance.FindCurrent();
    internal static List<QuestBattleMemberModel> Coaches => Members.FindBySide(SideType.Lhs).FindAll(coach => !coach.IsRetire);
    internal static List<QuestBattleMemberModel> Shadows => Members.FindBySide(SideType.Rhs);

    public QuestBattleFsmBase? GetState(QuestBattleState state) => Machine.Find(state.ToString()) as QuestBattleFsmBase;

    public void TransitionDirect(QuestBattleState state) => Transition(GetState(state));

    /// <summary>From here on this state hears the pushes. In a state that doesn't, they only keep the snapshot up to date.</summary>
    public void SetupSocketEvent() => Session.Listeners.Add(this);

    public void TeardownSocketEvent() => Session.Listeners.Remove(this);

    public static void ClearSocketEvent()
    {
        Session.Listeners.Clear();
        Session.Room?.Dispose();
    }

    /// <summary>Of this state's own battle: at a reload, the next one has begun by now.</summary>
    public virtual void ResetSharedState() => ownSession?.Reset();

    protected override void OnStarted() => ownSession = Scene?.Find<QuestBattleController>()?.Session;

    protected override void OnDestroyed() => ResetSharedState();

    /// <summary>Once a battle, when the room has been joined.</summary>
    protected void SetupCommonSocketEvent(QuestBattleSocketClient socket, QuestBattleReflectorRoom room)
    {
        var listeners = Session.Listeners;
        socket.OnUserRetire += res => CurrentBehaviour?.OnUserRetire(res);
        room.OnJoinRoomMember += res => CurrentBehaviour?.OnJoinRoomMember(res);

        room.OnJoin += json => Tell(state => state.OnJoin(json));
        room.OnLeave += json => Tell(state => state.OnLeave(json));
        room.OnJoinRoomMe += res => Tell(state => state.OnJoinRoomMe(res));
        room.OnChangeSharedFromUser += res => Tell(state => state.OnChangeSharedFromUser(res));
        socket.OnSystemBattleOuttime += res => Tell(state => state.OnSystemBattleOuttime(res));
        socket.OnSystemScheduleInfo += res => TellOfNow(state => state.OnSystemScheduleInfo(res));
        socket.OnUserAct += res => TellOfNow(state => state.OnUserAct(res));
        socket.OnQuestContinue += res => Tell(state => state.OnQuestContinue(res));
        socket.OnPrepareTeamBurst += res => TellOfNow(state => state.OnPrepareTeamBurstInfluence(res));
        room.Connection.OnUnexpectedExeption += json => Tell(state => state.OnCauseError(json));
        room.Connection.OnLogicalExeption += error => Tell(state => state.OnCauseAppError(error));

        void Tell(Action<QuestBattleFsmBase> news) => listeners.ToList().ForEach(news);

        void TellOfNow(Action<QuestBattleFsmBase> news)
        {
            if (!Controller.IsCatchingUp) Tell(news);
        }
    }
}
